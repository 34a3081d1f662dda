import { towns } from '../stores/towns.ts';
import { lettering, svg } from './svg.ts';

const size = 256;
/** Streets and blocks are laid out on the tiles of this zoom. */
const streetZoom = 16;
const blocksInTile = 4;

/** A number from 0 to 1 that looks random, but is always the same for a place. */
function chance(column: number, row: number): number {
  const mixed = Math.imul(column * 374_761_393 + row * 668_265_263, 1_274_126_177);
  return ((mixed ^ (mixed >>> 13)) >>> 0) / 2 ** 32;
}

const rectangle = (x: number, y: number, side: number, colour: string) =>
  `<rect x="${x}" y="${y}" width="${side}" height="${side}" rx="${side / 24}" fill="${colour}"/>`;

/** Blocks of houses and a few parks; what lies between them are the streets. */
function blocks(zoom: number, column: number, row: number): string {
  const side = (size / blocksInTile) * 2 ** (zoom - streetZoom);
  const street = side / 8;
  const [left, top] = [(column * size) / side, (row * size) / side].map(Math.floor) as [number, number];
  const drawn: string[] = [];
  for (let x = left; x * side < (column + 1) * size; x++)
    for (let y = top; y * side < (row + 1) * size; y++) {
      const colour = chance(x, y) < 0.1 ? '#cfe3c0' : '#ebe6dc';
      drawn.push(rectangle(x * side - column * size, y * side - row * size, side - street, colour));
    }
  return drawn.join('');
}

/** Where a place lies on the whole map, in pixels of this zoom. */
function pixelOf(latitude: number, longitude: number, zoom: number) {
  const world = size * 2 ** zoom;
  const northward = Math.asinh(Math.tan((latitude * Math.PI) / 180));
  return { x: ((longitude + 180) / 360) * world, y: ((1 - northward / Math.PI) / 2) * world };
}

/** The names of towns. Small ones appear only when the map is enlarged. */
const townNames = (zoom: number, column: number, row: number) =>
  towns
    .filter(({ stores }) => zoom > 9 || stores >= 2 ** (9 - zoom))
    .map(({ name, latitude, longitude }) => {
      const { x, y } = pixelOf(latitude, longitude, zoom);
      const place = { x: x - column * size, y: y - row * size + 24, width: size, size: 15 };
      const isNear = Math.abs(place.x - size / 2) < size && Math.abs(place.y - size / 2) < size;
      return isNear ? lettering(name, { ...place, colour: '#8a8275', weight: 600 }) : '';
    })
    .join('');

/** A piece of a plain map, in the scheme that all tile servers have in common. */
export function mapTile(zoom: number, column: number, row: number): string {
  const hasStreets = zoom >= 14;
  const ground = `<rect width="${size}" height="${size}" fill="${hasStreets ? '#fff' : '#f1ede4'}"/>`;
  return svg(
    size,
    size,
    ground + (hasStreets ? blocks(zoom, column, row) : '') + (zoom < 16 ? townNames(zoom, column, row) : ''),
  );
}
