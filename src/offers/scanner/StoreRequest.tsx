import { BlankSlate } from '../../components/messages/BlankSlate.tsx';
import { to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { StoreMap } from '../../screens/stores.ts';

const t = texts({
  'pl-PL': {
    text: 'Ceny różnią się między sklepami. Wybierz swój, a pokażemy cenę.',
    choose: 'Wybierz sklep',
  },
  'en-001': {
    text: 'Prices vary between stores. Choose yours, and you’ll see the price.',
    choose: 'Choose a store',
  },
});

/** Shown in place of a price that belongs to no store. Whoever comes back with a store finds the product priced. */
export const StoreRequest = ({ title }: { title: string }) => (
  <BlankSlate
    icon="storePin"
    title={title}
    actions={
      <button type="button" class="btn btn-primary" onClick={() => to(StoreMap, { InitialStoreId: 0 })}>
        {t.choose}
      </button>
    }
  >
    <p>{t.text}</p>
  </BlankSlate>
);
