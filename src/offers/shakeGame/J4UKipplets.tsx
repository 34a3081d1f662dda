import { ProductCard_Size } from '../../components/offerCard/ProductCard_Size.ts';
import { Skeletons_Generic } from '../../components/offerCard/Skeletons_Generic.tsx';
import { VoucherSize } from '../../components/offerCard/VoucherSize.ts';
import { type LocalJ4yRec, ShakedOffer1 } from '../../phoneData/offers/LocalJ4y.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { PersonalOffer, type PersonalOfferSizes } from '../cards/PersonalOffer.tsx';
import { isOver } from '../details/period.ts';
import { TappableCard } from '../strips/TappableCard.tsx';
import './wonOffer.css';

const t = texts({
  'pl-PL': { place: 'Już jest Twoja. Znajdziesz ją wśród okazji dla Ciebie.', done: 'Super!' },
  'en-001': { place: 'It’s yours. You’ll find it among the offers for you.', done: 'Great!' },
});

interface J4UKippletsProps {
  /** The `OfferIdExt` of the offer that was won. */
  OfferExtId: string;
  IsJolterama2: boolean;
  OfferClick?(LocalJ4y: LocalJ4yRec): Onward;
  Click?(IsJolterama2: boolean): Onward;
}

/** The offer may still be on its way to the phone. Its place is kept, so that the button below does not move. */
function WonOffer({ sizes, ...props }: J4UKippletsProps & { sizes: PersonalOfferSizes }) {
  const found = useData(() => ShakedOffer1(props.OfferExtId));
  const row = found.value?.find((offer) => !isOver(offer));
  const isToCome = !found.settled.value || Zivrana.IsSynchronizeJ4Y.value;
  return (
    <div class="stack won">
      {(row || isToCome) && (
        <div class={`won-offer ${sizes.Size}`}>
          <Skeletons_Generic IsShowSkeleton={!row} IsProduct CardSize={sizes.Size}>
            {row && (
              <TappableCard label={row.Name} onClick={() => props.OfferClick?.(row)}>
                <PersonalOffer {...sizes} row={row} />
              </TappableCard>
            )}
          </Skeletons_Generic>
        </div>
      )}
      <p>{t.place}</p>
      <button type="button" class="btn btn-primary" onClick={() => props.Click?.(props.IsJolterama2)}>
        {t.done}
      </button>
    </div>
  );
}

const wide = { Size: ProductCard_Size.large, VoucherSizeId: VoucherSize.large };
const high = {
  Size: ProductCard_Size.largest,
  ActionSize: ProductCard_Size.large,
  VoucherSizeId: VoucherSize.full,
};

/** The offer that was won in a shake game. */
export const J4UKipplets = (props: J4UKippletsProps) => (
  <WonOffer key={props.OfferExtId} {...props} sizes={wide} />
);
export const J4UKipplets_v2 = (props: J4UKippletsProps) => (
  <WonOffer key={props.OfferExtId} {...props} sizes={high} />
);
