import { useSignalEffect } from '@preact/signals';
import type { LanguageText } from '../../components/wallet/walletAmount.ts';
import { Language } from '../../model/configuration/Language.ts';
import { WalletStrRec } from '../../model/offers/loyaltyActionRecords.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { background } from '../../runtime/work/run.ts';
import { Zivrana } from '../../store/Zivrana.ts';
import { GetWalletValue, readLoyaltyContent } from './loyaltyContent.ts';

/** The loyalty action's words, and the balances as its blocks take them. Both follow the synchronisation. */
export function useLoyaltyWallet() {
  const content = useData(readLoyaltyContent);
  useSignalEffect(() => {
    const wallets = content.value?.WalletStr;
    if (wallets) background('GetWalletValue', () => GetWalletValue(wallets));
  });
  const balances = WalletStrRec({
    First: String(Zivrana.WalletBalace1.value),
    Second: String(Zivrana.WalletBalace2.value),
  });
  const LanguageText: LanguageText = Zivrana.LanguageId.value === Language.EN ? 'EN' : 'PL';
  return { content, balances, LanguageText };
}
