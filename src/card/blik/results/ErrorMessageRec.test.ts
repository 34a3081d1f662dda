import { expect, test } from 'vitest';
import { errorText, readErrorText } from './ErrorMessageRec.ts';

const nothing = { HttpCode: '', MessageCode: '', Message: '' };

test.each([
  ['', nothing],
  ['{}', nothing],
  ['{"httpCode":502,"message":null,"other":1}', { ...nothing, HttpCode: '502' }],
  [errorText({ Message: 'Odrzucono' }), { ...nothing, Message: 'Odrzucono' }],
])('the error text %s', (text, read) => {
  expect(readErrorText(text)).toEqual(read);
});

test.each([' ', '5', 'null', '[]'])('"%s" tells of no error', (text) => {
  expect(() => readErrorText(text)).toThrow();
});
