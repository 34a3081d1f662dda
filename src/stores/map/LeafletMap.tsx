import { useEffect, useRef } from 'preact/hooks';
import type { GeoLocationRec } from '../../model/stores/GeoLocationRec.ts';
import type { Marker } from '../../platform/map/markers.ts';
import { openMap } from '../../platform/map/openMap.ts';
import { texts } from '../../runtime/texts.ts';
import { settings } from '../../settings/settings.ts';
import { isKnown } from '../nearest/nearestStores.ts';
import type { LeafletStoreRec, StoreMarker } from '../storeRecords.ts';
import './leafletMap.css';

const t = texts({
  'pl-PL': {
    map: 'Mapa sklepów',
    mine: (name: string) => `Mój sklep: ${name}`,
    position: 'Tu jesteś',
    authors: 'autorzy',
  },
  'en-001': {
    map: 'Map of the stores',
    mine: (name: string) => `My store: ${name}`,
    position: 'You are here',
    authors: 'contributors',
  },
});

interface LeafletMapProps {
  LeafletStore: readonly StoreMarker[];
  /** Where the map opens. Its `Id` is that of the customer's store. */
  MyLeafletStore: LeafletStoreRec;
  /** Every new value sends the map there; one without an `Id` is the shopper's own place. */
  GoToLeafletStore?: LeafletStoreRec;
  IsiOS?: boolean;
  OnCameraMoved?(Location: GeoLocationRec): void;
  OnZoomOut?(): void;
  OnStoreClick?(StoreId: number): void;
  /** The streets do not come, or come again. */
  OnGroundMissing?(IsMissing: boolean): void;
}

const streetZoom = 16;
/** From here on, streets have names. */
const streetLevel = 13;
const pin = { width: 40, height: 48 };

const placeOf = ({ Latitude, Longitude }: GeoLocationRec) => ({ latitude: Latitude, longitude: Longitude });

const markerOf = (store: StoreMarker, isMine: boolean): Marker => ({
  ...placeOf(store),
  ...pin,
  id: store.Id,
  label: isMine ? t.mine(store.Name) : store.Name,
  className: isMine ? 'my-store-pin' : 'store-pin',
  standsOut: isMine,
});

const attribution = () => `© <a href="${settings.mapLicence}" target="_blank">OpenStreetMap</a> ${t.authors}`;

/** A street map with the stores on it. */
export function LeafletMap(props: LeafletMapProps) {
  const { LeafletStore, MyLeafletStore, GoToLeafletStore, IsiOS } = props;
  const place = useRef<HTMLDivElement>(null);
  const map = useRef<ReturnType<typeof openMap>>(undefined);
  const latest = useRef(props);
  latest.current = props;
  /** On iPhones, what the map shows stands a little above its middle. */
  const centerOf = (point: GeoLocationRec) =>
    placeOf({ ...point, Latitude: point.Latitude - (IsiOS ? 0.001 : 0) });

  useEffect(() => {
    if (!place.current) return;
    map.current = openMap(place.current, {
      start: centerOf(MyLeafletStore),
      zoom: streetZoom,
      tiles: settings.mapTiles,
      attribution: attribution(),
      moved: ({ latitude, longitude }) =>
        latest.current.OnCameraMoved?.({ Latitude: latitude, Longitude: longitude }),
      zoomed: (level) => level < streetLevel && latest.current.OnZoomOut?.(),
      tapped: (id) => latest.current.OnStoreClick?.(id),
      groundMissing: (isMissing) => latest.current.OnGroundMissing?.(isMissing),
    });
    return map.current.close;
  }, []);

  useEffect(
    () =>
      map.current?.showMarkers(LeafletStore.map((store) => markerOf(store, store.Id === MyLeafletStore.Id))),
    [LeafletStore, MyLeafletStore.Id],
  );

  useEffect(() => {
    if (!GoToLeafletStore || !isKnown(GoToLeafletStore)) return;
    if (GoToLeafletStore.Id === 0)
      map.current?.showPosition({
        ...placeOf(GoToLeafletStore),
        id: 0,
        label: t.position,
        className: 'my-custom-marker',
        width: 24,
        height: 24,
        standsOut: true,
      });
    map.current?.goTo(centerOf(GoToLeafletStore), streetZoom);
  }, [GoToLeafletStore]);

  return <section id="map" class="leaflet-map" aria-label={t.map} ref={place} />;
}
