/*
 * Shows offers that may interest the customer, read from LocalQorm and drawn by OfferStrip as
 * tappable cards. The two exported variants differ in card size alone. Taps on a card or on the
 * button for all offers await the caller's handler, save an event, and return what the handler
 * gave, so that the navigation can go on from it.
 */
import { SaveEvent } from '../../common/analytics/SaveEvent.ts';
import { ProductCard_Size } from '../../components/offerCard/ProductCard_Size.ts';
import { CustomerEventOfferType } from '../../model/events/CustomerEventOfferType.ts';
import { CustomerEventsType } from '../../model/events/CustomerEventsType.ts';
import { LocalQorm, type LocalQormRec } from '../../phoneData/offers/LocalQorm.ts';
import { sql } from '../../runtime/database/sql.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { InterestingOffer } from '../cards/InterestingOffer.tsx';
import { isCurrent } from '../details/period.ts';
import { hasPage } from '../toOffer.ts';
import { OfferStrip } from './OfferStrip.tsx';
import { TappableCard } from './TappableCard.tsx';
import { type StandIns, useStripData } from './useStripData.ts';

const t = texts({ 'pl-PL': { title: 'Może Cię zainteresować' }, 'en-001': { title: 'You may like' } });

interface QormMainProps extends StandIns {
  OnClick?(LocalQorm: LocalQormRec): Onward;
  ShowAll?(): Onward;
}

/**
 * Sorting by Id gives a stable order, and with more than 50 current offers the ones with the
 * lowest Ids are kept.
 */
const readOffers = () =>
  LocalQorm.rows({ where: isCurrent(LocalQorm), orderBy: sql`${LocalQorm.column.Id}`, limit: 50 });

/**
 * Size is taken out of the props because it does not concern the reading; the strip and its cards
 * must get the same one.
 */
function InterestingOffers({ Size, ...props }: QormMainProps & { Size: ProductCard_Size }) {
  const { value: rows, standIns } = useStripData(readOffers, props);

  // Saved only after the offer was opened: if that fails, there is nothing to report.
  const openOffer = async (row: LocalQormRec) => {
    // Without a handler the result is undefined and the event is still saved.
    const way = await props.OnClick?.(row);
    SaveEvent({
      CustomerEventTypeId: CustomerEventsType.offerChecked,
      Message: 'QORM',
      ItemIndex: row.QormId,
      ActionId: row.ActionId,
      SPPId: row.SppId,
      SAPIndex: row.SapIndex,
      CustomerEventOfferType: CustomerEventOfferType.qorm,
    });
    return way;
  };
  const showAll = async () => {
    const way = await props.ShowAll?.();
    // The list as a whole is reported under the QormId of its first row: if the rows have 7, 8 and
    // 9, ItemIndex is 7. It is 0 while there is no row.
    SaveEvent({
      CustomerEventTypeId: CustomerEventsType.userclicked,
      Message: 'QORM, Show all',
      ItemIndex: rows?.[0]?.QormId ?? 0,
    });
    return way;
  };
  return (
    <OfferStrip title={t.title} rows={rows} {...standIns} Size={Size} ShowAll={showAll}>
      {(row) => (
        <li key={row.Id}>
          <TappableCard label={row.Name} leadsNowhere={!hasPage(row)} onClick={() => openOffer(row)}>
            <InterestingOffer row={row} Size={Size} />
          </TappableCard>
        </li>
      )}
    </OfferStrip>
  );
}

/** Offers that may interest the customer. */
export const QormMain = (props: QormMainProps) => (
  <InterestingOffers {...props} Size={ProductCard_Size.medium} />
);
export const QormMain_v2 = (props: QormMainProps) => (
  <InterestingOffers {...props} Size={ProductCard_Size.largest} />
);
