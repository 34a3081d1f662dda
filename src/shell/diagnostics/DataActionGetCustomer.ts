import { CustomerPersonalDataRec } from '../../model/customer/customerRecords.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';

/** The signed-in customer as the back end knows them. */
export const DataActionGetCustomer = serverCall('Zivrana/Service/Info/DataActionGetCustomer', {
  client: 'Zivrana',
  outputs: { GetCustomer: CustomerPersonalDataRec },
});
