import type { LanguageText } from '../../components/wallet/walletAmount.ts';
import { Language } from '../../model/configuration/Language.ts';
import { WalletStrRec } from '../../model/offers/loyaltyActionRecords.ts';
import { LocalLoyalityWallet } from '../../phoneData/content/LocalLoyalityWallet.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { GetWalletValue, readLoyaltyContent } from './loyaltyContent.ts';

/** Reads texts and balances together, so that no customer first reads a balance of 0. */
async function readWallet() {
  LocalLoyalityWallet.follow();
  const content = await readLoyaltyContent();
  if (content) await GetWalletValue(content.WalletStr);
  return content;
}

/** The loyalty action's texts, and the balances as its blocks take them. Both follow the synchronisation. */
export function useLoyaltyWallet() {
  const content = useData(readWallet);
  const balances = WalletStrRec({
    First: String(Zivrana.WalletBalace1.value),
    Second: String(Zivrana.WalletBalace2.value),
  });
  const LanguageText: LanguageText = Zivrana.LanguageId.value === Language.EN ? 'EN' : 'PL';
  return { content, balances, LanguageText };
}
