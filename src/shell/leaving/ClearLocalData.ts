import { documents } from '../../platform/files/documents.ts';
import { ownerOfData, signedInUser } from '../../runtime/calls/session.ts';
import { openedDatabase } from '../../runtime/database/database.ts';
import { forgetCustomersVariables } from '../../runtime/values/clientVariables.ts';
import { tolerate } from '../../runtime/work/run.ts';
import { inTurn } from '../../store/customer/changeCustomer.ts';
import { emptyCustomersTables } from '../../store/emptyCustomersTables.ts';
import { removeLeafletPictures } from '../../store/leaflets/leafletActions.ts';
import { DiscardPendingSyncUnits } from '../../sync/queue/syncQueue.ts';

/**
 * Leaves nothing of the customer on the phone. What is everybody's stays: stores, phone countries, static
 * content; and what the back end still has to get. Every table and every variable says in its declaration whose
 * it is.
 */
export async function ClearLocalData(): Promise<void> {
  // First of all: answers that are still on their way find nobody to write them for.
  signedInUser.value = 0;
  await DiscardPendingSyncUnits();
  // A row that is just being written would bring the card back.
  await inTurn(async () => {
    forgetCustomersVariables();
    await emptyCustomersTables(await openedDatabase());
  });
  // Last of all: what a sudden end has left of the tables goes at the next start.
  ownerOfData.value = 0;
  await removeLeafletPictures();
  await tolerate('remove saved receipts', async () => (await documents())?.removeAll());
}
