import { documents } from '../../platform/files/documents.ts';
import { signedInUser } from '../../runtime/calls/session.ts';
import { forgetCustomersVariables } from '../../runtime/values/clientVariables.ts';
import { tolerate } from '../../runtime/work/failures.ts';
import { LocalHouseholdInvitation_Clear } from '../../store/content/LocalHouseholdInvitation.ts';
import { DeleteAllLocalLoyalityWallet } from '../../store/content/LocalLoyalityWallet.ts';
import { ClearInAppNotification } from '../../store/content/LocalNotification.ts';
import { LocalCustomer_Clear } from '../../store/customer/customerActions.ts';
import { ClearLocalLeaflets } from '../../store/leaflets/leafletActions.ts';
import { ClearAllOffers } from '../../store/offers/ClearAllOffers.ts';
import { DiscardPendingSyncUnits } from '../../sync/queue/syncQueue.ts';

/**
 * Leaves nothing of the customer on the phone. What is everybody's stays: stores, phone countries, static
 * content; and what the back end still has to get.
 */
export async function ClearLocalData(): Promise<void> {
  // First of all: answers that are still on their way find nobody to write them for.
  signedInUser.value = 0;
  await DiscardPendingSyncUnits();
  ClearClientVariables();
  await LocalCustomer_Clear();
  await ClearLocalLeaflets();
  await ClearAllOffers();
  await ClearInAppNotification();
  await LocalHouseholdInvitation_Clear();
  await DeleteAllLocalLoyalityWallet();
  await tolerate('remove saved receipts', async () => (await documents())?.removeAll());
}

/** Every variable says in its declaration whether it goes with the customer. */
export const ClearClientVariables = forgetCustomersVariables;
