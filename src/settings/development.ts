import type { Environment } from './Environment.ts';

/** The machine on which the phone is simulated, as an iPhone knows it, and an Android phone. */
const machine = navigator.userAgent.includes('Mac OS X') ? 'localhost' : '10.0.2.2';

export const environment: Environment = {
  backEnd: `http://${machine}:5173`,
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
