import { isSignedIn } from '../../runtime/calls/session.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Icon } from '../../theme/icons/Icon.tsx';
import { toOfflineCard } from './toOfflineCard.ts';

const t = texts({ 'pl-PL': { card: 'Pokaż kartę' }, 'en-001': { card: 'Show my card' } });

/** For everybody who has a card. */
export function CardWithoutConnection() {
  if (!isSignedIn()) return null;
  return (
    <button type="button" class="btn" onClick={toOfflineCard}>
      <Icon name="card" />
      {t.card}
    </button>
  );
}
