import { Language } from '../../src/model/configuration/Language.ts';

const units: Record<string, { base: string; inBase: number }> = {
  g: { base: 'kg', inBase: 1000 },
  kg: { base: 'kg', inBase: 1 },
  ml: { base: 'l', inBase: 1000 },
  l: { base: 'l', inBase: 1 },
  'szt.': { base: 'szt.', inBase: 1 },
};

/** "1,5 l" and "10 szt." as the language writes them. */
export const sizeIn = (language: Language, size: string): string =>
  language === Language.PL
    ? size
    : size
        .replace(',', '.')
        .replace(/^(1 )?szt\./, '$1pc')
        .replace('szt.', 'pcs');

/** An amount of grosze with its currency. */
export function money(language: Language, grosze: number): string {
  const amount = (grosze / 100).toFixed(2);
  return language === Language.PL ? `${amount.replace('.', ',')}\u00a0zł` : `PLN\u00a0${amount}`;
}

/** What a kilogram, a litre or a piece costs, for comparison. */
export function unitPrice(language: Language, size: string, grosze: number): string {
  const [, amount = '1', name = ''] = /^([\d,]*) ?(.+)$/.exec(size) ?? [];
  const { base, inBase } = units[name] ?? { base: name, inBase: 1 };
  const count = Number(amount.replace(',', '.') || 1) / inBase;
  return `1 ${sizeIn(language, base)} = ${money(language, Math.round(grosze / count))}`;
}
