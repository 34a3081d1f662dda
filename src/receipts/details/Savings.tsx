import { moneyText } from '../../common/amountText.ts';
import { CaFullScreenCard } from '../../components/CaFullScreenCard.tsx';
import { texts } from '../../runtime/values/texts.ts';
import './receiptDetails.css';

const t = texts({
  'pl-PL': { saved: 'Oszczędność dzięki rabatom' },
  'en-001': { saved: 'Saved thanks to discounts' },
});

/** The sum of the discounts. It is left out when there were none. */
export function Savings({ Discount }: { Discount: number }) {
  if (Discount === 0) return null;
  return (
    <CaFullScreenCard ExtendedClasses="background-secondary font-bold margin-bottom-base">
      <div class="receipt-savings">
        <span>{t.saved}</span>
        <span class="text-error">- {moneyText(Discount)}</span>
      </div>
    </CaFullScreenCard>
  );
}
