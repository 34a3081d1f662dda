/*
 * Checks which inputs an address may bring into a screen. Addresses are built with `addressOf` or
 * written by hand, then read back with `readAddress`. A value that is not accepted is replaced,
 * and the address as a whole still counts.
 */
import { expect, test } from 'vitest';
import { addressOf, readAddress } from '../runtime/navigation/screen.ts';
import { WalletDetailsScreen } from '../screens/card.ts';
import { NotificationList } from '../screens/notifications.ts';
import { ErrorScreen } from '../screens/shell.ts';

test.each([
  ['https://zivmora.example/regulaminy', true],
  ['https://gazetki.zivmora.example', true],
  ['http://zivmora.example', false],
  ['https://zivmora.example.login.example', false],
  ['https://falszywazivmora.example', false],
  ['https://zivmora.example@login.example', false],
  ['//login.example', false],
  ['tel:+48700123456', false],
])('an address of the app leads on to %s: %s', (ExternalURL, isOpened) => {
  const address = addressOf(NotificationList, { ExternalURL });
  expect(readAddress(address)?.inputs).toEqual({ ExternalURL: isOpened ? ExternalURL : '' });
});

test('a phone number reaches its screen, and stands in no address', () => {
  const address = addressOf(ErrorScreen, { PhoneNumber: '48601234567' });
  // Searched without the leading 48, so that the number would be found in either form.
  expect(address).not.toContain('601234567');
  expect(readAddress(address)?.inputs).toMatchObject({ PhoneNumber: '48601234567' });
});

test('only kinds of failures that the app knows get into the customer’s history', () => {
  // CloudDown is known to ScreenErrorTypeId but not to ErrorTypeId, where it is emptied.
  const inputs = { ScreenErrorTypeId: 'CloudDown', ErrorTypeId: 'CloudDown', ErrorType: 'BlockedUser' };
  const written = new URLSearchParams(inputs);
  expect(readAddress(`/Zivrana/ErrorScreen?${written}`)?.inputs).toMatchObject({
    ...inputs,
    ErrorTypeId: '',
  });
  const own = '/Zivrana/ErrorScreen?ScreenErrorTypeId=bought&ErrorTypeId=bought&ErrorType=bought';
  expect(Object.values(readAddress(own)?.inputs ?? {})).not.toContain('bought');
});

// Case counts: "more" is unknown and falls back to Home.
test.each([
  ['More', 'More'],
  ['more', 'Home'],
  ['Help', 'Home'],
])('the wallet whose address says "back to %s" leads back to "%s"', (written, BackDestination) => {
  const address = `${addressOf(WalletDetailsScreen, {})}?BackDestination=${written}`;
  expect(readAddress(address)?.inputs).toEqual({ BackDestination });
});
