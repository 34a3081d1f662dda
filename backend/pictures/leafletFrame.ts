import { dateOf } from '../calendar.ts';
import type { Leaflet } from '../leaflets/leaflets.ts';
import { flat } from './drawings/drawing.ts';
import { lettering } from './svg.ts';

/** What all pages of a leaflet share. They are as large as a phone needs them for zooming in. */
export const width = 800;
export const height = 1130;
export const dark = '#2b2b33';

export const daysOf = ({ period }: Leaflet): string => {
  const day = (at: number) => dateOf(at).slice(5).split('-').reverse().join('.');
  return `${day(period.start)} - ${day(period.end)}`;
};

/** The coloured band above a page, with the days of the leaflet. */
export const header = (text: string, leaflet: Leaflet, colour: string) =>
  flat(`M0 0h${width}v96q-400 26-800 0z`, colour) +
  lettering(text, { x: 28, y: 64, width: 540, size: 42, anchor: 'start' }) +
  lettering(daysOf(leaflet), { x: width - 28, y: 60, width: 190, size: 26, anchor: 'end', weight: 600 });

export const footer = (page: number) =>
  lettering(String(page), { x: width / 2, y: 1114, width: 60, size: 20, colour: dark, weight: 600 });
