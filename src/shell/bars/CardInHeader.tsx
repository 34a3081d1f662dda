import { Icon } from '../../components/icons/Icon.tsx';
import { to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { VirtualizationCardOffline } from '../../screens/card.ts';

const t = texts({ 'pl-PL': { card: 'Pokaż kartę' }, 'en-001': { card: 'Show my card' } });

/** For pages without a menu: at the till the shopper shows the card, and goes on here afterwards. */
export const CardInHeader = () => (
  <button type="button" class="btn-icon" onClick={() => to(VirtualizationCardOffline)}>
    <Icon name="card" label={t.card} />
  </button>
);
