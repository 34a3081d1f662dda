/*
 * Works out the leaflets from the calendar instead of storing them. A leaflet is fully described
 * by its kind, first week and language, and these three are packed into its version id. That lets
 * leafletWithVersion rebuild a leaflet from the number alone when its pages are asked for later.
 * The rows for the phone are then derived from the rebuilt or current leaflet.
 */
import { Language } from '../../src/model/configuration/Language.ts';
import { LocalLeafletRec } from '../../src/phoneData/leaflets/LocalLeaflet.ts';
import { LocalLeafletGalleryRec } from '../../src/phoneData/leaflets/LocalLeafletGallery.ts';
import { dateOf, nameOfWeek, type Period, thisWeek } from '../calendar.ts';
import { type Both, inLanguage } from '../inLanguage.ts';
import { pictureOf } from '../pictures/pictureOf.ts';

export interface Leaflet {
  versionId: number;
  language: Language;
  /** The first week in which it holds. */
  week: number;
  kind: LeafletKind;
  period: Period;
  name: Both;
  colour: string;
}

const kinds = {
  week: { id: 1, weeks: 1, name: ['Gazetka tygodnia', 'Leaflet of the week'], colour: '#e30613' },
  month: { id: 2, weeks: 4, name: ['Katalog miesiąca', 'Catalogue of the month'], colour: '#0e7334' },
  /** Comes without pages: the outside viewer has them. */
  magazine: { id: 3, weeks: 4, name: ['Magazyn o gotowaniu', 'Cooking magazine'], colour: '#6f2c91' },
} satisfies Record<string, { id: number; weeks: number; name: Both; colour: string }>;
type LeafletKind = keyof typeof kinds;

/** Each language has its own version, since the pictures contain words. */
function leafletOf(kind: LeafletKind, week: number, language: Language): Leaflet {
  const { id, weeks, name, colour } = kinds[kind];
  // Day numbers, both ends included: a catalogue from week 2900 runs from day 20300 to day 20327,
  // which is 28 days.
  const period = { start: week * 7, end: (week + weeks) * 7 - 1 };
  // The last digit is the language, the one before it the kind, and the rest the week: week 2900
  // and kind 2 give 29002 followed by the language. Kind ids and languages must therefore stay
  // single digits.
  return { versionId: (week * 10 + id) * 10 + language, language, week, kind, period, name, colour };
}

const weeksKept = 10;

/** This week's leaflet, the one of the next week, and the catalogue and the magazine of the month. */
export function leaflets(language: Language): Leaflet[] {
  const week = thisWeek();
  // Goes back to a week that divides by four, so the monthly ones stay the same for four weeks:
  // weeks 2900 to 2903 all give 2900.
  const month = week - (week % kinds.month.weeks);
  return [
    leafletOf('week', week, language),
    leafletOf('week', week + 1, language),
    leafletOf('month', month, language),
    leafletOf('magazine', month, language),
  ];
}

/** Leaflets of the last and the next weeks, since a phone may still ask for the pages of a former one. */
export function leafletWithVersion(versionId: number): Leaflet | undefined {
  const week = Math.floor(versionId / 100);
  // Written as a negation so that NaN, from a version that is no number, is turned away too.
  if (!(Math.abs(week - thisWeek()) <= weeksKept)) return undefined;
  const id = Math.floor(versionId / 10) % 10;
  // A digit that no kind has falls back to the weekly leaflet.
  const kind = (Object.keys(kinds) as LeafletKind[]).find((one) => kinds[one].id === id) ?? 'week';
  const language = versionId % 10 === Language.PL ? Language.PL : Language.EN;
  return leafletOf(kind, week, language);
}

/**
 * The first and the last page plus the 22 that pagesOf gives to the categories. Changing the pages
 * of a category means changing this too.
 */
export const pageCount = 24;

/**
 * Pages are numbered from 1. The magazine gets an empty list.
 */
export const leafletPages = ({ versionId, kind }: Leaflet): LocalLeafletGalleryRec[] =>
  Array.from({ length: kind === 'magazine' ? 0 : pageCount }, (_, at) =>
    LocalLeafletGalleryRec({
      Index: at + 1,
      MainUrl: pictureOf.leafletPage(versionId, at + 1),
      ThumbUrl: pictureOf.leafletThumbnail(versionId, at + 1),
    }),
  );

export function leafletRow(leaflet: Leaflet): LocalLeafletRec {
  const { versionId, language, week, kind, period, name } = leaflet;
  const start = `${dateOf(period.start)}T00:00:00`;
  const end = `${dateOf(period.end)}T23:59:59`;
  // A week before it begins to hold, so next week's leaflet counts as published from the first day
  // of this week.
  const published = `${dateOf(period.start - 7)}T06:00:00`;
  return LocalLeafletRec({
    LeafletId: Math.floor(versionId / 10),
    VersionId: versionId,
    Status: 'Published',
    LeaftetName: inLanguage(language, name),
    VersionName: `${versionId}`,
    TypeOfLeafletId: kinds[kind].id,
    TypeCode: kind.toUpperCase(),
    PublicationStartDate: published,
    PublicationEndDate: end,
    LeafletStartDate: start,
    LeafletEndDate: end,
    LastChange: published,
    CreatedOn: published,
    FirstPageUrl: pictureOf.leafletPage(versionId, 1),
    AdobeDocumentAsset: `Zivmora/leaflet-${versionId}`,
    AdobeDocumentConfig: 'Zivmora/eCatalog',
    LeafletWeekName: nameOfWeek(week),
    LeafletWeekId: `${week}`,
  });
}
