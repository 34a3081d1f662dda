import { CustomerPersonalDataRec } from '../../model/customer/customerRecords.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { required, text } from '../../runtime/values/fields.ts';

const screen = 'Zivrana/MenuScreens/UserInfo';

export const GetCustomer = serverCall(`${screen}/DataActionGetCustomer`, {
  version: 'Bx5nFq1Ws9aJy3vMe7UhOw',
  client: 'Zivrana',
  outputs: { Customer: required(CustomerPersonalDataRec) },
});

export const Customer_UpdateProfil2 = serverCall(`${screen}/ActionCustomer_UpdateProfil2`, {
  version: 'Rd8cKz4Ti0pLg6bXu2NsVA',
  inputs: { FirstName: text(), Email: text() },
});
