import { useEffect, useMemo } from 'preact/hooks';
import { logPageView } from '../../common/analytics/logTap.ts';
import { SaveEvent } from '../../common/analytics/SaveEvent.ts';
import { MainSyncUnit } from '../../model/configuration/MainSyncUnit.ts';
import { CustomerEventsType } from '../../model/events/CustomerEventsType.ts';
import { HomeSection } from '../../model/HomeSection.ts';
import { FirstPageStoreWidget } from '../../model/stores/FirstPageStoreWidget.ts';
import { GetOperatingSystemJS } from '../../platform/GetOperatingSystemJS.ts';
import { Mobile_OperatingSystem } from '../../platform/Mobile_OperatingSystem.ts';
import { navigate, previousScreen, returnTo } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { OneAtATime } from '../../runtime/work/OneAtATime.ts';
import { VirtualizationCardOffline } from '../../screens/card.ts';
import { UserInfo } from '../../screens/menu.ts';
import { openSection } from '../../shell/openSections.ts';
import { Dev_SelectStore } from '../../stores/chooser/Dev_SelectStore.tsx';
import { TriggerOfflineDataSync } from '../../sync/queue/syncQueue.ts';
import { LayoutBlank } from '../../theme/layouts/LayoutBlank.tsx';

const t = texts({ 'pl-PL': { title: 'Sklepy' }, 'en-001': { title: 'Stores' } });

interface StoreMapInputs {
  InitialStoreId: number;
  IsFromMenu: boolean;
  IsFromUserInfo: boolean;
}

const logTap = (Message: string, ItemIndex = 0) =>
  SaveEvent({ CustomerEventTypeId: CustomerEventsType.userclicked, Message, ItemIndex });

function SelectedStore(_: unknown, StoreId: number): void {
  logTap('Selected store', StoreId);
  TriggerOfflineDataSync(MainSyncUnit.CustomerData);
}

async function Back({ IsFromMenu, IsFromUserInfo }: StoreMapInputs): Promise<void> {
  logTap('Back');
  if (IsFromMenu) {
    logPageView('More');
    await openSection(HomeSection.More);
  } else if (IsFromUserInfo) await returnTo(UserInfo);
  else {
    logPageView('Home');
    await previousScreen();
  }
}

/** Where a customer looks at the stores, and chooses another one. */
export function StoreMap(inputs: StoreMapInputs) {
  // The arrows of the map and of the list lead back, and so does the phone's key.
  const leaving = useMemo(() => new OneAtATime(), []);
  useEffect(() => {
    if (inputs.IsFromMenu) logPageView('Store_Selection');
  }, []);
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
        Back={() => leaving.run(() => Back(inputs))}
        KXCardEvent={() => navigate(VirtualizationCardOffline)}
      />
    </LayoutBlank>
  );
}
