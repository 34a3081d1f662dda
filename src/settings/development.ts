import type { Environment } from './Environment.ts';

export const environment: Environment = {
  backEnd: 'http://10.0.2.2:5173',
  storeFile: new URL('./stores/Stores_Dev.json', import.meta.url).href,
  mapTiles: '/back-end/pictures/map/{z}/{x}/{y}.svg',
  // A small stand-in, which needs the pictures alone.
  leafletViewer: {
    script: '/back-end/pictures/eCatalogViewer.js',
    serverurl: '/back-end/pictures/',
    contenturl: '',
    emailurl: '',
  },
};
