import { texts } from '../runtime/values/texts.ts';

const t = texts({
  'pl-PL': {
    missing: 'Wpisz swoje imię.',
    wrong: 'Imię może mieć litery, spacje, łączniki i apostrofy.',
  },
  'en-001': {
    missing: 'Please enter your first name.',
    wrong: 'A first name can only contain letters, spaces, hyphens and apostrophes.',
  },
});

/** Letters of any script; some consist of several characters. */
export const isName = (typed: string) =>
  /^[\p{L}\p{M}\p{Zs}\p{Pd}'’ʼ]+$/u.test(typed) && /\p{L}/u.test(typed);

/** Why a first name cannot be saved, in words for the shopper; empty when it can. */
export function firstNameProblem(typed: string): string {
  if (!typed.trim()) return t.missing;
  return isName(typed) ? '' : t.wrong;
}
