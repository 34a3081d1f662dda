import { CardAtStart } from '../../src/card/CardAtStart.tsx';
import { Pdf417Code } from '../../src/card/code/Pdf417Code.tsx';
import { VirtCard2COPY } from '../../src/card/VirtCard2COPY.tsx';
import { LayoutBlank } from '../../src/components/layouts/LayoutBlank.tsx';
import { cardCopy } from '../../src/phoneData/customer/cardCopy.ts';

/** The card on its own page, on the first page and on the profile. */
export function LoyaltyCard() {
  cardCopy.CardNumber.value = '2790012345678';
  return (
    <LayoutBlank>
      <div class="stack">
        <VirtCard2COPY IsFromSplash />
        <CardAtStart onClick={() => {}} />
        <Pdf417Code />
      </div>
    </LayoutBlank>
  );
}
