import { texts } from '../../runtime/values/texts.ts';

const t = texts({
  'pl-PL': { money: (amount: string) => `${amount} zł` },
  'en-001': { money: (amount) => `PLN ${amount}` },
});

/** A price that is shown without its currency, but read out with it. */
export const BarePrice = ({ text }: { text: string }) => (
  <>
    <span aria-hidden="true">{text}</span>
    <span class="visually-hidden">{t.money(text)}</span>
  </>
);
