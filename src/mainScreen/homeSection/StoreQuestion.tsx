/*
 * Asks the customer to confirm their store. `HomeQuestions` calls `isStoreToConfirm` first and
 * draws the question only if it holds, so the component itself checks nothing.
 */
import { SetShowConfirmationStore, ShowConfirmationStore } from '../../onboarding/ShowConfirmationStore.ts';
import type { LocalCustomerRec } from '../../phoneData/customer/LocalCustomer.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { StoreMap } from '../../screens/stores.ts';
import { HomeQuestion } from './HomeQuestion.tsx';

const t = texts({
  'pl-PL': { title: 'Czy to nadal Twój sklep?', confirm: 'Tak, to ten', change: 'Zmień' },
  'en-001': { title: 'Is this still your store?', confirm: 'Yes, it is', change: 'Change' },
});

/**
 * The stored flag alone is not enough: a row with the store number 0 or without a name gives
 * nothing to ask about.
 */
export const isStoreToConfirm = ({ StoreId, StoreName }: LocalCustomerRec) =>
  ShowConfirmationStore() && StoreId !== 0 && StoreName !== '';

const confirm = () => SetShowConfirmationStore(false);

/** Asks after a sign-in whether the customer's store is still the right one, until they confirm it or choose another. */
export function StoreQuestion({ StoreId, StoreName }: LocalCustomerRec) {
  // Opening the map leaves the flag as it is, so a customer who only looks has not confirmed
  // anything.
  const chooseAnother = () => to(StoreMap, { InitialStoreId: StoreId });
  const actions = (
    <>
      <button type="button" class="btn" onClick={confirm}>
        {t.confirm}
      </button>
      <button type="button" class="btn" onClick={chooseAnother}>
        {t.change}
      </button>
    </>
  );
  return (
    <HomeQuestion title={t.title} actions={actions}>
      <p>{StoreName}</p>
    </HomeQuestion>
  );
}
