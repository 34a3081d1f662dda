import { useModel, useSignal } from '@preact/signals';
import { useEffect, useLayoutEffect, useRef } from 'preact/hooks';
import { logPageView } from '../../common/analytics/logTap.ts';
import { Icon } from '../../components/icons/Icon.tsx';
import { FirstPageStoreWidget } from '../../model/stores/FirstPageStoreWidget.ts';
import type { MapLocationStoreRec } from '../../model/stores/MapLocationStoreRec.ts';
import { isOnline } from '../../platform/network.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { currentDay } from '../../runtime/values/clock.ts';
import { texts } from '../../runtime/values/texts.ts';
import { useTimeout } from '../../runtime/work/timers.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { refreshOpeningHours } from '../data/hours/refreshOpeningHours.ts';
import { readPosition } from '../data/location/readPosition.ts';
import { StoreList_Local } from '../list/StoreList_Local.tsx';
import { Dev_map } from '../map/Dev_map.tsx';
import { StoreChooser } from './StoreChooser.ts';
import { StoreListPage } from './StoreListPage.tsx';
import './selectStore.css';

const t = texts({ 'pl-PL': { title: 'Sklepy', list: 'Lista' }, 'en-001': { title: 'Stores', list: 'List' } });

/**
 * How many milliseconds the list waits for the phone's position: when that came later, the rows would change places
 * under the finger.
 */
const patience = 3000;

interface Dev_SelectStoreProps {
  /** The store that the map opens with, or 0. */
  InitialStoreId?: number;
  FirstPage?: FirstPageStoreWidget;
  /** Whether the reports count the visit as one from the menu. They do so for new customers too. */
  IsFromMenu?: boolean;
  /** The account is not there yet, so the host keeps the store. */
  isForNewAccount?: boolean;
  /** The shopper has made a store their own. May lead on. */
  SelectedStore(MapLocationStore: MapLocationStoreRec): unknown;
  Back(): Onward;
  KXCardEvent(): Onward;
}

/**
 * Finds a store on a map or in a list, and makes it the customer's own. Despite its name, it is the chooser that
 * shoppers see.
 */
export function Dev_SelectStore(props: Dev_SelectStoreProps) {
  const { InitialStoreId = 0, FirstPage = FirstPageStoreWidget.Map, IsFromMenu } = props;
  const chooser = useModel(() => new StoreChooser(InitialStoreId, FirstPage));
  const CurrentLocation = useData(async () => (await readPosition(5000)) ?? null).value;
  const isLocationLate = useSignal(false);
  useTimeout(() => {
    isLocationLate.value = true;
  }, patience);
  const isMapOpened = useRef(false);
  isMapOpened.current ||= !chooser.ShowList.value;

  const title = useRef<HTMLHeadingElement>(null);
  const isMapAlone = !chooser.ShowList.value && !chooser.ShowStoreInfo.value;
  // The list takes the focus away with it. A store's details would get it by themselves.
  useLayoutEffect(() => {
    if (isMapAlone) title.current?.focus();
  }, [isMapAlone]);

  const bringHours = async () => {
    // Reading both makes it ask again every day, and when the connection is back.
    if (currentDay.value && isOnline.value) await refreshOpeningHours();
  };
  useData(bringHours, { isOptional: true });
  useEffect(() => {
    if (!IsFromMenu) logPageView('Onboarding7Step');
  }, []);
  return (
    <div class="select-store">
      <h1 class="visually-hidden" tabIndex={-1} ref={title}>
        {t.title}
      </h1>
      {isMapOpened.current && (
        <Dev_map
          GoToLeafletStore={chooser.GoToLeafletStore.value}
          ShowStoreInfo={chooser.ShowStoreInfo.value}
          CurrentLocation={CurrentLocation}
          IsFromMenu={IsFromMenu}
          isForNewAccount={props.isForNewAccount}
          NavRight={
            <button type="button" class="btn select-store-list" onClick={chooser.showList}>
              <Icon name="list" />
              {t.list}
            </button>
          }
          SelectedStore={props.SelectedStore}
          Back={() => (chooser.returnToList() ? undefined : props.Back())}
          KXCardEvent={props.KXCardEvent}
        />
      )}
      {chooser.ShowList.value && (
        <StoreListPage goBack={props.Back} showMap={chooser.PopupOnSwitchEvent}>
          <StoreList_Local
            Filter={chooser.Filter}
            CurrentLocation={CurrentLocation}
            isLocationLate={isLocationLate.value}
            SelectedStore={chooser.ListOfStoreSelectedStore}
          />
        </StoreListPage>
      )}
    </div>
  );
}
