import type { AnalyticsEvents } from '../../common/analytics/AnalyticsEvents.ts';
import { LocalCustomerRec } from '../../phoneData/customer/LocalCustomer.ts';
import { deviceFacts } from '../../platform/device.ts';
import { GetWidthAndHeightScreen } from './GetWidthAndHeightScreen.ts';

/** What the analytics events of a sign-in tell of the customer and the phone. */
export async function signInFacts(customer = LocalCustomerRec()): Promise<AnalyticsEvents['login']> {
  return {
    user_id: String(customer.Id),
    shop_name: customer.StoreName,
    shop_id: String(customer.StoreId),
    blik_status: customer.IsBlikFullSetUp ? 'true' : 'false',
    device_id: (await deviceFacts()).platform,
    device_resolution: GetWidthAndHeightScreen(),
  };
}
