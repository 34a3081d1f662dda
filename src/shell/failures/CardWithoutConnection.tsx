/*
 * Renders a button that leads to the offline card, for use among the actions of a failure message
 * such as that of `ConnectionRetry`.
 */
import { Icon } from '../../components/icons/Icon.tsx';
import { isSignedIn } from '../../runtime/calls/session.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { VirtualizationCardOffline } from '../../screens/card.ts';

const t = texts({ 'pl-PL': { card: 'Pokaż kartę' }, 'en-001': { card: 'Show my card' } });

/** Opens the card. Without a signed-in customer there is none. */
export function CardWithoutConnection() {
  // Null renders nothing, so a caller can place this component without asking about the session
  // itself.
  if (!isSignedIn()) return null;
  return (
    <button type="button" class="btn" onClick={() => to(VirtualizationCardOffline)}>
      <Icon name="card" />
      {t.card}
    </button>
  );
}
