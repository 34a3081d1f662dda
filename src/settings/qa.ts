/*
 * Settings for QA. pinning.test.ts takes the host of `backEnd` from here, while the viewer's host
 * is not among those it checks.
 */
import type { Environment } from './Environment.ts';

export const environment: Environment = {
  backEnd: 'https://qa.zivrana.example',
  storeFile: new URL('./stores/Stores_QA.json', import.meta.url).href,
  mapTiles: 'https://tile.openstreetmap.org/{z}/{x}/{y}.png',
  leafletViewer: {
    script: 'https://gazetki.qa.zivmora.example/viewer/eCatalogViewer.js',
    serverurl: 'https://gazetki.qa.zivmora.example/images/',
    contenturl: 'https://gazetki.qa.zivmora.example/content/',
    emailurl: 'https://gazetki.qa.zivmora.example/mail',
  },
};
