import { useSignal } from '@preact/signals';
import { ZivranaSearch } from '../../../components/forms/ZivranaSearch.tsx';
import { useData } from '../../../runtime/calls/useData.ts';
import { texts } from '../../../runtime/values/texts.ts';
import { Popup } from '../../../theme/messages/Popup.tsx';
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
    nothing: 'We found no such store. Check the spelling, or enter only the town.',
  },
});

interface StoreChoiceProps {
  /** What is offered before anybody searches. */
  stores: readonly StoreEntry[];
  chosen: StoreEntry | undefined;
  onChoose(store: StoreEntry): unknown;
  onClose(): unknown;
}

/** The customer's own store and those around; every other one is found by its address. */
export function StoreChoice({ stores, chosen, onChoose, onClose }: StoreChoiceProps) {
  const SearchStoreText = useSignal('');
  const found = useData(async () =>
    SearchStoreText.value ? searchStores(SearchStoreText.value) : undefined,
  );
  // One that was found by its address may lie far from those around.
  const isFar = chosen && !stores.some(({ Value }) => Value === chosen.Value);
  const offered = (SearchStoreText.value && found.value) || (isFar ? [chosen, ...stores] : stores);
  const isMissing = SearchStoreText.value !== '' && found.value?.length === 0;
  return (
    <Popup title={t.title} onClose={onClose}>
      <ZivranaSearch
        SearchPrompt={t.prompt}
        SearchCount={1}
        SearchEvent={(SearchString) => {
          SearchStoreText.value = SearchString;
        }}
      />
      {/* It stands above the list's empty place, where the keyboard leaves it in view. */}
      {isMissing && <p role="status">{t.nothing}</p>}
      <ul class="list store-choice">
        {offered.map((store) => (
          <li key={`${store.Value} ${store.Text}`}>
            <button
              type="button"
              aria-current={store.Value === chosen?.Value ? 'true' : undefined}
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
