/*
 * Shows the current leaflets as a strip of preview pictures with title and dates. Rows from
 * LocalLeaflet come through useStripData and go to OfferStrip, which draws a LeafletTile inside a
 * TappableCard for each. A tap opens the leaflet through SelectedLeaflet and is logged afterwards,
 * while countImpressions watches the list items and reports those that stay in view.
 */
import { useContext } from 'preact/hooks';
import { logTap } from '../../common/analytics/logTap.ts';
import { CardTitle } from '../../components/offerCard/CardTitle.tsx';
import { DescriptionId } from '../../components/offerCard/DescriptionId.ts';
import { ProductCardSkeleton } from '../../components/offerCard/ProductCardSkeleton.tsx';
import { ImgWithSkeleton } from '../../components/pictures/ImgWithSkeleton.tsx';
import { LocalLeaflet, type LocalLeafletRec } from '../../phoneData/leaflets/LocalLeaflet.ts';
import { sql } from '../../runtime/database/sql.ts';
import { currentTime } from '../../runtime/values/clock.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { offerPeriod } from '../cards/offerPeriod.ts';
import { isLeafletCurrent } from '../details/period.ts';
import { countImpressions } from './countImpressions.ts';
import { OfferStrip } from './OfferStrip.tsx';
import { TappableCard } from './TappableCard.tsx';
import { type StandIns, useStripData } from './useStripData.ts';
import './leafletMain.css';

const t = texts({
  'pl-PL': { title: 'Gazetki', soon: 'Już wkrótce' },
  'en-001': { title: 'Leaflets', soon: 'Coming soon' },
});

interface LeafletMainProps extends StandIns {
  SelectedLeaflet?(LocalLeafletId: number, LeafletVersionId: number): Onward;
}

/** This week's leaflet comes first, then next week's, then those for a month. */
function readLeaflets() {
  const { TypeOfLeafletId, LeafletStartDate } = LocalLeaflet.column;
  // The type outranks the date: a leaflet of type 1 that starts on the 20th comes before one of
  // type 2 that starts on the 10th.
  const orderBy = sql`${TypeOfLeafletId}, ${LeafletStartDate}`;
  return LocalLeaflet.rows({ where: isLeafletCurrent(), orderBy, limit: 50 });
}

/**
 * Used both as the style class of the strip and as the size of its three placeholders, so that
 * these match the cards that replace them.
 */
const Size = 'leaflets-list';

/** The leaflets that can be read now. */
export function LeafletMain({ SelectedLeaflet, ...props }: LeafletMainProps) {
  const { value: rows, standIns } = useStripData(readLeaflets, props);
  const openLeaflet = async ({ Id, VersionId, LeaftetName }: LocalLeafletRec) => {
    // Awaited before logging, so a leaflet that fails to open leaves no tap in the log.
    const way = await SelectedLeaflet?.(Id, VersionId);
    logTap(LeaftetName);
    return way;
  };
  // The data attributes are what countImpressions reads for its report: the type "Leaflet" selects
  // the leaflet event, and the index counts from 1. The card gets no label because the tile has a
  // title of its own.
  return (
    <OfferStrip
      title={t.title}
      rows={rows}
      {...standIns}
      Size={Size}
      isOfPictures
      placeholders={[Size, Size, Size]}
    >
      {(row, at) => (
        <li
          key={row.Id}
          class="leafletGA4"
          ref={countImpressions}
          data-type="Leaflet"
          data-id={row.VersionId}
          data-name={row.LeaftetName}
          data-index={at + 1}
        >
          <TappableCard onClick={() => openLeaflet(row)}>
            <LeafletTile leaflet={row} />
          </TappableCard>
        </li>
      )}
    </OfferStrip>
  );
}

/**
 * A component of its own because useContext must run below TappableCard, which provides the
 * DescriptionId that ties the dates to the card's button. Read in LeafletMain, it would miss that
 * provider.
 */
function LeafletTile({ leaflet }: { leaflet: LocalLeafletRec }) {
  const { FirstPageUrl, LeaftetName, LeafletStartDate, LeafletEndDate } = leaflet;
  // A leaflet that starts at exactly the current time no longer counts as one to come.
  const isToCome = LeafletStartDate > currentTime.value;
  return (
    <article class="leaflet-main-item">
      <ImgWithSkeleton
        Src={FirstPageUrl}
        ExtendedClass="leaflets-preview"
        skeleton={<ProductCardSkeleton />}
      />
      <CardTitle>{LeaftetName}</CardTitle>
      <p id={useContext(DescriptionId)} class={`leaflets-dates ${isToCome ? 'leaflet-new' : ''}`}>
        {offerPeriod(LeafletStartDate, LeafletEndDate)}
      </p>
    </article>
  );
}
