import { createModel, signal } from '@preact/signals';
import { HomeSection } from '../../model/HomeSection.ts';
import { LocalMapsStore2Rec } from '../../phoneData/content/LocalMapsStore2.ts';
import { hasPhoneSettings, toPhoneSettings } from '../../platform/phoneSettings.ts';
import { currentPlace, to, upTo } from '../../runtime/navigation/navigation.ts';
import type { Way } from '../../runtime/work/Way.ts';
import { ScanProduct, ScanScreen } from '../../screens/offers.ts';
import { toSection } from '../../shell/toSection.ts';
import {
  GetIsLocalizationPermissionRejected,
  isLocationAllowed,
  SetIsLocalizationPermissionRejected,
} from '../../stores/data/location/permissionMemory.ts';
import { FindNearestStore, goWithoutLocation } from '../../stores/data/nearest/FindNearestStore.ts';

/** The latest code. A shopper who comes back from its product still holds the phone over it, and must not be led there again. */
let lastCode = '';

/** Leads back to the scanner for another try, also with the same product. */
export function scanAgain(): Way {
  lastCode = '';
  return upTo(ScanScreen);
}

/** What can bring a position that the phone has not told: its settings, or another look when they allow it. */
export type LocationHelp = 'enable' | 'lookAgain';

async function findHelp(): Promise<LocationHelp | undefined> {
  if (await isLocationAllowed()) return 'lookAgain';
  return (await hasPhoneSettings()) ? 'enable' : undefined;
}

/** Finds out in which store a product is scanned, and opens its page. */
export const Scanner = createModel(() => {
  const store = signal(LocalMapsStore2Rec());
  const isInStore = signal(false);
  /** Codes are read once the store is known. */
  const step = signal<'finding the store' | 'asking for the location' | 'scanning' | 'paused'>(
    'finding the store',
  );

  const help = signal<LocationHelp>();

  const scan = async () => {
    step.value = 'finding the store';
    const found = await FindNearestStore();
    help.value = found.hasCurrentLocation ? undefined : await findHelp();
    store.value = found.Store;
    isInStore.value = found.IsInStore;
    step.value = found.IsPopupLocation ? 'asking for the location' : 'scanning';
  };
  const scanWithoutLocation = () => {
    goWithoutLocation();
    step.value = 'scanning';
  };
  const openPhoneSettings = () => {
    const isForbidden = GetIsLocalizationPermissionRejected();
    // After a visit to the settings, the next scan may ask the phone for its position again.
    SetIsLocalizationPermissionRejected(false);
    step.value = 'paused';
    return isForbidden
      ? toPhoneSettings('application_details')
      : toPhoneSettings('location', () => toSection(HomeSection.Home));
  };
  const locate = async () => {
    if (help.peek() === 'enable') return openPhoneSettings();
    await scan();
    return undefined;
  };
  const openProduct = (ScanedCode: string) => {
    if (ScanedCode) lastCode = ScanedCode;
    const place = { StoreCode: store.value.Code, IsInStore: isInStore.value };
    return to(ScanProduct, { ScanedCode, TypeEan: ScanedCode === '', ...place });
  };
  const knownCode = signal(currentPlace.peek()?.isReturn ? lastCode : '');
  return {
    knownCode,
    store,
    step,
    help,
    scan,
    scanWithoutLocation,
    locate,
    openProduct,
  };
});
