import { clientVariables, customers } from '../../runtime/clientVariables.ts';
import { boolean, dateTime, decimal } from '../../runtime/fields.ts';

export const storeVariables = clientVariables('VQM_Store_MCW', {
  /** The last known position; 0 and 0 when there is none. */
  LocationLat: customers(decimal()),
  LocationLng: customers(decimal()),
  /** The shopper has refused the position, and is not asked again. */
  LocationPermissionRejected: customers(boolean()),
  LastMapDistanceCalculate: customers(dateTime()),
});
