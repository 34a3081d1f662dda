import type { Language } from '../../src/model/Language.ts';
import { LocalLeafletRec } from '../../src/store/leaflets/LocalLeaflet.ts';
import { LocalLeafletGalleryRec } from '../../src/store/leaflets/LocalLeafletGallery.ts';
import { dateOf, daysOfWeek, type Period, thisWeek } from '../calendar.ts';
import { type Both, inLanguage } from '../inLanguage.ts';
import { pictureOf } from '../pictures/pictureOf.ts';

export interface Leaflet {
  versionId: number;
  period: Period;
  name: Both;
  colour: string;
}

const weekly = 1;
const monthly = 2;
const weeksOfCatalogue = 4;

/** A leaflet keeps its number from the week before it holds to its end. */
function leafletOf(kind: number, start: number): Leaflet {
  const versionId = start * 10 + kind;
  if (kind === weekly)
    return {
      versionId,
      period: daysOfWeek(start),
      name: ['Gazetka tygodnia', 'Leaflet of the week'],
      colour: '#e30613',
    };
  const period = { start: start * 7, end: (start + weeksOfCatalogue) * 7 - 1 };
  return { versionId, period, name: ['Katalog miesiąca', 'Catalogue of the month'], colour: '#0e7334' };
}

/** This week's leaflet, the one of the next week, and the catalogue of the month. */
export function leaflets(): Leaflet[] {
  const week = thisWeek();
  return [
    leafletOf(weekly, week),
    leafletOf(weekly, week + 1),
    leafletOf(monthly, week - (week % weeksOfCatalogue)),
  ];
}

export const leafletWithVersion = (versionId: number) =>
  leafletOf(versionId % 10 === monthly ? monthly : weekly, Math.floor(versionId / 10));

export const pageCount = 24;

export const leafletPages = ({ versionId }: Leaflet, language: Language): LocalLeafletGalleryRec[] =>
  Array.from({ length: pageCount }, (_, at) =>
    LocalLeafletGalleryRec({
      Index: at + 1,
      MainUrl: pictureOf.leafletPage(versionId, at + 1, language),
      ThumbUrl: pictureOf.leafletThumbnail(versionId, at + 1, language),
    }),
  );

export function leafletRow({ versionId, period, name }: Leaflet, language: Language): LocalLeafletRec {
  const start = `${dateOf(period.start)}T00:00:00`;
  const end = `${dateOf(period.end)}T23:59:59`;
  const published = `${dateOf(period.start - 7)}T06:00:00`;
  return LocalLeafletRec({
    LeafletId: Math.floor(versionId / 10),
    VersionId: versionId,
    Status: 'Published',
    LeaftetName: inLanguage(language, name),
    VersionName: `${versionId}`,
    TypeOfLeafletId: versionId % 10,
    TypeCode: versionId % 10 === weekly ? 'WEEK' : 'MONTH',
    PublicationStartDate: published,
    PublicationEndDate: end,
    LeafletStartDate: start,
    LeafletEndDate: end,
    LastChange: published,
    CreatedOn: published,
    FirstPageUrl: pictureOf.leafletPage(versionId, 1, language),
    AdobeDocumentAsset: `Zivmora/leaflet-${versionId}`,
    AdobeDocumentConfig: 'Zivmora/eCatalog',
    LeafletWeekName: `${Math.floor(versionId / 10)}`,
    LeafletWeekId: `${Math.floor(versionId / 10)}`,
  });
}
