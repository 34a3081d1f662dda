import { integer, list, longInteger, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';
import { listRow } from '../commonRecords.ts';

/** The platforms of registered devices, by the numbers under which the app registers one. */
export const DevicePlatform2 = { android: 0, iOS: 1 } as const;

export const DevicePlatformRec = record('DevicePlatformRec', listRow);

/** One pair of a push message's extra data. */
export const ExtraDataElementRec = record('ExtraDataElementRec', { Key: text(), Value: text() });

/** Where a push message leads. */
export const MobileDeeplinkRec = record('MobileDeeplinkRec', {
  DeepLink: text(),
  ExtraDataList: list(ExtraDataElementRec),
});
export type MobileDeeplinkRec = RecordOf<typeof MobileDeeplinkRec>;

/** A phone as the back end keeps it, to send push messages to. */
export const DeviceRec = record('DeviceRec', {
  Id: longInteger(),
  RegistrationId: text(),
  DevicePlatformId: integer(),
  DeviceHardwareId: text(),
  UserId: integer(),
  ApplicationId: text(),
});

export const DeeplinkRec = record('DeeplinkRec', { Id: longInteger(), ScreenName: text() });

export const DeeplinkParamRec = record('DeeplinkParamRec', {
  Id: longInteger(),
  DeeplinkId: longInteger(),
  Key: text(),
  Value: text(),
});
