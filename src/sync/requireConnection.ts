import { isOnline } from '../platform/network.ts';
import { CommunicationException } from '../runtime/work/exceptions.ts';

/** Fails at once without a connection, so that the shopper does not wait in vain. */
export function requireConnection(): void {
  if (!isOnline.peek()) throw new CommunicationException('no connection');
}
