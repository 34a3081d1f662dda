import { FromatPhone } from '../../common/phone/FromatPhone.ts';
import { texts } from '../../runtime/values/texts.ts';
import { settings } from '../../settings/settings.ts';

const t = texts({
  'pl-PL': { text: 'Masz nowy numer telefonu? Zadzwoń do nas z niego, a przeniesiemy Twoją kartę:' },
  'en-001': { text: 'Do you have a new phone number? Call us from it, and we’ll move your card:' },
});

const { mobilePhone } = settings.customerService;

/** For customers whose card belongs to a number that they no longer have: no SMS reaches them there. */
export const NewNumberHelp = () => (
  <p class="hint">
    {t.text} <a href={`tel:${mobilePhone}`}>{FromatPhone(mobilePhone)}</a>
  </p>
);
