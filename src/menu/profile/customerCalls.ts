import { CustomerPersonalDataRec } from '../../model/customer/customerRecords.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { required, text } from '../../runtime/values/fields.ts';

const screen = 'Zivrana/MenuScreens/UserInfo';

export const GetCustomer = serverCall(`${screen}/DataActionGetCustomer`, {
  client: 'Zivrana',
  outputs: { Customer: required(CustomerPersonalDataRec) },
});

export const Customer_UpdateProfil2 = serverCall(`${screen}/ActionCustomer_UpdateProfil2`, {
  inputs: { FirstName: text(), Email: text() },
});
