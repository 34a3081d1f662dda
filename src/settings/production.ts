import type { Environment } from './Environment.ts';

export const environment: Environment = {
  backEnd: 'https://app.zivrana.example',
  storeFile: new URL('./stores/Stores_Prod.json', import.meta.url).href,
  mapTiles: 'https://tile.openstreetmap.org/{z}/{x}/{y}.png',
};
