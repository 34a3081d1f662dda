/** How the wallet's blocks are told the app's language. */
export type LanguageText = 'EN' | 'PL';

/** A balance for the eye: "12,50 zł", in English "PLN 12.50". */
export function walletAmount(balance: string, language: LanguageText, hasCurrency: boolean): string {
  const amount = (Number(balance) || 0).toFixed(2);
  const written = language === 'EN' ? amount : amount.replace('.', ',');
  if (!hasCurrency) return written;
  return language === 'EN' ? `PLN\u00a0${written}` : `${written}\u00a0zł`;
}
