/*
 * Answers the leaflet synchronization with everything the phone stores in one go: the current
 * leaflets with their pages, the search categories, and the offers of products and promotions from
 * all of these leaflets in two flat lists.
 */
import { Language } from '../../src/model/configuration/Language.ts';
import { ServerDataSync_Leaflet } from '../../src/sync/leaflets/LeafletSynchronization.ts';
import { answer } from '../answer.ts';
import { signedIn } from '../sessions.ts';
import { leafletProducts, leafletPromotions, searchCategories } from './leafletContent.ts';
import { leafletPages, leafletRow, leaflets } from './leaflets.ts';

/**
 * In seconds.
 */
const hour = 3600;

answer(ServerDataSync_Leaflet, ({ LanguageId }, session) => {
  signedIn(session);
  // Any language other than Polish becomes English, as inLanguage does with texts.
  const current = leaflets(LanguageId === Language.PL ? Language.PL : Language.EN);
  return {
    LeafletSync: {
      Leaflet: current.map((leaflet) => ({
        Leafleat: leafletRow(leaflet),
        Pictures: leafletPages(leaflet),
      })),
      SearchCategory: searchCategories(LanguageId),
      Spp: current.flatMap(leafletProducts),
      Action: current.flatMap(leafletPromotions),
    },
    SyncValidityLeaflet: hour,
  };
});
