import { signal } from '@preact/signals-core';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { startPhone } from '../../../test/startPhone.ts';
import { LocalCustomer_Clear, LocalCustomer_Set } from '../../phoneData/customer/customerActions.ts';
import { isOnline } from '../../platform/network.ts';
import { type Payments, paymentsFrom } from '../payment/payments.ts';
import { CardCode } from './CardCode.ts';

const tenMinutes = 600_000;

beforeEach(async () => {
  isOnline.value = true;
  await startPhone();
  await LocalCustomer_Set({ CardNumber: '123' });
  vi.useFakeTimers();
});
afterEach(() => vi.useRealTimers());

const paying = (part: string) => async (number: string) => ({ text: `1,${number},${part}`, pays: true });

function openCode(fetchPayment = vi.fn<Payments['fetchPayment']>(paying('data'))) {
  const isOn = signal(true);
  const payments = paymentsFrom({ isOn: () => isOn.value, fetchPayment });
  /** Any code of the same payments, such as after the card was closed and opened again. */
  const show = () => {
    const isShown = signal(true);
    return Object.assign(new CardCode({ payments, isShown }), { isShown });
  };
  const code = show();
  const expectText = (text: string) => vi.waitFor(() => expect(code.QrCodeData.value).toBe(text));
  return { code, show, isOn, fetchPayment, expectText };
}

test('the code follows the customer’s card', async () => {
  const { isOn, expectText } = openCode();
  isOn.value = false;
  await expectText('123');
  await LocalCustomer_Set({ CardNumber: '456' });
  await expectText('456');
  await LocalCustomer_Clear();
  await expectText('');
});

test('a payment is renewed before it ends, and only while the code is on show', async () => {
  const { code, fetchPayment, expectText } = openCode();
  await expectText('1,123,data');
  fetchPayment.mockImplementation(paying('next'));
  await vi.advanceTimersByTimeAsync(tenMinutes - 1000);
  expect(code.QrCodeData.value).toBe('1,123,next');
  expect(fetchPayment).toHaveBeenCalledTimes(2);
  // The phone has slept, and its timers with it.
  vi.setSystemTime(Date.now() + tenMinutes);
  await vi.advanceTimersByTimeAsync(1000);
  expect(fetchPayment).toHaveBeenCalledTimes(3);
  code.isShown.value = false;
  await vi.advanceTimersByTimeAsync(tenMinutes);
  expect(fetchPayment).toHaveBeenCalledTimes(3);
});

test('a payment stays for its ten minutes, whatever becomes of the next one', async () => {
  const { code, show, fetchPayment, expectText } = openCode();
  await expectText('1,123,data');
  code.isShown.value = false;
  await vi.advanceTimersByTimeAsync(tenMinutes / 2);

  fetchPayment.mockRejectedValue(new Error('down'));
  code.isShown.value = true;
  await vi.advanceTimersByTimeAsync(0);
  expect(fetchPayment).toHaveBeenCalledTimes(2);
  fetchPayment.mockImplementation(async () => ({ text: '1,123,', pays: false }));
  await expect(code.askAgain()).rejects.toThrow();
  isOnline.value = false;
  for (const { QrCodeData, payment } of [code, show()])
    await vi.waitFor(() => expect([QrCodeData.value, payment.value]).toEqual(['1,123,data', 'ready']));

  await vi.advanceTimersByTimeAsync(tenMinutes / 2);
  expect([code.QrCodeData.value, code.payment.value]).toEqual(['123', 'none']);
});

test.each<[string, (phone: ReturnType<typeof openCode>) => unknown, string]>([
  [
    'the back end says that payments are off',
    ({ code, fetchPayment }) => fetchPayment.mockResolvedValue(undefined) && code.askAgain(),
    '123',
  ],
  ['the customer switches them off', ({ isOn }) => [false, true].map((is) => (isOn.value = is)), '123'],
  ['another customer signs in', () => LocalCustomer_Set({ CardNumber: '456' }), '456'],
])('a payment goes when %s', async (_, act, number) => {
  const phone = openCode();
  await phone.expectText('1,123,data');
  phone.fetchPayment.mockReturnValue(new Promise(() => {}));
  await act(phone);
  await phone.expectText(number);
});

test('without a payment the code says so, and another try reports its failure', async () => {
  const fetchPayment = vi.fn<Payments['fetchPayment']>().mockRejectedValue(new Error('down'));
  const { code } = openCode(fetchPayment);
  await vi.waitFor(() => expect(code.payment.value).toBe('missing'));
  expect(code.QrCodeData.value).toBe('123');
  await expect(code.askAgain()).rejects.toThrow('down');
  // The payment service is down, so there is nothing in the text to pay with.
  fetchPayment.mockResolvedValue({ text: '1,123,now,', pays: false });
  await expect(code.askAgain()).rejects.toThrow('the payment service has failed');
  expect([code.QrCodeData.value, code.payment.value]).toEqual(['1,123,now,', 'missing']);
  fetchPayment.mockImplementation(paying('data'));
  await code.askAgain();
  expect([code.QrCodeData.value, code.payment.value]).toEqual(['1,123,data', 'ready']);
});

test('an answer that comes after payments were switched off is not shown', async () => {
  const late = Promise.withResolvers<Awaited<ReturnType<Payments['fetchPayment']>>>();
  const { code, isOn, fetchPayment } = openCode(vi.fn(() => late.promise));
  await vi.waitFor(() => expect(fetchPayment).toHaveBeenCalled());
  isOn.value = false;
  late.resolve({ text: '1,123,data', pays: true });
  await vi.advanceTimersByTimeAsync(0);
  expect(code.QrCodeData.value).toBe('123');
});
