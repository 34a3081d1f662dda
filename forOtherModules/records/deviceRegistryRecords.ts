import { listRow } from '../../src/model/commonRecords.ts';
import { integer, longInteger, text } from '../../src/runtime/values/fields.ts';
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

export const DeeplinkParamRec = record('DeeplinkParamRec', {
  Id: longInteger(),
  DeeplinkId: longInteger(),
  Key: text(),
  Value: text(),
});
