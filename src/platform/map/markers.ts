import L from 'leaflet';
// It extends `L`, so it is loaded after it.
import 'leaflet.markercluster';
import type { Position } from '../senses/position.ts';

export interface Marker extends Position {
  id: number;
  /** Read out, and shown where a mouse rests on it. */
  label: string;
  className: string;
  /** In pixels. The middle of its lower edge stands on the place. */
  width: number;
  height: number;
  standsOut: boolean;
}

export function markerOf(marker: Marker, tapped?: (id: number) => void): L.Marker {
  const { id, latitude, longitude, label, className, width, height, standsOut } = marker;
  const icon = L.divIcon({ className, iconSize: [width, height], iconAnchor: [width / 2, height] });
  const isButton = tapped !== undefined;
  const drawn = L.marker([latitude, longitude], {
    icon,
    title: label,
    interactive: isButton,
    keyboard: isButton,
    zIndexOffset: standsOut ? 1000 : 0,
  });
  if (tapped) {
    drawn.on('click', () => tapped(id));
    drawn.on('keypress', ({ originalEvent }) => originalEvent.key === 'Enter' && tapped(id));
  }
  return drawn;
}

/** Markers that would lie over each other become one with their number. */
export const clusterOf = (label: string, isMoving: boolean) =>
  L.markerClusterGroup({
    animate: isMoving,
    showCoverageOnHover: false,
    maxClusterRadius: 60,
    // Thousands of markers are added bit by bit, so that the map can be moved meanwhile.
    chunkedLoading: true,
    chunkInterval: 30,
    chunkDelay: 10,
    iconCreateFunction: (cluster) =>
      L.divIcon({
        className: 'map-cluster',
        html: `<span class="visually-hidden">${label}</span>${cluster.getChildCount()}`,
        iconSize: [44, 44],
      }),
  });
