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

/** Whoever comes back from a product still holds the phone over it, and must not be led there again. */
let lastCode = '';

/** Leads back to the scanner for another try: the same product counts anew. */
export function scanAgain(): Way {
  lastCode = '';
  return upTo(ScanScreen);
}

/** Finds out which store a scan belongs to, and hands the code on. */
export const Scanner = createModel(() => {
  const Store = signal(LocalMapsStore2Rec());
  const IsInStore = signal(false);
  /** Codes count from the moment that the store is known. */
  const step = signal<'finding the store' | 'asking for the location' | 'scanning' | 'paused'>(
    'finding the store',
  );

  /** Only a phone has settings that the app can open, and nobody is sent there to switch on what is on. */
  const canEnableGps = signal(false);
  /** The phone may still find out where it is. */
  const isFindable = signal(false);

  const Scan = async () => {
    step.value = 'finding the store';
    const found = await FindNearestStore();
    isFindable.value = found.isFindable;
    canEnableGps.value = !found.isFindable && (await hasPhoneSettings());
    Store.value = found.Store;
    IsInStore.value = found.IsInStore;
    step.value = found.IsPopupLocation ? 'asking for the location' : 'scanning';
  };
  const LocationPopupProceedOnClick = () => (step.value = 'scanning');
  const EnableGpsOnClick = () => {
    const NoLocationPerrmissions = GetIsLocalizationPermissionRejected();
    // The shopper is about to change their mind: the next scan may ask the phone again.
    SetIsLocalizationPermissionRejected(false);
    step.value = 'paused';
    return NoLocationPerrmissions
      ? toPhoneSettings('application_details')
      : toPhoneSettings('location', () => toSection(HomeSection.Home));
  };
  const openProduct = (ScanedCode: string) => {
    if (ScanedCode) lastCode = ScanedCode;
    const place = { StoreCode: Store.value.Code, IsInStore: IsInStore.value };
    return to(ScanProduct, { ScanedCode, TypeEan: ScanedCode === '', ...place });
  };
  const knownCode = signal(currentPlace.peek()?.isReturn ? lastCode : '');
  return {
    knownCode,
    Store,
    step,
    canEnableGps,
    isFindable,
    Scan,
    LocationPopupProceedOnClick,
    EnableGpsOnClick,
    openProduct,
  };
});
