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
  SetIsLocalizationPermissionRejected,
} from '../../stores/data/location/permissionMemory.ts';
import { FindNearestStore } from '../../stores/data/nearest/FindNearestStore.ts';

/** The latest code. A shopper who comes back from its product still holds the phone over it, and must not be led there again. */
let lastCode = '';

/** Leads back to the scanner for another try, also with the same product. */
export function scanAgain(): Way {
  lastCode = '';
  return upTo(ScanScreen);
}

/** Finds out in which store a product is scanned, and opens its page. */
export const Scanner = createModel(() => {
  const store = signal(LocalMapsStore2Rec());
  const isInStore = signal(false);
  /** Codes are read once the store is known. */
  const step = signal<'finding the store' | 'asking for the location' | 'scanning' | 'paused'>(
    'finding the store',
  );

  /** Location is off, and the app can open the settings where it is switched on. */
  const canOpenSettings = signal(false);
  /** Location is on, but the phone has not found its position in time. */
  const isFindable = signal(false);

  const scan = async () => {
    step.value = 'finding the store';
    const found = await FindNearestStore();
    isFindable.value = found.isFindable;
    canOpenSettings.value = !found.isFindable && (await hasPhoneSettings());
    store.value = found.Store;
    isInStore.value = found.IsInStore;
    step.value = found.IsPopupLocation ? 'asking for the location' : 'scanning';
  };
  const scanWithoutLocation = () => (step.value = 'scanning');
  const openPhoneSettings = () => {
    const isForbidden = GetIsLocalizationPermissionRejected();
    // After a visit to the settings, the next scan may ask the phone for its position again.
    SetIsLocalizationPermissionRejected(false);
    step.value = 'paused';
    return isForbidden
      ? toPhoneSettings('application_details')
      : toPhoneSettings('location', () => toSection(HomeSection.Home));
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
    canOpenSettings,
    isFindable,
    scan,
    scanWithoutLocation,
    openPhoneSettings,
    openProduct,
  };
});
