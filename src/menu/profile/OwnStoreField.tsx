import { Icon } from '../../components/icons/Icon.tsx';
import { GetLocalCustomer, LocalCustomerRec } from '../../phoneData/customer/LocalCustomer.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { StoreMap } from '../../screens/stores.ts';
import { storeName } from '../../stores/storeName.ts';
import { isStoreToCome } from '../../sync/isStoreToCome.ts';

const t = texts({
  'pl-PL': { store: 'Mój sklep', choose: 'Wybierz sklep' },
  'en-001': { store: 'My store', choose: 'Choose a store' },
});

/** Shows the chosen store like the fields beside it, and leads to where it is changed. */
export function OwnStoreField() {
  const customer = useData(async () => (await GetLocalCustomer()) ?? LocalCustomerRec()).value;
  const { StoreId = 0, StoreCity: City = '', StoreStreet: Street = '' } = customer ?? {};
  const store = StoreId ? storeName({ City, Street }) : t.choose;
  const chooseStore = () => to(StoreMap, { InitialStoreId: StoreId });
  return (
    <button type="button" class="animated-label" onClick={chooseStore}>
      <span class="animated-label-text">{t.store}</span>
      <span>{customer && !isStoreToCome(StoreId) ? store : <>&nbsp;</>}</span>
      <Icon name="chevronRight" />
    </button>
  );
}
