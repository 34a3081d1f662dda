import { useModel, useSignal } from '@preact/signals';
import type { ComponentChildren } from 'preact';
import { useContext, useEffect } from 'preact/hooks';
import { Warning_GeneralBlock } from '../../components/warnings/Warning_GeneralBlock.tsx';
import { ScreenErrorType } from '../../model/events/ScreenErrorType.ts';
import type { GeoLocationRec } from '../../model/stores/GeoLocationRec.ts';
import type { MapLocationStoreRec } from '../../model/stores/MapLocationStoreRec.ts';
import { isSignedIn } from '../../runtime/calls/session.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { useBackKey } from '../../runtime/navigation/backKey.ts';
import { OwnPlace } from '../../runtime/navigation/OwnPlace.ts';
import { forPlace } from '../../runtime/work/run.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { customersStoreId } from '../data/customersStoreId.ts';
import { hasActiveStore } from '../data/hasActiveStore.ts';
import { distanceBetween } from '../data/nearest/nearestStores.ts';
import { LeafletStoreRec } from '../data/storeRecords.ts';
import { MapStoreInfo2 } from '../details/MapStoreInfo2.tsx';
import { MapBar } from './MapBar.tsx';
import { MapOfStores } from './MapOfStores.ts';
import { StorePane } from './StorePane.tsx';
import './storeMap.css';

interface Dev_mapProps {
  /** Every new value sends the map to this store. */
  GoToLeafletStore: LeafletStoreRec;
  /** Its details are wanted too. */
  ShowStoreInfo: boolean;
  /** Where the phone is; null when it does not tell, left out while it is asked. */
  CurrentLocation?: GeoLocationRec | null;
  IsFromMenu?: boolean;
  isForNewAccount?: boolean;
  /** Stands above the button that leads to the shopper's place. */
  NavRight: ComponentChildren;
  SelectedStore(MapLocationStore: MapLocationStoreRec): unknown;
  Back(): Onward;
  KXCardEvent(): Onward;
}

/** What draws the map is loaded only when one opens. */
const loadMap = async () => (await import('./LeafletMap.tsx')).LeafletMap;

/** The stores on a street map, with the details of one of them. Despite its name, it is the map that shoppers see. */
export function Dev_map(props: Dev_mapProps) {
  const { GoToLeafletStore, ShowStoreInfo, CurrentLocation, IsFromMenu } = props;
  const at = useContext(OwnPlace);
  const map = useModel(() => new MapOfStores());
  const widget = useData(loadMap, { isOptional: true });
  const own = useData(customersStoreId);
  // A new phone is still getting the stores when the map opens.
  const hasStores = useData(hasActiveStore).value;
  const isGroundMissing = useSignal(false);
  const zoom = useSignal<{ by: number }>();
  useBackKey(() => props.Back());
  useEffect(() => {
    if (hasStores) void forPlace(at, () => map.showStore(GoToLeafletStore.Id, ShowStoreInfo));
  }, [GoToLeafletStore, hasStores, at]);

  const findMe = () => map.MapsOnMyLocationButtonClick(CurrentLocation);
  const start = map.start.value;
  const LeafletMap = widget.value;
  const StoreLocation = map.StoreLocation.value;
  const Distance = CurrentLocation ? distanceBetween(CurrentLocation, StoreLocation) : 0;
  return (
    <div class="store-map">
      <MapBar
        isGroundMissing={isGroundMissing.value}
        goBack={props.Back}
        findMe={findMe}
        zoomBy={(by) => {
          zoom.value = { by };
        }}
      >
        {props.NavRight}
      </MapBar>
      <StorePane isShown={map.ShowPane.value} chosen={map.GoToLeafletStoreLocal.value} hide={map.hidePane}>
        {StoreLocation.StoreId !== 0 && (
          <MapStoreInfo2
            StoreLocation={{ ...StoreLocation, Distance }}
            IsFromMenu={IsFromMenu}
            isForNewAccount={props.isForNewAccount}
            ShowLocation={Boolean(CurrentLocation)}
            Selected={props.SelectedStore}
            FindMe={findMe}
          />
        )}
      </StorePane>
      {LeafletMap && start && (
        <LeafletMap
          LeafletStore={map.markers.LeafletStoresList.value}
          MyLeafletStore={LeafletStoreRec({ ...start, Id: own.value })}
          GoToLeafletStore={map.GoToLeafletStoreLocal.value}
          Zoom={zoom.value}
          OnCameraMoved={map.markers.OnCameraMovedHandler}
          OnZoomOut={map.markers.OnZoomOutHandler}
          OnStoreClick={(StoreId) => map.StoreOnClick(StoreId, true)}
          onGroundMissing={(isMissing) => {
            isGroundMissing.value = isMissing;
          }}
        />
      )}
      {widget.failed.value && (
        <Warning_GeneralBlock
          ErrorTypeId={ScreenErrorType.PutAppUnavailable}
          HideZivmora={!isSignedIn()}
          TryAgainEvent={() => void widget.refresh()}
          KXCardEvent={props.KXCardEvent}
        />
      )}
    </div>
  );
}
