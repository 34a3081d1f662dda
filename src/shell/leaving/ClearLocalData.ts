import { inCustomersTurn } from '../../phoneData/customer/changeCustomer.ts';
import { forgetCustomer } from '../../phoneData/forgetCustomer.ts';
import { removeLeafletPictures } from '../../phoneData/leaflets/leafletActions.ts';
import { documents } from '../../platform/files/documents.ts';
import { userOfSession } from '../../runtime/calls/session.ts';
import { openedDatabase } from '../../runtime/database/database.ts';
import { forgetCustomersVariables } from '../../runtime/values/clientVariables.ts';
import { tolerate } from '../../runtime/work/run.ts';
import { DiscardPendingSyncUnits } from '../../sync/queue/syncQueue.ts';

/**
 * Leaves nothing of the customer on the phone. What is everybody's stays: stores, phone countries, static
 * content; and what the back end still has to get. Every table and every variable says in its declaration whose
 * it is. Afterwards the phone is that of `nextUser`, who may have signed in already.
 */
export async function ClearLocalData(nextUser = 0): Promise<void> {
  // First of all: answers that are still on their way find nobody to write them for.
  userOfSession.value = nextUser;
  await DiscardPendingSyncUnits();
  // A row that is just being written would bring the card back.
  await inCustomersTurn(async () => {
    // The card goes at once: the database may not be open yet.
    forgetCustomersVariables();
    await forgetCustomer(await openedDatabase());
  });
  await removeLeafletPictures();
  await tolerate('remove saved receipts', async () => (await documents())?.removeAll());
}
