import { withCurrency } from '../../common/amountText.ts';

/** A price that is shown without its currency, but read out with it. */
export const BarePrice = ({ text }: { text: string }) => (
  <>
    <span aria-hidden="true">{text}</span>
    <span class="visually-hidden">{withCurrency(text)}</span>
  </>
);
