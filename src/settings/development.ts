import { isNativeShell } from '../platform/facility.ts';
import { throughShell } from '../platform/throughShell.ts';
import type { Environment } from './Environment.ts';

/** The machine on which the phone is simulated, as an iPhone knows it, and an Android phone. */
const machine = navigator.userAgent.includes('Mac OS X') ? 'localhost' : '10.0.2.2';
const backEnd = `http://${machine}:5173`;

const path = '/back-end/pictures/';
const pictures = isNativeShell ? throughShell(backEnd + path) : path;

export const environment: Environment = {
  backEnd,
  storeFile: new URL('./stores/Stores_Dev.json', import.meta.url).href,
  mapTiles: `${pictures}map/{z}/{x}/{y}.svg`,
  // A small stand-in, which needs the pictures alone.
  leafletViewer: {
    script: `${pictures}eCatalogViewer.js`,
    serverurl: pictures,
    contenturl: '',
    emailurl: '',
  },
};
