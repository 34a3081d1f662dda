import { tolerate } from '../../runtime/work/run.ts';
import { sayFarewell } from '../leaving/farewell.ts';
import { renewRegistration } from '../push/pushRegistration.ts';

/** What the back end has still to hear of this phone: who has left it, and where push messages reach it. */
export async function tellBackEnd(): Promise<void> {
  await tolerate('sayFarewell', sayFarewell);
  await tolerate('renewRegistration', renewRegistration);
}
