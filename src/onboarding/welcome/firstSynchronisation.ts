import { ScreenErrorType } from '../../model/events/ScreenErrorType.ts';
import { navigate } from '../../runtime/navigation/navigation.ts';
import { ErrorScreen } from '../../screens/shell.ts';
import { GetLocalCustomer } from '../../store/customer/LocalCustomer.ts';
import { LunchSynchronization, OfflineDataSycn_InitialOnReady_AsyncPart } from '../../sync/sequences.ts';

/** Brings the customer's data to the phone. It ends when the home section has what it shows first. */
export async function firstSynchronisation(): Promise<void> {
  try {
    const hasConnection = await LunchSynchronization();
    // Without a connection the phone shows what it has. One that knows no customer yet has nothing.
    if (!hasConnection && !(await GetLocalCustomer())) await tellOffline();
  } finally {
    // Also after a failure: what is queued here does not depend on what has failed.
    OfflineDataSycn_InitialOnReady_AsyncPart();
  }
}

const tellOffline = () =>
  navigate(ErrorScreen, {
    ScreenErrorTypeId: ScreenErrorType.PutAppUnavailable,
    ErrorType: ScreenErrorType.PutAppUnavailable,
    ExceptionMessage: 'False',
  });
