import { clientVariables, ofPhone } from '../values/clientVariables.ts';
import { longInteger } from '../values/fields.ts';

/** Whom the back end knows behind this phone. It outlives a restart, for use without a connection. */
const session = clientVariables('Session', { UserId: ofPhone(longInteger()) });

/** The signed-in user's id, 0 for nobody. */
export const signedInUser = session.UserId;

export const isSignedIn = () => signedInUser.value !== 0;
