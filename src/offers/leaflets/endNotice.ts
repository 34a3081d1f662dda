import type { LocalLeafletRec } from '../../phoneData/leaflets/LocalLeaflet.ts';
import { texts } from '../../runtime/values/texts.ts';
import { isLeafletOver } from '../details/period.ts';

const t = texts({
  'pl-PL': { over: 'Ta gazetka już się skończyła' },
  'en-001': { over: 'This leaflet has ended' },
});

/** A leaflet may end while it is being read. Its prices no longer hold then. */
export const endNotice = (leaflet: LocalLeafletRec | undefined): string =>
  leaflet && isLeafletOver(leaflet) ? t.over : '';
