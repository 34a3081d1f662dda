import { Zivrana } from '../../src/phoneData/Zivrana.ts';

/** The flags by which screens show that a unit runs. The app's own units set them by themselves. */
const flags = new Map([
  ['CustomerSettings', Zivrana.IsSynchronizeCustomerSettings],
  ['J4Y', Zivrana.IsSynchronizeJ4Y],
  ['QORM', Zivrana.IsSynchronizeQORM],
  ['Loyality', Zivrana.IsSynchronize_Loyality],
  ['Carousel', Zivrana.IsSynchronizeCarousel],
]);

const setting = (value: boolean) => (SyncUnit: string) => {
  const flag = flags.get(SyncUnit);
  if (flag) flag.value = value;
};
export const SetStartSyncUnit = setting(true);
export const SetStopyncUnit = setting(false);
