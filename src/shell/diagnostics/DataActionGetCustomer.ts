import { CustomerPersonalDataRec } from '../../model/customer/customerRecords.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';

/** The signed-in customer as the back end knows them. */
export const DataActionGetCustomer = serverCall('Zivrana/Service/Info/DataActionGetCustomer', {
  version: 'Vo5zTk8cY1rJa4bWe7FqNg',
  client: 'Zivrana',
  outputs: { GetCustomer: CustomerPersonalDataRec },
});
