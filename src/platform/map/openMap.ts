import L from 'leaflet';
import { isOnline } from '../network.ts';
import type { Position } from '../senses/position.ts';
import { clusterOf, type Marker, markerOf } from './markers.ts';
import './map.css';

interface MapOptions {
  /** Where the map opens, and how near. */
  start: Position;
  zoom: number;
  /** The address of a tile, with places for zoom, column and row. */
  tiles: string;
  /** Markup that names whose map it is. */
  attribution: string;
  moved(center: Position): void;
  zoomed(level: number): void;
  tapped(id: number): void;
  /** Read out before the number of markers that stand together. */
  manyLabel: string;
  /** No tile of the map has loaded, or some have again. */
  groundMissing(isMissing: boolean): void;
}

const pointOf = ({ latitude, longitude }: Position) => L.latLng(latitude, longitude);

/** Fills an element with a street map. */
export function openMap(element: HTMLElement, options: MapOptions) {
  const isMoving = !matchMedia('(prefers-reduced-motion: reduce)').matches;
  const map = L.map(element, { zoomControl: false, zoomAnimation: isMoving, fadeAnimation: isMoving });
  // What lies over the lower part of the map must not hide whose map it is.
  map.attributionControl.setPrefix(false).setPosition('topleft');
  map.setView(pointOf(options.start), options.zoom, { animate: false });

  const ground = L.tileLayer(options.tiles, { minZoom: 5, maxZoom: 19, attribution: options.attribution });
  let hasGround = false;
  ground.on('loading', () => {
    hasGround = false;
  });
  ground.on('tileload', () => {
    hasGround = true;
  });
  ground.on('load', () => options.groundMissing(!hasGround));
  ground.addTo(map);
  const stopWatching = isOnline.subscribe((hasConnection) => hasConnection && ground.redraw());

  // The start view is no move of the shopper's.
  map.on('moveend', () => {
    const { lat, lng } = map.getCenter();
    options.moved({ latitude: lat, longitude: lng });
  });
  map.on('zoomend', () => options.zoomed(map.getZoom()));

  const cluster = clusterOf(options.manyLabel, isMoving).addTo(map);
  const single = L.layerGroup().addTo(map);
  const position = L.layerGroup().addTo(map);

  return {
    /** Shows these markers, and no others. Those that stand out are never gathered with their neighbours. */
    showMarkers(markers: readonly Marker[]) {
      cluster.clearLayers();
      single.clearLayers();
      const draw = (marker: Marker) => markerOf(marker, options.tapped);
      cluster.addLayers(markers.filter(({ standsOut }) => !standsOut).map(draw));
      for (const marker of markers) if (marker.standsOut) draw(marker).addTo(single);
    },
    /** Marks where the shopper is. */
    showPosition(marker: Marker) {
      position.clearLayers();
      markerOf(marker).addTo(position);
    },
    /** Nearer, or with a negative number further away. At once, because a second tap is lost while the map is moving. */
    zoomBy: (levels: number) => void map.setZoom(map.getZoom() + levels, { animate: false }),
    goTo: (place: Position, zoom: number) => void map.setView(pointOf(place), zoom, { animate: isMoving }),
    close() {
      stopWatching();
      // After a turn of the phone, the library would still report a move that is under way.
      map.off('moveend');
      map.remove();
    },
  };
}
