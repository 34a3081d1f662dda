import { createModel, signal } from '@preact/signals-core';
import { OneAtATime } from '../../runtime/work/OneAtATime.ts';
import { logCodeStep } from './logCodeStep.ts';
import { codeLength } from './typedDigits.ts';

interface CodeEntryEvents {
  /** Takes a whole code, and ends when it has been checked. */
  PinCodeTyped(PinCode: string): Promise<unknown>;
  /** The boxes count from 1. */
  focusBox(position: number): void;
}

const step = { Type: 'typeSMSCode' } as const;

/** A code while it is typed. The boxes show what it holds, so only what stands in them is ever checked. */
export const CodeEntry = createModel(({ PinCodeTyped, focusBox }: CodeEntryEvents) => {
  const typed = signal('');
  const checking = new OneAtATime();
  const isChecking = checking.isRunning;

  /** The last digit, the button and the SMS reader may all bring it. */
  const handOver = async (code: string) => {
    if (code.length !== codeLength) return;
    await checking.run(() => {
      typed.value = code;
      return PinCodeTyped(code);
    });
  };

  /** A digit takes the place of whatever stood from its box on. A whole code may come into any box. */
  const DigitEntered = async (digits: string, position: number) => {
    if (isChecking.peek()) return;
    const isWhole = digits.length === codeLength;
    typed.value = isWhole ? digits : (typed.peek().slice(0, position - 1) + digits).slice(0, codeLength);
    const entered = typed.peek().length;
    logCodeStep({ ...step, Message: 'Type code', Data: String(entered), Action: 'DigitEntered' });
    focusBox(Math.min(entered + 1, codeLength));
    await handOver(typed.peek());
  };

  /** Takes the digit away that stands in the box, or before it. The next one comes into its place. */
  const DigitPrevious = (position: number) => {
    if (isChecking.peek()) return;
    const emptied = Math.max(1, Math.min(position, typed.peek().length));
    typed.value = typed.peek().slice(0, emptied - 1);
    focusBox(emptied);
    logCodeStep({ ...step, Message: 'Digit Previous', Action: 'DigitPrevious' });
  };

  const NextClick = async () => {
    const Data = String(typed.peek().length);
    await handOver(typed.peek());
    logCodeStep({ ...step, Message: 'Type code', Data, Action: 'NextClick', isLate: true });
  };

  const clear = () => {
    typed.value = '';
    focusBox(1);
  };

  return { typed, isChecking, handOver, DigitEntered, DigitPrevious, NextClick, clear };
});
