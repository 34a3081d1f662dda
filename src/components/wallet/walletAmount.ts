/** The app's language, as the wallet's blocks take it. */
export type LanguageText = 'EN' | 'PL';

/** Writes a balance as "12,50 zł", in English as "PLN 12.50". */
export function walletAmount(balance: string, language: LanguageText, hasCurrency: boolean): string {
  const amount = (Number(balance) || 0).toFixed(2);
  const written = language === 'EN' ? amount : amount.replace('.', ',');
  if (!hasCurrency) return written;
  return language === 'EN' ? `PLN\u00a0${written}` : `${written}\u00a0zł`;
}
