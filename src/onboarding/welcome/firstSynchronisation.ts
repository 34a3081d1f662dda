import { ScreenErrorType } from '../../model/events/ScreenErrorType.ts';
import { isOnline } from '../../platform/network.ts';
import { navigate } from '../../runtime/navigation/navigation.ts';
import { ErrorScreen } from '../../screens/shell.ts';
import { GetLocalCustomer } from '../../store/customer/LocalCustomer.ts';
import { bringNews } from '../../sync/bringNews.ts';

/** Brings the customer's data to the phone. It ends when the home section has what it shows first. */
export async function firstSynchronisation(): Promise<void> {
  // Without a connection the phone shows what it has. One that knows no customer yet has nothing.
  if (!isOnline.peek() && !(await GetLocalCustomer())) await tellOffline();
  await bringNews();
}

const tellOffline = () =>
  navigate(ErrorScreen, {
    ScreenErrorTypeId: ScreenErrorType.PutAppUnavailable,
    ErrorType: ScreenErrorType.PutAppUnavailable,
    ExceptionMessage: 'False',
  });
