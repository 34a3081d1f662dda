import { isOnline } from '../platform/network.ts';
import { CommunicationException } from '../runtime/work/exceptions.ts';

/** Whoever asks for news hears at once that there is no connection for it. */
export function requireConnection(): void {
  if (!isOnline.peek()) throw new CommunicationException('no connection');
}
