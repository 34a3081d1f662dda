import type { Connect, Plugin } from 'vite';
import '../backend/answers.ts';
import { backEnd } from '../backend/http.ts';

/** A request that nobody understands is its sender's trouble, and must not end the server. */
const add = ({ middlewares }: { middlewares: Connect.Server }) =>
  void middlewares.use((request, response, next) => void backEnd(request, response, next).catch(next));

/** The development back end on the app's own port, whether the app is built or served from its sources. */
export const backEndBesideTheApp: Plugin = {
  name: 'back-end',
  configureServer: add,
  configurePreviewServer: add,
};
