import { ServerDataSync_Leaflet } from '../../src/sync/leaflets/LeafletSynchronization.ts';
import { answer } from '../answer.ts';
import { signedIn } from '../sessions.ts';
import { leafletProducts, leafletPromotions, searchCategories } from './leafletContent.ts';
import { leafletPages, leafletRow, leaflets } from './leaflets.ts';

const hour = 3600;

answer(ServerDataSync_Leaflet, ({ LanguageId }, session) => {
  signedIn(session);
  const current = leaflets();
  return {
    LeafletSync: {
      Leaflet: current.map((leaflet) => ({
        Leafleat: leafletRow(leaflet, LanguageId),
        Pictures: leafletPages(leaflet, LanguageId),
      })),
      SearchCategory: searchCategories(LanguageId),
      Spp: current.flatMap((leaflet) => leafletProducts(leaflet, LanguageId)),
      Action: current.flatMap((leaflet) => leafletPromotions(leaflet, LanguageId)),
    },
    SyncValidityLeaflet: hour,
  };
});
