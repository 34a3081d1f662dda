import { NotificationBellIcon } from '../../components/bars/NotificationBellIcon.tsx';
import { Icon } from '../../components/icons/Icon.tsx';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { barTexts } from '../../shell/bars/barTexts.ts';
import { useStoreAndBell } from '../../shell/bars/useStoreAndBell.ts';
import emblem from '../../theme/pictures/Pollit3.svg';

const t = texts({
  'pl-PL': { store: 'Mój sklep' },
  'en-001': { store: 'My store' },
});

/** Icons that lead to the store, the home section and the notifications. */
export function MoreHeader({ goHome }: { goHome(): Onward }) {
  const { NotificationCounter, OnStoreBarClick, OnNotificationClick } = useStoreAndBell();
  return (
    <div class="more-header">
      <button type="button" class="btn-icon" onClick={() => OnStoreBarClick?.()}>
        <Icon name="storePin" label={t.store} />
      </button>
      <button type="button" class="btn-icon" onClick={() => goHome()}>
        <img src={emblem} alt={barTexts.home} />
      </button>
      <button type="button" class="btn-icon" onClick={() => OnNotificationClick?.()}>
        <NotificationBellIcon Number={NotificationCounter} />
      </button>
    </div>
  );
}
