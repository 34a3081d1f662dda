/*
 * Draws the header bar with the customer's store and hands a tap on it to `BlockClicked`. The
 * customer's row supplies the name and, once a store is set, one line below it: renovation,
 * closed, or today's hours. A skeleton holds the name's place while the row or the store is still
 * to come.
 */
import type { ComponentChildren } from 'preact';
import { Icon } from '../components/icons/Icon.tsx';
import { GetLocalCustomer, LocalCustomerRec } from '../phoneData/customer/LocalCustomer.ts';
import { useData } from '../runtime/calls/useData.ts';
import { texts } from '../runtime/values/texts.ts';
import type { Onward } from '../runtime/work/Way.ts';
import { isStoreToCome } from '../sync/isStoreToCome.ts';
import { OpeningHours } from './details/OpeningHours.tsx';
import { useOwnHours } from './details/useOwnHours.ts';
import { storeName } from './storeName.ts';
import '../components/bars/header.css';
import './myStoreInfo.css';

const t = texts({
  'pl-PL': {
    own: 'Mój sklep',
    choose: 'Wybierz sklep',
    refurbishment: 'W remoncie',
    outOfService: 'Nieczynny',
  },
  'en-001': {
    own: 'My store',
    choose: 'Choose a store',
    refurbishment: 'Closed for renovation',
    outOfService: 'Not open at the moment',
  },
});

interface MyStoreInfoProps {
  /** The customer's settings are on their way, and the store with them. */
  IsSynchronization?: boolean;
  BlockClicked(): Onward;
  /** Further content of the bar. */
  Placeholder1?: ComponentChildren;
}

/** The customer's store, and whether it is open. */
export function MyStoreInfo({ IsSynchronization, BlockClicked, Placeholder1 }: MyStoreInfoProps) {
  // A phone without a customer's row gives an empty record, so an undefined `store` means that no
  // value has arrived, not that there is no customer.
  const store = useData(async () => (await GetLocalCustomer()) ?? LocalCustomerRec()).value;
  // A store that is already known stays visible during synchronization; the skeleton comes only
  // while `StoreId` is still 0.
  const isComing = !store || (IsSynchronization && !store.StoreId);
  return (
    <div class="zivrana-header">
      <button type="button" class="store-bar" onClick={() => BlockClicked()}>
        <Icon name="storePin" />
        <span class="store-bar-text my-store-info">
          {isComing ? (
            <span class="skeleton" role="img" aria-label={t.own} />
          ) : (
            <b class="store-bar-name">{store.StoreId ? nameOf(store) : isStoreToCome() ? t.own : t.choose}</b>
          )}
          {store?.StoreId ? <State {...store} /> : null}
        </span>
        <Icon name="chevronRight" class="store-bar-arrow" />
      </button>
      {Placeholder1}
    </div>
  );
}

/**
 * City and street serve only when `StoreName` is empty.
 */
const nameOf = ({ StoreName, StoreCity: City, StoreStreet: Street }: LocalCustomerRec) =>
  StoreName || storeName({ City, Street });

/**
 * Renovation goes before closure: a store with both flags shows the renovation text. Hours appear
 * only when neither is set.
 */
function State(store: LocalCustomerRec) {
  if (store.StoreIsInRefurbishment) return <small>{t.refurbishment}</small>;
  if (store.StoreIsClosed) return <small>{t.outOfService}</small>;
  return <HoursToday {...store} />;
}

/**
 * A component of its own because of the hook: called in `State` after the early returns,
 * `useOwnHours` would run in some renders and not in others.
 */
function HoursToday(store: LocalCustomerRec) {
  const { today, before } = useOwnHours(store);
  return (
    <OpeningHours Date={today.Date} OpenFrom={today.OpeningTime} OpenTo={today.ClosingTime} Before={before} />
  );
}
