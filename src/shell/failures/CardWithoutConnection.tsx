import { texts } from '../../runtime/values/texts.ts';
import { Icon } from '../../theme/icons/Icon.tsx';
import { showOfflineCard } from './showOfflineCard.ts';

const t = texts({ 'pl-PL': { card: 'Pokaż kartę' }, 'en-001': { card: 'Show the card' } });

export function CardWithoutConnection() {
  return (
    <button type="button" class="btn" onClick={showOfflineCard}>
      <Icon name="card" />
      {t.card}
    </button>
  );
}
