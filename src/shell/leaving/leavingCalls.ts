import { serverCall } from '../../runtime/calls/serverCall.ts';
import { text } from '../../runtime/values/fields.ts';

/** Tells the back end that the customer is about to log out. */
export const GetLogoutEvent = serverCall('Zivrana/ActionGetLogoutEvent');

/** Ends the customer's sign-in. */
export const LogoutUser = serverCall('Zivrana/ActionLogoutUser', {
  session: 'ends',
});

/** Deletes the customer's account, unless the answer has an `Error`. */
export const DeleteVQMCustomer = serverCall('Zivrana/ActionDeleteVQMCustomer', {
  outputs: { Error: text() },
});
