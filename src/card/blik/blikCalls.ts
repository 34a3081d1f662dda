import { LegalDocumentMobileRec } from '../../model/configuration/legalRecords.ts';
import { ServiceResponseRec } from '../../model/ServiceResponseRec.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { boolean, dateTime, integer, required, text } from '../../runtime/values/fields.ts';
import type { PaymentActivationStatus2 } from './activation/PaymentActivationStatus2.ts';

const flow = 'Zivrana/Card';

export const AcceptPaymentLegalDocuments = serverCall(
  `${flow}/Blik0SetUpStart/ActionAcceptPaymentLegalDocuments`,
  { version: 'Xe5vKt1Rb9mGd4yHs7QaLw' },
);

export const GetPaymentLegalTerms = serverCall(`${flow}/PaymentLegalTerms/DataActionDataAction1`, {
  version: 'Nj2cPw8Zf6uTo3iVx0EkBg',
  client: 'Zivrana',
  outputs: { LegalDocument: required(LegalDocumentMobileRec) },
});

export const StartBlikActivationProcessing = serverCall(
  `${flow}/Blik4VerifyCode/ActionStartBlikActivationProcessing`,
  { version: 'Sg7hMq4Ld1nYr9bCa5WzUA', inputs: { BlikCode: text() } },
);

export const CheckBlikActivationReady = serverCall(`${flow}/Blik4VerifyCode/ActionCheckBlikActivationReady`, {
  version: 'Ik3xFo6Jt8eVp2sDm0RuHQ',
  outputs: {
    OutcomeCode: text(),
    OutcomeMessage: text(),
    PaymentActivationStatusId: integer<PaymentActivationStatus2 | 0>(),
  },
});

export const ManualyCancelBlikStatus = serverCall(`${flow}/Blik4VerifyCode/ActionManualyCancelBlikStatus`, {
  version: 'Cw9lZb5Ny2kQf7gTj4XiSA',
  inputs: { TimeStamp: dateTime() },
});

export const Customer_SetPaymentsSettings = serverCall(
  `${flow}/Blik52CodeValid/ActionCustomer_SetPaymentsSettings`,
  {
    version: 'Ua8rEd0Gm3vHo6pKx1LcYw',
    inputs: { IsBlikFullSetUp: boolean(), IsBlikPaymentOn: boolean() },
  },
);

/** Without a `ServiceResponse` in the answer, payments must not count as switched off. */
export const DezactivateOneClick_Blik = serverCall(`${flow}/BlikDesactivate/ActionDezactivateOneClick_Blik`, {
  version: 'Qt4jBs7Wn9fIz5yRe2MhOg',
  outputs: { Outcome: text(), ServiceResponse: required(ServiceResponseRec) },
});
