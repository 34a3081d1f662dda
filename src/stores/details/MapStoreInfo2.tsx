import { useEffect } from 'preact/hooks';
import { AddAnalyticsLog } from '../../common/analytics/AddAnalyticsLog.ts';
import { logPageView } from '../../common/analytics/logTap.ts';
import { Icon } from '../../components/icons/Icon.tsx';
import { Heard } from '../../components/messages/Heard.tsx';
import type { MapLocationStoreRec } from '../../model/stores/MapLocationStoreRec.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { texts } from '../../runtime/values/texts.ts';
import { customersStoreId } from '../data/customersStoreId.ts';
import { distanceText } from '../distanceText.ts';
import { MyStoreSticker } from '../list/MyStoreSticker.tsx';
import { chooseStore } from './chooseStore.ts';
import { StoreHours } from './StoreHours.tsx';
import { useOpeningHours } from './useOpeningHours.ts';

const t = texts({
  'pl-PL': { choose: 'USTAW JAKO MÓJ SKLEP', findMe: 'Pokaż, gdzie jestem' },
  'en-001': { choose: 'SET AS MY STORE', findMe: 'Show where I am' },
});

interface MapStoreInfo2Props {
  StoreLocation: MapLocationStoreRec;
  IsFromMenu?: boolean;
  /** The account is not there yet, so the host keeps the store. */
  isForNewAccount?: boolean;
  /** The shopper's position is known. */
  ShowLocation: boolean;
  /** May lead on. */
  Selected(StoreLocation: MapLocationStoreRec): unknown;
  FindMe(): unknown;
}

/** A store's details, and the way to make it one's own. */
export function MapStoreInfo2(props: MapStoreInfo2Props) {
  useEffect(() => logPageView(props.IsFromMenu ? 'StoreDetails' : 'Onboarding8Step'), []);
  // Another store's hours must not stand here until its own are known.
  return <Details key={props.StoreLocation.StoreId} {...props} />;
}

function Details(props: MapStoreInfo2Props) {
  const { StoreLocation, IsFromMenu, isForNewAccount, ShowLocation, Selected, FindMe } = props;
  const { StoreId, Name, Street, City, Distance } = StoreLocation;
  const hours = useOpeningHours(StoreLocation);
  const isOwn = useData(customersStoreId).value === StoreId && !isForNewAccount;

  const makeOwn = async () => {
    if (!isForNewAccount) await chooseStore(StoreLocation, hours.today);
    if (IsFromMenu) AddAnalyticsLog('store_selected', { shop_id: String(StoreId), shop_name: Name });
    return Selected(StoreLocation);
  };
  return (
    <div class="stack">
      <div class="row store-details">
        <div class="grow" role="status">
          <Heard>
            <h2 tabIndex={-1}>{Street || City}</h2>
            <p>
              {City} {isOwn && <MyStoreSticker />}
            </p>
          </Heard>
        </div>
        <div class="store-details-side">
          {ShowLocation && (
            <button type="button" class="btn-icon" onClick={() => FindMe()}>
              <Icon name="position" label={t.findMe} />
            </button>
          )}
          {Distance > 0 && <small>{distanceText(Distance)}</small>}
        </div>
      </div>
      <StoreHours {...hours} />
      {!isOwn && (
        <button type="button" class="btn btn-primary" onClick={makeOwn}>
          {t.choose}
        </button>
      )}
    </div>
  );
}
