import { serverCall } from '../../runtime/calls/serverCall.ts';
import { boolean, integer, text } from '../../runtime/values/fields.ts';

const outcome = { Success: boolean(), ErrorMessage: text(), ErrorCode: text() };
const path = (action: string) => `CloudMessagesWrapper/Action${action}`;

/** The back end's list of phones that get push messages. */
export const deviceRegistry = {
  RegisterDevice: serverCall(path('RegisterDevice'), {
    inputs: {
      RegistrationId: text(),
      DevicePlatform: integer(),
      DeviceHardwareId: text(),
      UserId: integer(),
      ApplicationId: text(),
    },
    outputs: outcome,
  }),
  RefreshToken: serverCall(path('RefreshToken'), {
    inputs: {
      ApplicationId: text(),
      DeviceHardwareId: text(),
      RegistrationId: text(),
      DevicePlatform: integer(),
    },
    outputs: outcome,
  }),
  UnregisterDevice: serverCall(path('UnregisterDevice'), {
    inputs: { ApplicationId: text(), DeviceHardwareId: text() },
  }),
  GetTokenStatusByHdwIdAndUserId: serverCall(path('GetTokenStatusByHdwIdAndUserId'), {
    inputs: { HardwareId: text(), UserId: integer(), AppId: text() },
    outputs: { IsTokenUpToDate: boolean() },
  }),
};
