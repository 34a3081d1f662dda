import { serverCall } from '../../runtime/calls/serverCall.ts';
import { boolean, integer, text } from '../../runtime/values/fields.ts';

const outcome = { Success: boolean(), ErrorMessage: text(), ErrorCode: text() };
const path = (action: string) => `CloudMessagesWrapper/Action${action}`;

/** The back end's list of phones that get push messages. */
export const deviceRegistry = {
  RegisterDevice: serverCall(path('RegisterDevice'), {
    version: 'mR3kzB1wS0uXq7vYd2JtGA',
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
    version: 'Hn5cPz9eT8qLw4oVb6RsKg',
    inputs: {
      ApplicationId: text(),
      DeviceHardwareId: text(),
      RegistrationId: text(),
      DevicePlatform: integer(),
    },
    outputs: outcome,
  }),
  UnregisterDevice: serverCall(path('UnregisterDevice'), {
    version: 'Xf2yQj6aM1nDr8iUk0ZtWw',
    inputs: { ApplicationId: text(), DeviceHardwareId: text() },
  }),
  GetTokenStatusByHdwIdAndUserId: serverCall(path('GetTokenStatusByHdwIdAndUserId'), {
    version: 'Ls7gVx3hE5bCp9mNo1JfBQ',
    inputs: { HardwareId: text(), UserId: integer(), AppId: text() },
    outputs: { IsTokenUpToDate: boolean() },
  }),
};
