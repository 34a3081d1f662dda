import type { Signal } from '@preact/signals-core';
import type { MainSyncUnit } from '../../model/configuration/MainSyncUnit.ts';
import { Zivrana } from '../../store/Zivrana.ts';

/** What the home screen shows as being fetched. */
const flags = new Map<string, Signal<boolean>>([
  ['CustomerSettings', Zivrana.IsSynchronizeCustomerSettings],
  ['J4Y', Zivrana.IsSynchronizeJ4Y],
  ['QORM', Zivrana.IsSynchronizeQORM],
  ['Loyality', Zivrana.IsSynchronize_Loyality],
  ['Carousel', Zivrana.IsSynchronizeCarousel],
] satisfies [MainSyncUnit, Signal<boolean>][]);

const setFlag = (isRunning: boolean) => (SyncUnit: string) => {
  const flag = flags.get(SyncUnit);
  if (flag) flag.value = isRunning;
};

export const SetStartSyncUnit = setFlag(true);
export const SetStopyncUnit = setFlag(false);
