import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import './header.css';
import { Icon } from '../icons/Icon.tsx';
import { NotificationBellIcon } from './NotificationBellIcon.tsx';

const t = texts({
  'pl-PL': { myStore: 'Mój sklep', chooseStore: 'Wybierz sklep' },
  'en-001': { myStore: 'My store', chooseStore: 'Choose a store' },
});

export interface ZivranaHeaderProps {
  NotificationCounter?: number;
  /**
   * The name of the customer's store: empty when none is chosen, null when the phone does not know it yet, left out
   * while it is read.
   */
  StoreName?: string | null;
  OnStoreBarClick?(): Onward;
  OnNotificationClick?(): Onward;
}

/** The store bar and the notification bell. */
export function ZivranaHeader(props: ZivranaHeaderProps) {
  const { NotificationCounter, StoreName, OnStoreBarClick, OnNotificationClick } = props;
  const substitute = StoreName === null ? t.myStore : StoreName === '' && t.chooseStore;
  return (
    <div class="zivrana-header">
      <button type="button" class="store-bar" onClick={() => OnStoreBarClick?.()}>
        <Icon name="storePin" />
        <span class="store-bar-text">
          {!substitute && <small>{t.myStore}</small>}
          <span class="store-bar-name">{substitute || StoreName}</span>
        </span>
        <Icon name="chevronRight" class="store-bar-arrow" />
      </button>
      <button type="button" class="btn-icon" onClick={() => OnNotificationClick?.()}>
        <NotificationBellIcon Number={NotificationCounter} />
      </button>
    </div>
  );
}
