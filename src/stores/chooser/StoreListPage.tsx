import type { ComponentChildren } from 'preact';
import { useEffect } from 'preact/hooks';
import { Icon } from '../../components/icons/Icon.tsx';
import { HeaderRow } from '../../components/layouts/HeaderRow.tsx';
import { useModal } from '../../components/messages/useModal.ts';
import { useBackKey } from '../../runtime/navigation/backKey.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import './storeListPage.css';

const t = texts({
  'pl-PL': { title: 'Znajdź sklep', map: 'Mapa' },
  'en-001': { title: 'Find a store', map: 'Map' },
});

interface StoreListPageProps {
  /** The shopper goes back. */
  goBack(): Onward;
  /** The shopper wants the map that lies below. */
  showMap(): unknown;
  children: ComponentChildren;
}

/** The page with the list of stores. It lies over the map, as long as it is drawn. */
export function StoreListPage({ goBack, showMap, children }: StoreListPageProps) {
  const dialog = useModal();
  // The title is read out first.
  useEffect(() => dialog.current?.querySelector('h1')?.focus(), []);
  useBackKey(goBack);
  return (
    <dialog
      class="popup-dialog spinner-popup"
      ref={dialog}
      aria-label={t.title}
      onCancel={(event) => {
        event.preventDefault();
        return goBack();
      }}
    >
      <HeaderRow
        title={t.title}
        EventHeaderLeft={goBack}
        headerRight={
          <button type="button" class="btn-icon" onClick={() => showMap()}>
            <Icon name="map" label={t.map} />
          </button>
        }
      />
      <div class="popup-content">{children}</div>
    </dialog>
  );
}
