/*
 * Checks how stored loyalty rows become records, and how balances reach the shared signals. Each
 * test fills the phone's tables and then calls the functions that read them.
 */
import { beforeEach, expect, test } from 'vitest';
import { startPhone } from '../../../test/startPhone.ts';
import { LocalLoyalityWallet } from '../../phoneData/content/LocalLoyalityWallet.ts';
import { LocalLocayaltyActionContent } from '../../phoneData/content/LocalLoyaltyAction.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { GetWalletValue, readLoyaltyContent } from './loyaltyContent.ts';

beforeEach(() => startPhone());

test('each text goes to the field of its name; what is missing or unreadable takes its default', async () => {
  // Without rows the result is undefined, not a record full of defaults.
  expect(await readLoyaltyContent()).toBeUndefined();
  // Page_Title comes twice, and the first row has to win. "perhaps" is no boolean, so Page_showFAQ
  // falls back to false.
  await LocalLocayaltyActionContent.createOrUpdateAll([
    { FieldType: 'Page_Title', Value: 'Zbieraj' },
    { FieldType: 'Page_Title', Value: 'an older one' },
    { FieldType: 'Page_ShowCurrency', Value: 'True' },
    { FieldType: 'Page_showFAQ', Value: 'perhaps' },
    { FieldType: 'Wallet_Second', Value: 'stickers' },
  ]);
  // Popup_EnableSticker has no row, so the true is its default.
  expect(await readLoyaltyContent()).toMatchObject({
    PageStr: { Page_Title: 'Zbieraj', Page_ShowCurrency: true, Page_showFAQ: false, Page_Headline: '' },
    PopupStr: { Popup_EnableSticker: true },
    WalletStr: { First: '', Second: 'stickers' },
  });
});

test('the balances are those of the action’s wallets, and nothing where there is none', async () => {
  // A leftover that must be overwritten: no stored wallet is called "money", so the 5 becomes 0.
  Zivrana.WalletBalace1.value = 5;
  // "stickers" is there twice; the first match counts, so 8 is expected and not 9.
  await LocalLoyalityWallet.createOrUpdateAll([
    { WalletId: 'other', Balance: 1 },
    { WalletId: 'stickers', Balance: 8 },
    { WalletId: 'stickers', Balance: 9 },
  ]);
  await GetWalletValue({ First: 'money', Second: 'stickers' });
  expect([Zivrana.WalletBalace1.value, Zivrana.WalletBalace2.value]).toEqual([0, 8]);
});
