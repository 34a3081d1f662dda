import { openStore } from '../src/phoneData/openStore.ts';
import { watchOutsideLinks } from '../src/platform/app/openExternal.ts';
import { askBackEnd } from '../src/platform/askBackEnd.ts';
import { watchNetwork } from '../src/platform/network.ts';
import { openSqlDatabase } from '../src/platform/sqlDatabase/openSqlDatabase.ts';
import { connectBackEnd } from '../src/runtime/calls/serverCall.ts';
import { watchTaps } from '../src/runtime/taps/watchTaps.ts';
import { watchForFailures } from '../src/runtime/work/failures.ts';

/**
 * Starts what actions and blocks stand on, as the app does for itself. It comes before the first thing that is drawn.
 * `backEnd` is the address of the back end; without one it is where the page comes from.
 */
export function startModule(backEnd = ''): void {
  watchForFailures();
  watchTaps();
  watchNetwork();
  watchOutsideLinks();
  openStore(openSqlDatabase(), () => {});
  connectBackEnd(askBackEnd(backEnd));
}
