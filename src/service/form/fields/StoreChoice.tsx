import { useSignal } from '@preact/signals';
import { ZivranaSearch } from '../../../components/forms/ZivranaSearch.tsx';
import { Popup } from '../../../components/messages/Popup.tsx';
import { useData } from '../../../runtime/calls/useData.ts';
import { texts } from '../../../runtime/values/texts.ts';
import { type StoreEntry, searchStores } from './storeEntries.ts';

const t = texts({
  'pl-PL': {
    title: 'Którego sklepu to dotyczy?',
    prompt: 'Miasto lub ulica',
    nothing: 'Nie znaleźliśmy takiego sklepu. Sprawdź pisownię albo wpisz samo miasto.',
  },
  'en-001': {
    title: 'Which store is it about?',
    prompt: 'Town or street',
    nothing: 'No stores found. Check the spelling, or enter just the town.',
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
  const found = useData(() => searchStores(SearchStoreText.value)).value;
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
      {/* Above the list, where the keyboard does not cover it. */}
      {found?.length === 0 && <p role="status">{t.nothing}</p>}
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
