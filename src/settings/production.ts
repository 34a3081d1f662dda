/*
 * Settings for production. pinning.test.ts takes the hosts of `backEnd` and of the viewer's script
 * from here, so a new host needs its pins too.
 */
import type { Environment } from './Environment.ts';

export const environment: Environment = {
  backEnd: 'https://app.zivrana.example',
  storeFile: new URL('./stores/Stores_Prod.json', import.meta.url).href,
  mapTiles: 'https://tile.openstreetmap.org/{z}/{x}/{y}.png',
  leafletViewer: {
    script: 'https://gazetki.zivmora.example/viewer/eCatalogViewer.js',
    serverurl: 'https://gazetki.zivmora.example/images/',
    contenturl: 'https://gazetki.zivmora.example/content/',
    emailurl: 'https://gazetki.zivmora.example/mail',
  },
};
