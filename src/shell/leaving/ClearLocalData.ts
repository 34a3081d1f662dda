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
 * Deletes everything of the customer. What belongs to nobody in particular stays (stores, phone countries, static
 * content), and what the back end still has to get: every table and every variable says in its declaration whose it
 * is. Afterwards the phone is that of `nextUser`, who may have signed in already.
 */
export async function ClearLocalData(nextUser = 0): Promise<void> {
  // Before the rest: answers that are still on their way are then dropped.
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
