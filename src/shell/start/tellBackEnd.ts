import { tolerate } from '../../runtime/work/run.ts';
import { sayFarewell } from '../leaving/farewell.ts';
import { renewRegistration } from '../push/pushRegistration.ts';

/** Tells the back end what it does not know of this phone yet: who has left it, and where push messages reach it. */
export async function tellBackEnd(): Promise<void> {
  await tolerate('sayFarewell', sayFarewell);
  await tolerate('renewRegistration', renewRegistration);
}
