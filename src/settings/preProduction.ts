/*
 * Settings for pre-production, with a back end, a store file and a leaflet viewer of its own; the
 * map is the same as in production.
 */
import type { Environment } from './Environment.ts';

export const environment: Environment = {
  backEnd: 'https://preprod.zivrana.example',
  storeFile: new URL('./stores/Stores_PreProd.json', import.meta.url).href,
  mapTiles: 'https://tile.openstreetmap.org/{z}/{x}/{y}.png',
  leafletViewer: {
    script: 'https://gazetki.preprod.zivmora.example/viewer/eCatalogViewer.js',
    serverurl: 'https://gazetki.preprod.zivmora.example/images/',
    contenturl: 'https://gazetki.preprod.zivmora.example/content/',
    emailurl: 'https://gazetki.preprod.zivmora.example/mail',
  },
};
