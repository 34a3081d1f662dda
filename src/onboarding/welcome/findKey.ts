import { cipherKey } from '../../platform/cipherKey.ts';

// The phone takes longest to find it, so it begins before anything else is read. Whoever needs it hears of a failure.
cipherKey().catch(() => {});
