/*
 * Puts the store chooser on a screen of its own and connects it to the rest of the app. A choice
 * starts a synchronization of the customer's data, the card event opens the card screen, and the
 * way back depends on where the visit began. The inputs stay as they were passed in: they set the
 * chooser's first page and are read again in `Back`.
 */
import { useEffect } from 'preact/hooks';
import { logPageView } from '../common/analytics/logTap.ts';
import { SaveEvent } from '../common/analytics/SaveEvent.ts';
import { MainSyncUnit } from '../model/configuration/MainSyncUnit.ts';
import { CustomerEventsType } from '../model/events/CustomerEventsType.ts';
import { HomeSection } from '../model/HomeSection.ts';
import { FirstPageStoreWidget } from '../model/stores/FirstPageStoreWidget.ts';
import { GetOperatingSystemJS } from '../platform/GetOperatingSystemJS.ts';
import { Mobile_OperatingSystem } from '../platform/Mobile_OperatingSystem.ts';
import { navigate, previousScreen } from '../runtime/navigation/navigation.ts';
import { texts } from '../runtime/values/texts.ts';
import { CommunicationException } from '../runtime/work/exceptions.ts';
import { VirtualizationCardOffline } from '../screens/card.ts';
import { UserInfo } from '../screens/menu.ts';
import { openSection } from '../shell/openSections.ts';
import { TriggerOfflineDataSync } from '../sync/queue/syncQueue.ts';
import { LayoutBlank } from '../theme/layouts/LayoutBlank.tsx';
import { Dev_SelectStore } from './chooser/Dev_SelectStore.tsx';
import { GetInitialStore } from './data/storeCalls.ts';

const t = texts({ 'pl-PL': { title: 'Sklepy' }, 'en-001': { title: 'Stores' } });

interface StoreMapInputs {
  InitialStoreId: number;
  IsFromMenu: boolean;
  IsFromUserInfo: boolean;
}

/**
 * Taps that concern no store report the index 0.
 */
const logTap = (Message: string, ItemIndex = 0) =>
  SaveEvent({ CustomerEventTypeId: CustomerEventsType.userclicked, Message, ItemIndex });

function SelectedStore(_: unknown, StoreId: number): void {
  logTap('Selected store', StoreId);
  TriggerOfflineDataSync(MainSyncUnit.CustomerData);
}

/** The name that the customer's data shows. Nobody has to stay here because it cannot be had. */
async function nameOf(StoreId: number): Promise<string> {
  try {
    const { City, Street } = await GetInitialStore({ StoreId });
    return `${City}, ${Street}`;
  } catch (failure) {
    if (failure instanceof CommunicationException) throw failure;
    return '';
  }
}

/**
 * `IsFromMenu` is tested first, so it wins if both flags are set. Without either, the previous
 * screen comes back. For `UserInfo` the name is fetched before leaving, since that screen takes it
 * as an input.
 */
async function Back({ InitialStoreId, IsFromMenu, IsFromUserInfo }: StoreMapInputs): Promise<void> {
  logTap('Back');
  if (IsFromMenu) {
    logPageView('More');
    await openSection(HomeSection.More);
  } else if (IsFromUserInfo) await navigate(UserInfo, { StoreName: await nameOf(InitialStoreId) });
  else {
    logPageView('Home');
    await previousScreen();
  }
}

/** Where a customer looks at the stores, and chooses another one. */
export function StoreMap(inputs: StoreMapInputs) {
  // The empty dependency list reports the view once for each mount, however often the screen
  // renders.
  useEffect(() => {
    if (inputs.IsFromMenu) logPageView('Store_Selection');
  }, []);
  // The chooser gets `IsFromMenu` on every visit, whatever the inputs say: without it, it would
  // report 'Onboarding7Step', the page view of the sign-up. With `InitialStoreId` 25 it opens on
  // the map with that store's details; with 0 it opens on the list.
  return (
    <LayoutBlank>
      <h1 class="visually-hidden" tabIndex={-1}>
        {t.title}
      </h1>
      <Dev_SelectStore
        InitialStoreId={inputs.InitialStoreId}
        // Who has no store yet sees more in a list than on a map of the streets around.
        FirstPage={inputs.InitialStoreId ? FirstPageStoreWidget.Map : FirstPageStoreWidget.List}
        IsiOS={GetOperatingSystemJS() === Mobile_OperatingSystem.iOS}
        IsFromMenu
        SelectedStore={SelectedStore}
        Back={() => Back(inputs)}
        KXCardEvent={() => navigate(VirtualizationCardOffline)}
      />
    </LayoutBlank>
  );
}
