import { listRow } from '../../src/model/commonRecords.ts';
import { integer, list, longInteger, text } from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';

/** The platforms of registered devices, by the numbers under which the app registers one. */
export const DevicePlatform2 = { android: 0, iOS: 1 } as const;

export const DevicePlatformRec = record('DevicePlatformRec', listRow);

export const DeviceRec = record('DeviceRec', {
  Id: longInteger(),
  RegistrationId: text(),
  DevicePlatformId: integer(),
  DeviceHardwareId: text(),
  UserId: integer(),
  ApplicationId: text(),
});

/** One pair of a push message's extra data. */
export const ExtraDataElementRec = record('ExtraDataElementRec', { Key: text(), Value: text() });

/** Where a push message leads. */
export const MobileDeeplinkRec = record('MobileDeeplinkRec', {
  DeepLink: text(),
  ExtraDataList: list(ExtraDataElementRec),
});

export const DeeplinkRec = record('DeeplinkRec', { Id: longInteger(), ScreenName: text() });

export const DeeplinkParamRec = record('DeeplinkParamRec', {
  Id: longInteger(),
  DeeplinkId: longInteger(),
  Key: text(),
  Value: text(),
});
