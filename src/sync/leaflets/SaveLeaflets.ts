import { type LeafleatStructRec, LocalLeaflet } from '../../phoneData/leaflets/LocalLeaflet.ts';
import { LocalLeafletGallery } from '../../phoneData/leaflets/LocalLeafletGallery.ts';
import { RemoveLocalLeaflet } from '../../phoneData/leaflets/leafletActions.ts';
import { noDateTime } from '../../runtime/values/dateTime.ts';
import { turns } from '../../runtime/work/turns.ts';

const inTurn = turns();

/** Replaces the stored leaflets by these. One that has not changed keeps its pages and their pictures. */
export const SaveLeaflets = (LeafleatList: readonly LeafleatStructRec[]): Promise<void> =>
  inTurn(() => bringLeafletsTo(LeafleatList));

async function bringLeafletsTo(LeafleatList: readonly LeafleatStructRec[]): Promise<void> {
  const stored = await LocalLeaflet.rows({ limit: -1 });
  const received = new Map(LeafleatList.map((leaflet) => [leaflet.Leafleat.VersionId, leaflet]));
  for (const { Id, VersionId, LastChange } of stored) {
    const leaflet = received.get(VersionId);
    if (leaflet && leaflet.Leafleat.LastChange <= LastChange) received.delete(VersionId);
    else await RemoveLocalLeaflet(Id);
  }
  for (const leaflet of received.values()) await addLeaflet(leaflet);
}

async function addLeaflet({ Leafleat, Pictures }: LeafleatStructRec): Promise<void> {
  const state = { Id: 0, IsReady: false, IsError: false, LastChange: noDateTime };
  const LocalLeafletId = await LocalLeaflet.create({ ...Leafleat, ...state });
  await LocalLeafletGallery.createOrUpdateAll(
    Pictures.map(({ Index, MainUrl, ThumbUrl }) => ({ LocalLeafletId, Index, MainUrl, ThumbUrl })),
  );
  // After the pages: a leaflet that was cut off before them counts as old, and is stored anew.
  await LocalLeaflet.change({ LastChange: Leafleat.LastChange }, LocalLeaflet.column.Id.is(LocalLeafletId));
}
