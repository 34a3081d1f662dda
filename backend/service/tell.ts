import { languageOf } from '../../src/model/configuration/Language.ts';
import type { Customer } from '../customers/customers.ts';
import { type Both, inLanguage } from '../inLanguage.ts';

/** A text in the customer's language. */
export const tell = ({ locale }: Pick<Customer, 'locale'>, both: Both) =>
  inLanguage(languageOf(locale), both);
