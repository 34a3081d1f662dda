import type { Connect, Plugin } from 'vite';
import '../backend/answers.ts';
import { backEnd } from '../backend/http.ts';

const add = ({ middlewares }: { middlewares: Connect.Server }) => void middlewares.use(backEnd);

/** The development back end on the app's own port, whether the app is built or served from its sources. */
export const backEndBesideTheApp: Plugin = {
  name: 'back-end',
  configureServer: add,
  configurePreviewServer: add,
};
