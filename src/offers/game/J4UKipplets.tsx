import { useData } from '../../runtime/calls/useData.ts';
import { type LocalJ4yRec, ShakedOffer1 } from '../../store/offers/LocalJ4y.ts';
import { ProductCard_Size } from '../../theme/cards/ProductCard_Size.ts';
import { VoucherSize } from '../../theme/cards/VoucherSize.ts';
import { PersonalOffer, type PersonalOfferSizes } from '../cards/PersonalOffer.tsx';
import { TappableCard } from '../strips/TappableCard.tsx';

interface J4UKippletsProps {
  /** The `OfferIdExt` of the offer that was won. */
  OfferExtId: string;
  IsJolterama2: boolean;
  OfferClick?(LocalJ4y: LocalJ4yRec): unknown;
  Click?(IsJolterama2: boolean): unknown;
}

/** The offer may not be on the phone yet: the button leads on all the same. */
function WonOffer({ sizes, ...props }: J4UKippletsProps & { sizes: PersonalOfferSizes }) {
  const [row] = useData(() => ShakedOffer1(props.OfferExtId)).value ?? [];
  return (
    <div class="stack" style={{ justifyItems: 'center' }}>
      {row && (
        <TappableCard label={row.Name} onClick={() => props.OfferClick?.(row)}>
          <PersonalOffer {...sizes} row={row} />
        </TappableCard>
      )}
      <button type="button" class="btn btn-primary" onClick={() => props.Click?.(props.IsJolterama2)}>
        OK
      </button>
    </div>
  );
}

const wide = { Size: ProductCard_Size.large, VoucherSizeId: VoucherSize.large };
const high = { Size: ProductCard_Size.largest, VoucherSizeId: VoucherSize.full };

/** The offer that was won in a shake game. */
export const J4UKipplets = (props: J4UKippletsProps) => (
  <WonOffer key={props.OfferExtId} {...props} sizes={wide} />
);
export const J4UKipplets_v2 = (props: J4UKippletsProps) => (
  <WonOffer key={props.OfferExtId} {...props} sizes={high} />
);
