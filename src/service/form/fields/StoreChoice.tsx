import { useSignal } from '@preact/signals';
import { ZivranaSearch } from '../../../components/forms/ZivranaSearch.tsx';
import { Popup } from '../../../components/messages/Popup.tsx';
import { SpokenFinds } from '../../../components/messages/SpokenFinds.tsx';
import { useData } from '../../../runtime/calls/useData.ts';
import { texts } from '../../../runtime/values/texts.ts';
import { NoStoreFound } from '../../../stores/list/NoStoreFound.tsx';
import { type StoreEntry, searchStores } from './storeEntries.ts';

const t = texts({
  'pl-PL': {
    title: 'Którego sklepu to dotyczy?',
    prompt: 'Miasto lub ulica',
    stores: 'Sklepy',
  },
  'en-001': {
    title: 'Which store is it about?',
    prompt: 'Town or street',
    stores: 'Stores',
  },
});

interface StoreChoiceProps {
  /** Offered until the customer searches. */
  stores: readonly StoreEntry[];
  chosen: StoreEntry | undefined;
  onChoose(store: StoreEntry): unknown;
  onClose(): unknown;
}

/** Offers the customer's own store and those near by, and finds all others by their address. */
export function StoreChoice({ stores, chosen, onChoose, onClose }: StoreChoiceProps) {
  const SearchStoreText = useSignal('');
  const search = useData(async () => {
    const text = SearchStoreText.value;
    // Together, because those on show belong to the former text until the next ones are found.
    return { text, found: await searchStores(text) };
  }).value;
  const { text = '', found } = search ?? {};
  const isChosen = (store: StoreEntry) => store.Value === chosen?.Value;
  // A store that was chosen from a search stays in the list when it opens again.
  const atFirst = chosen?.Value && !stores.some(isChosen) ? [chosen, ...stores] : stores;
  return (
    <Popup title={t.title} onClose={onClose}>
      <ZivranaSearch
        SearchPrompt={t.prompt}
        SearchEvent={(SearchString) => {
          SearchStoreText.value = SearchString;
        }}
      />
      <SpokenFinds what={t.stores} text={text} count={found?.length} />
      {found?.length === 0 && <NoStoreFound text={text} />}
      <ul class="list store-choice">
        {(found ?? atFirst).map((store) => (
          <li key={`${store.Value} ${store.Text}`}>
            <button
              type="button"
              aria-current={isChosen(store) ? 'true' : undefined}
              onClick={() => {
                onChoose(store);
                onClose();
              }}
            >
              {store.Text}
            </button>
          </li>
        ))}
      </ul>
    </Popup>
  );
}
