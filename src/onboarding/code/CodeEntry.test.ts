/*
 * Checks how typed, deleted and pasted digits change the code, which box gets the focus, and when
 * the code is handed over. The entry runs without boxes: two arrays record its events, and the
 * helper types wherever the focus went last.
 */
import { expect, test } from 'vitest';
import { startPhone } from '../../../test/startPhone.ts';
import { CodeEntry } from './CodeEntry.ts';
import { typedDigits } from './typedDigits.ts';

async function openEntry() {
  await startPhone();
  const focused: number[] = [];
  const handedOver: string[] = [];
  const entry = new CodeEntry({
    focusBox: (position) => void focused.push(position),
    PinCodeTyped: async (code) => void handedOver.push(code),
  });
  /** Types as a person does: into the box that has the focus. */
  const type = async (digits: string) => {
    // Before the first focus event, typing starts in box 1.
    for (const digit of digits) await entry.DigitEntered(digit, focused.at(-1) ?? 1);
  };
  return { entry, focused, handedOver, type };
}

test('six digits move from box to box, and the last one hands the code over', async () => {
  const { focused, handedOver, type } = await openEntry();
  await type('12345');
  expect([focused, handedOver]).toEqual([[2, 3, 4, 5, 6], []]);
  await type('6');
  expect(handedOver).toEqual(['123456']);
});

test('what is deleted is gone, and an incomplete code is never checked', async () => {
  const { entry, focused, handedOver, type } = await openEntry();
  await type('199');
  // Box 4 is empty after three digits, so the third digit goes and 19 remains; box 3 is then empty
  // too, which leaves 1 and the focus on box 2.
  entry.DigitPrevious(4);
  entry.DigitPrevious(3);
  expect([entry.typed.value, focused.at(-1)]).toEqual(['1', 2]);
  await type('23456');
  expect(handedOver).toEqual(['123456']);
  entry.DigitPrevious(6);
  await entry.NextClick();
  expect([entry.typed.value, handedOver.length]).toEqual(['12345', 1]);
});

test('a whole code may come into any box; a digit in between begins the rest anew', async () => {
  const { entry, handedOver, type } = await openEntry();
  await type('77');
  await entry.DigitEntered('123456', 3);
  expect(handedOver).toEqual(['123456']);
  // Box 2 keeps only the 1 before it, so 123456 becomes 19.
  await entry.DigitEntered('9', 2);
  expect(entry.typed.value).toBe('19');
});

// The value is the box's whole text after the input, so the former digit may still stand on either
// side of the new one.
test.each([
  { value: '5', former: '', digits: '5' },
  { value: '45', former: '4', digits: '5' },
  { value: '54', former: '4', digits: '5' },
  { value: '44', former: '4', digits: '4' },
  { value: 'a', former: '4', digits: '' },
  { value: '123 456', former: '', digits: '123456' },
  { value: '4123456', former: '4', digits: '123456' },
])('"$value" in a box that held "$former" is $digits', ({ value, former, digits }) => {
  expect(typedDigits(value, former)).toBe(digits);
});
