/*
 * Shows the customer's personal offers as a strip of cards in which shake games can take the place
 * of ordinary ones. Rows are read from LocalJ4y through useStripData, withGames turns them into
 * pairs of row and game, and OfferStrip draws each pair as a game or as a tappable card. The two
 * exported variants share one component and differ in the looks they hand to it. A tap runs the
 * caller's handler first, then reports, and passes the handler's result on.
 */
import { logTap } from '../../common/analytics/logTap.ts';
import { SaveEvent } from '../../common/analytics/SaveEvent.ts';
import { ProductCard_Size } from '../../components/offerCard/ProductCard_Size.ts';
import { VoucherSize } from '../../components/offerCard/VoucherSize.ts';
import { CustomerEventOfferType } from '../../model/events/CustomerEventOfferType.ts';
import { CustomerEventsType } from '../../model/events/CustomerEventsType.ts';
import { LocalJ4y, type LocalJ4yRec } from '../../phoneData/offers/LocalJ4y.ts';
import { sql } from '../../runtime/database/sql.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { PersonalOffer, type PersonalOfferSizes } from '../cards/PersonalOffer.tsx';
import { isCurrent } from '../details/period.ts';
import { Jolterama, Jolterama_v2 } from '../shakeGame/Jolterama.tsx';
import { latestPrize, withGames } from '../shakeGame/withGames.ts';
import { hasPage } from '../toOffer.ts';
import { OfferStrip } from './OfferStrip.tsx';
import { TappableCard } from './TappableCard.tsx';
import { type StandIns, useStripData } from './useStripData.ts';

const t = texts({ 'pl-PL': { title: 'Okazje dla Ciebie' }, 'en-001': { title: 'Offers for you' } });

interface J4UMainProps extends StandIns {
  OnClick?(LocalJ4y: LocalJ4yRec): Onward;
  /** A shake game was tapped. */
  SpecialClick?(IsJolterama2: boolean): Onward;
  ShowAll?(): Onward;
  /** The wait for the second shake game is over. */
  TimerEndEvent?(): unknown;
}

/**
 * One object serves both the strip and its cards: Size goes to OfferStrip, the sizes are spread
 * into PersonalOffer, and Game is the component drawn for a game.
 */
interface Looks extends PersonalOfferSizes {
  Game: typeof Jolterama;
}

/** The offers behind the shake games are read first, so that the limit does not cut them off. */
const readOffers = () => {
  const { IsKipplets, Order } = LocalJ4y.column;
  // The limit applies after sorting, so Order decides which rows are kept among those with the
  // same IsKipplets.
  return LocalJ4y.rows({ where: isCurrent(LocalJ4y), orderBy: sql`${IsKipplets} DESC, ${Order}`, limit: 50 });
};

/**
 * Shared by both events, so that a tapped game and a tapped card name their offer in the same way.
 */
const offerOf = ({ ActionId, SppId }: LocalJ4yRec) => ({
  ActionId,
  SPPId: SppId,
  CustomerEventOfferType: CustomerEventOfferType.j4y,
});

function PersonalOffers({ looks, ...props }: J4UMainProps & { looks: Looks }) {
  const { value: rows, standIns } = useStripData(readOffers, props);

  // Saved only after the offer was opened: if that fails, there is nothing to report.
  const openOffer = async (row: LocalJ4yRec) => {
    // Without a handler this gives undefined, and the event is still saved; a handler that throws
    // skips the saving.
    const way = await props.OnClick?.(row);
    const { offerChecked } = CustomerEventsType;
    SaveEvent({ CustomerEventTypeId: offerChecked, Message: 'J4U card', ...offerOf(row) });
    return way;
  };
  const openGame = async (row: LocalJ4yRec, IsJolterama2: boolean) => {
    const way = await props.SpecialClick?.(IsJolterama2);
    const Message = IsJolterama2 ? 'J4U Kipplets2 card' : 'J4U Kipplets card';
    SaveEvent({ CustomerEventTypeId: CustomerEventsType.userclicked, Message, ...offerOf(row) });
    return way;
  };
  const showAll = async () => {
    const way = await props.ShowAll?.();
    logTap('Show All');
    return way;
  };
  // Rows pass through withGames only once they are there: undefined must reach OfferStrip as it
  // is, since that makes it show placeholders. A changed occasion makes the strip forget its kept
  // scroll position.
  return (
    <OfferStrip
      title={t.title}
      rows={rows && withGames(rows)}
      {...standIns}
      Size={looks.Size}
      occasion={latestPrize.value}
      ShowAll={showAll}
    >
      {({ row, game }) => (
        <li key={row.Id}>
          {game ? (
            <looks.Game
              ListJ4YItem={row}
              IsJolterama2nd={game === 'second'}
              OnClick={() => openGame(row, game === 'second')}
              TimerEnd={game === 'second' ? props.TimerEndEvent : undefined}
            />
          ) : (
            <TappableCard label={row.Name} leadsNowhere={!hasPage(row)} onClick={() => openOffer(row)}>
              <PersonalOffer {...looks} row={row} />
            </TappableCard>
          )}
        </li>
      )}
    </OfferStrip>
  );
}

const wide: Looks = { Size: ProductCard_Size.large, VoucherSizeId: VoucherSize.large, Game: Jolterama };
const high: Looks = { Size: ProductCard_Size.largest, VoucherSizeId: VoucherSize.full, Game: Jolterama_v2 };

/** The customer's personal offers, among them the shake games. */
export const J4UMain = (props: J4UMainProps) => <PersonalOffers {...props} looks={wide} />;
export const J4UMain_v2 = (props: J4UMainProps) => <PersonalOffers {...props} looks={high} />;
