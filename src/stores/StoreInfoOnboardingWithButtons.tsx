/*
 * Shows the store proposed at sign-up, and lets the shopper confirm it or go on to choose another.
 * The signal `asked` holds the number whose store is loaded, and `findProposed` turns it into a
 * record, from the back end or else from the phone's list. On the first render the page view is
 * reported and the question for the position starts in the background, so neither holds up the
 * store. Both buttons log the same event before they call the host.
 */
import { useSignal } from '@preact/signals';
import { useEffect } from 'preact/hooks';
import { AddAnalyticsLog } from '../common/analytics/AddAnalyticsLog.ts';
import { logPageView } from '../common/analytics/logTap.ts';
import { Icon } from '../components/icons/Icon.tsx';
import { StepHeading } from '../components/messages/StepHeading.tsx';
import { StoreRec } from '../model/stores/StoreRec.ts';
import { LocalMapsStore2 } from '../phoneData/content/LocalMapsStore2.ts';
import { GetOperatingSystemJS } from '../platform/GetOperatingSystemJS.ts';
import { Mobile_OperatingSystem } from '../platform/Mobile_OperatingSystem.ts';
import { locationPermission } from '../platform/senses/locationPermission.ts';
import { isSignedIn } from '../runtime/calls/session.ts';
import { useData } from '../runtime/calls/useData.ts';
import { today } from '../runtime/values/dateTime.ts';
import { texts } from '../runtime/values/texts.ts';
import { background } from '../runtime/work/run.ts';
import { trace } from '../runtime/work/trace.ts';
import { findStore } from './data/findStore.ts';
import { readPosition } from './data/location/readPosition.ts';
import { GetStoreById } from './data/storeCalls.ts';
import { OpeningHours } from './details/OpeningHours.tsx';

const t = texts({
  'pl-PL': {
    title: 'Twój sklep',
    why: 'Pokażemy Ci okazje i gazetki z tego sklepu. Możesz go zmienić w każdej chwili.',
    none: 'Wybierz sklep, w którym najczęściej robisz zakupy. Pokażemy Ci jego okazje.',
    ok: 'Zatwierdź',
    change: 'Zmień sklep',
    choose: 'Wybierz sklep',
  },
  'en-001': {
    title: 'Your store',
    why: 'We’ll show you this store’s offers and leaflets. You can change it at any time.',
    none: 'Choose the store where you shop most. We’ll show you its offers.',
    ok: 'Confirm',
    change: 'Change store',
    choose: 'Choose a store',
  },
});

interface StoreInfoOnboardingWithButtonsProps {
  StoreId: number;
  /** There is no account yet. */
  IsNewUser: boolean;
  /** The shopper agrees to the store. */
  Close(): unknown;
  /**
   * Gets the number of the store on display, or 0 when there was none to propose.
   */
  Change(StoreId: number): unknown;
}

/** Asks the shopper for the position before the store chooser wants it, unless there is an answer already. */
async function askForPosition(): Promise<void> {
  // Outside Android `permission` stays undefined, so the comparison below fails and nothing is
  // asked. On Android only the state 'prompt' leads on; a permission that is granted or denied
  // already is left alone.
  const permission =
    GetOperatingSystemJS() === Mobile_OperatingSystem.Android ? await locationPermission() : undefined;
  if ((await permission?.state()) === 'prompt') await readPosition();
}

/** Without a connection, the phone's own list of stores knows it too. */
async function findProposed(StoreId: number, IsNewUser: boolean): Promise<StoreRec> {
  LocalMapsStore2.follow();
  try {
    const { List } = await GetStoreById({ StoreId, IsNewUser });
    // An empty list counts as an answer: it gives an empty record, and the phone's list is not
    // consulted.
    return List[0]?.Store ?? StoreRec();
  } catch (failure) {
    // Every failure of the call leads here, not only a lost connection. If the phone does not know
    // the store either, the first failure goes on to the caller.
    const store = await findStore(StoreId);
    if (!store) throw failure;
    // `Id` comes after the spread, so the number that was asked for replaces the one in the
    // phone's row. The screen decides by `Id` whether there is a store to show.
    return StoreRec({ ...store, Id: StoreId });
  }
}

/** Presents the store that the sign-up proposes. */
export function StoreInfoOnboardingWithButtons(props: StoreInfoOnboardingWithButtonsProps) {
  const { StoreId, IsNewUser, Close, Change } = props;
  const asked = useSignal(StoreId);
  // The number 0 makes no call and gives an empty record, which turns the screen into an
  // invitation to choose. `asked` is read before anything is awaited, so a new number loads again.
  const Store = useData(async () => (asked.value ? findProposed(asked.value, IsNewUser) : StoreRec())).value;

  useEffect(() => {
    logPageView(IsNewUser ? 'Onboarding6Step' : 'SetYourStore');
    background('askForPosition', askForPosition);
  }, []);
  // On the first run both numbers are equal and nothing happens. If the host later changes 0 to
  // 25, a signed-in shopper gets store 25 loaded; for anyone else the screen keeps what it shows
  // and only a trace is left.
  useEffect(() => {
    if (StoreId === asked.peek()) return;
    if (isSignedIn()) asked.value = StoreId;
    else trace('Zivmora', 'User not loged in');
  }, [StoreId]);

  // Gives back a handler, so the event is logged at the tap and not while rendering.
  const answer = (give: () => unknown) => () => {
    AddAnalyticsLog('store_select', { store_button: 'true' });
    return give();
  };
  // Only a value that has not arrived stops here. An empty record is an object and passes, with
  // `Id` 0.
  if (!Store) return <div class="skeleton" style={{ blockSize: '180px' }} />;
  return (
    <section class="stack">
      <StepHeading>{t.title}</StepHeading>
      {Store.Id !== 0 && <Address {...Store} />}
      <p>{Store.Id ? t.why : t.none}</p>
      {Store.Id !== 0 && (
        <button type="button" class="btn btn-primary" onClick={answer(Close)}>
          {t.ok}
        </button>
      )}
      <button
        type="button"
        class={Store.Id ? 'btn' : 'btn btn-primary'}
        onClick={answer(() => Change(Store.Id))}
      >
        {Store.Id ? t.change : t.choose}
      </button>
    </section>
  );
}

const Address = ({ Street, ZipCode, City, OpeningTime, ClosingTime }: StoreRec) => (
  <div class="card row">
    <Icon name="storePin" />
    <div class="grow">
      <b>{Street}</b>
      <p>
        {ZipCode} {City}
      </p>
      <OpeningHours Date={today()} OpenFrom={OpeningTime} OpenTo={ClosingTime} />
    </div>
  </div>
);
