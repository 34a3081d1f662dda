import { ScreenErrorType } from '../../model/events/ScreenErrorType.ts';
import { GetLocalCustomer } from '../../phoneData/customer/LocalCustomer.ts';
import { isOnline } from '../../platform/network.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { tolerate } from '../../runtime/work/run.ts';
import type { Way } from '../../runtime/work/Way.ts';
import { ErrorScreen } from '../../screens/shell.ts';
import { bringNews } from '../../sync/bringNews.ts';

/** Brings the customer's data to the phone. It ends when the home section has what it shows first. */
export async function firstSynchronisation(): Promise<Way | undefined> {
  // Without a connection the app shows what the phone holds: nothing, when it has no customer's row yet.
  const hasNothing = !isOnline.peek() && !(await GetLocalCustomer());
  await tolerate('first synchronisation', bringNews);
  return hasNothing ? toOfflineScreen() : undefined;
}

const toOfflineScreen = () =>
  to(ErrorScreen, {
    ScreenErrorTypeId: ScreenErrorType.PutAppUnavailable,
    ErrorType: ScreenErrorType.PutAppUnavailable,
    ExceptionMessage: 'False',
  });
