import { ServiceResponseRec } from '../model/ServiceResponseRec.ts';
import { serverCall } from '../runtime/calls/serverCall.ts';
import { boolean, text } from '../runtime/values/fields.ts';

const getCustomerData = (block: string, version: string) =>
  serverCall(`Zivrana/Common/${block}/DataActionGetCustomerData`, {
    version,
    client: 'Zivrana',
    outputs: { IsBlikFullSetUp: boolean() },
  });

const getPaymentDataBlock = (block: string, version: string) =>
  serverCall(`Zivrana/Common/${block}/DataActionGetBlinkPaymentDataBlock`, {
    version,
    client: 'Zivrana',
    outputs: { PaymentDataBlock: text(), ServiceResponse: ServiceResponseRec },
  });

const getTimeStamp = (block: string, version: string) =>
  serverCall(`Zivrana/Common/${block}/DataActionGetTimeStamp`, {
    version,
    client: 'Zivrana',
    outputs: { TimeStamp: text() },
  });

/** With these the card asks the back end for a code that also pays. */
export const cardCalls = {
  GetCustomerData: getCustomerData('VirtCard2COPY', 'Rm5uYk0cT8oSx2eBq7LwIg'),
  GetTimeStamp: getTimeStamp('VirtCard2COPY', 'Hd3zNf9vP1iWj6aMy4KrUQ'),
  GetBlinkPaymentDataBlock: getPaymentDataBlock('VirtCard2COPY', 'Lt8gXe2sD6nFv0bJc5OqZA'),
};

/** The same at the addresses of `VirtCard`. */
export const virtCardCalls: typeof cardCalls = {
  GetCustomerData: getCustomerData('VirtCard', 'Qk2vTj7nE4yAm9dRw1HsUg'),
  GetTimeStamp: getTimeStamp('VirtCard', 'Zc6pLb3xG0uIf8oKv5NeYQ'),
  GetBlinkPaymentDataBlock: getPaymentDataBlock('VirtCard', 'Wa9rMh1tS5jCq7gXd2BzPw'),
};

/** The same for the smaller code on the profile. */
export const profileCalls = {
  GetCustomerData: getCustomerData('Pdf417Code', 'Ey1wGi7hR4mUp9kCz3TxSw'),
  GetBlinkPaymentDataBlock: getPaymentDataBlock('Pdf417Code', 'Vb6qJo0lA5dNs8yFt2MeHg'),
};
