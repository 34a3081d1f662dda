import type { LocalCustomerEventRec } from '../src/phoneData/events/LocalCustomerEvent.ts';
import { ServerDataSync_5_CustomerEvents } from '../src/sync/units/OfflineDataSyncProc_5_CustomerEvents.ts';
import { answer } from './answer.ts';
import { remembered } from './remembered.ts';
import { signedIn } from './sessions.ts';

const eventsKept = 500;

/** The events of all customers, the latest last. A phone may also send those of a former customer. */
export const customerEvents = remembered<LocalCustomerEventRec[]>('customerEvents', () => []);

answer(ServerDataSync_5_CustomerEvents, ({ CustomerEvents }, session) => {
  signedIn(session);
  customerEvents.value = [...customerEvents.value, ...CustomerEvents].slice(-eventsKept);
  return {};
});
