import { signal } from '@preact/signals-core';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { startPhone } from '../../../test/startPhone.ts';
import { LocalCustomer_Clear, LocalCustomer_Set } from '../../phoneData/customer/customerActions.ts';
import { CardCode } from './CardCode.ts';

const tenMinutes = 600_000;

beforeEach(async () => {
  await startPhone();
  await LocalCustomer_Set({ CardNumber: '123' });
  vi.useFakeTimers();
});
afterEach(() => vi.useRealTimers());

function openCode(fetchPayment = vi.fn(async (number: string) => `1,${number},now,data`)) {
  const isPaying = signal(false);
  const code = new CardCode({ isPaying, fetchPayment });
  const expectText = (text: string) => vi.waitFor(() => expect(code.QrCodeData.value).toBe(text));
  return { code, isPaying, fetchPayment, expectText };
}

test('the code follows the customer’s card', async () => {
  const { expectText } = openCode();
  await expectText('123');
  await LocalCustomer_Set({ CardNumber: '456' });
  await expectText('456');
  await LocalCustomer_Clear();
  await expectText('');
});

test('a payment is renewed every ten minutes while payments are on', async () => {
  const { code, isPaying, fetchPayment, expectText } = openCode();
  await expectText('123');
  expect(fetchPayment).not.toHaveBeenCalled();
  isPaying.value = true;
  await expectText('1,123,now,data');
  await vi.advanceTimersByTimeAsync(tenMinutes);
  expect(fetchPayment).toHaveBeenCalledTimes(2);
  // The phone has slept, and its timers with it.
  vi.setSystemTime(Date.now() + tenMinutes);
  await vi.advanceTimersByTimeAsync(1000);
  expect(fetchPayment).toHaveBeenCalledTimes(3);
  isPaying.value = false;
  expect(code.QrCodeData.value).toBe('123');
  await vi.advanceTimersByTimeAsync(tenMinutes);
  expect(fetchPayment).toHaveBeenCalledTimes(3);
});

test('after a failed payment the code holds the card’s number, and another try reports its failure', async () => {
  const fetchPayment = vi.fn().mockRejectedValue(new Error('down'));
  const { code, isPaying } = openCode(fetchPayment);
  isPaying.value = true;
  await vi.waitFor(() => expect(code.payment.value).toBe('missing'));
  expect(code.QrCodeData.value).toBe('123');
  await expect(code.askAgain()).rejects.toThrow('down');
  fetchPayment.mockResolvedValue('1,123,now,data');
  await code.askAgain();
  expect(code.QrCodeData.value).toBe('1,123,now,data');
});

test('an answer that comes after the card was hidden is not shown', async () => {
  const late = Promise.withResolvers<string>();
  const { code, isPaying, fetchPayment, expectText } = openCode(vi.fn(() => late.promise));
  await expectText('123');
  isPaying.value = true;
  expect(fetchPayment).toHaveBeenCalled();
  isPaying.value = false;
  late.resolve('1,123,then,data');
  await vi.advanceTimersByTimeAsync(0);
  expect(code.QrCodeData.value).toBe('123');
});
