import { serverCall } from '../../runtime/calls/serverCall.ts';
import { required, text } from '../../runtime/values/fields.ts';

/** Tells the back end that the customer is about to log out. */
export const GetLogoutEvent = serverCall('Zivrana/ActionGetLogoutEvent', {
  version: 'bN4wQe7sU1hYk9xTz3MrCg',
});

/** Ends the customer's sign-in. */
export const LogoutUser = serverCall('Zivrana/ActionLogoutUser', {
  version: 'Pz8dLi2mV6oRc0jWf5GyKA',
  session: 'ends',
});

/** Deletes the customer's account. Only an answer that says so, with no text in `Error`, means that it is gone. */
export const DeleteVQMCustomer = serverCall('Zivrana/ActionDeleteVQMCustomer', {
  version: 'Qa1tXu5gB9eHn3sIv7DpOw',
  outputs: { Error: required(text()) },
});
