/*
 * Answers requests for pictures by name. sendPicture asks findPicture, which first looks among the
 * stored files and then lets drawPicture choose a painter by the first part of the name. The
 * painters get the other parts as text and convert them themselves. Whatever cannot be found
 * travels back as undefined and becomes a 404 only in sendPicture.
 */
import { readFileSync } from 'node:fs';
import type { ServerResponse } from 'node:http';
import { setTimeout as sleep } from 'node:timers/promises';
import { Language } from '../../src/model/configuration/Language.ts';
import { leafletWithVersion, pageCount } from '../leaflets/leaflets.ts';
import { products } from '../products/products.ts';
import { banner, roundBanner, tallBanner, wideBanner } from './banner.ts';
import { findBanner } from './banners.ts';
import { leafletPicture } from './leafletPicture.ts';
import { mapTile } from './mapTile.ts';
import { productPicture, productThumbnail } from './productPicture.ts';
import { tutorialPicture } from './tutorialPicture.ts';

const slowness = 4_000;

/**
 * Anything but the id of Polish gives English, also a missing or unreadable one.
 */
const languageWith = (id = '') => (Number(id) === Language.PL ? Language.PL : Language.EN);

const withProduct =
  (draw: typeof productPicture) =>
  (id = '') => {
    // Text that is no number becomes NaN, which equals no id, so the result is undefined.
    const found = products.find((one) => one.id === Number(id));
    return found && draw(found);
  };

function leaflet(version?: string, page?: string): string | undefined {
  const found = leafletWithVersion(Number(version));
  // The check is needed because leafletPicture draws the last page for any number that is neither
  // 1 nor a page with products. NaN fails both comparisons.
  const isPage = Number(page) >= 1 && Number(page) <= pageCount;
  return found && isPage ? leafletPicture(found, Number(page)) : undefined;
}

const withBanner =
  (draw: typeof banner) =>
  (name = '', language?: string) => {
    const found = findBanner(name);
    return found && draw(found, languageWith(language));
  };

type Painter = (...parts: string[]) => string | undefined;

/**
 * The keys are the first parts of the names that pictureOf builds, so change them together. A slow
 * picture is an ordinary thumbnail; its delay is added in sendPicture.
 */
const painters = new Map<string, Painter>([
  ['product', withProduct(productPicture)],
  ['product-thumbnail', withProduct(productThumbnail)],
  ['banner', withBanner(banner)],
  ['round-banner', withBanner(roundBanner)],
  ['wide-banner', withBanner(wideBanner)],
  ['tall-banner', withBanner(tallBanner)],
  ['leaflet', leaflet],
  ['leaflet-thumbnail', leaflet],
  ['tutorial', tutorialPicture],
  ['slow', withProduct(productThumbnail)],
  ['map', (...tile) => mapTile(...(tile.map(Number) as [number, number, number]))],
]);

/** The picture with this name; undefined when there is none. */
export function drawPicture(name: string): string | undefined {
  // For 'leaflet/12/3.svg' the kind is 'leaflet' and the painter gets '12' and '3'.
  const [kind = '', ...parts] = name.replace(/\.svg$/, '').split('/');
  return painters.get(kind)?.(...parts);
}

/** Pictures that are not drawn but stored, with their files and types. */
const files = new Map([
  ['grill.webm', { file: './grill.webm', type: 'video/webm' }],
  ['tableware.webm', { file: './tableware.webm', type: 'video/webm' }],
  ['eCatalogViewer.js', { file: '../leaflets/eCatalogViewer.js', type: 'text/javascript' }],
]);

function findPicture(name: string) {
  const stored = files.get(name);
  // The path is resolved from this module, not from the working directory, and the file is read
  // anew for each request.
  if (stored) return { type: stored.type, content: readFileSync(new URL(stored.file, import.meta.url)) };
  const content = drawPicture(name);
  return content && { type: 'image/svg+xml', content };
}

export async function sendPicture(name: string, response: ServerResponse): Promise<void> {
  // Waits without blocking, so other requests are answered meanwhile.
  if (name.startsWith('slow/')) await sleep(slowness);
  const picture = findPicture(name);
  response.writeHead(picture ? 200 : 404, {
    'Content-Type': picture ? picture.type : 'text/plain',
    // For a month, a phone may show the picture that it has stored, also without a connection.
    'Cache-Control': 'max-age=600, stale-while-revalidate=2592000',
    // The native shell's page comes from another address.
    'Access-Control-Allow-Origin': '*',
  });
  response.end(picture ? picture.content : 'no such picture');
}
