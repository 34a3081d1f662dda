import { LegalDocumentMobileRec } from '../../model/configuration/legalRecords.ts';
import { ServiceResponseRec } from '../../model/ServiceResponseRec.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { boolean, dateTime, integer, required, text } from '../../runtime/values/fields.ts';
import type { PaymentActivationStatus2 } from './activation/PaymentActivationStatus2.ts';

const flow = 'Zivrana/Card';

export const AcceptPaymentLegalDocuments = serverCall(
  `${flow}/Blik0SetUpStart/ActionAcceptPaymentLegalDocuments`,
);

export const GetPaymentLegalTerms = serverCall(`${flow}/PaymentLegalTerms/DataActionDataAction1`, {
  client: 'Zivrana',
  outputs: { LegalDocument: required(LegalDocumentMobileRec) },
});

export const StartBlikActivationProcessing = serverCall(
  `${flow}/Blik4VerifyCode/ActionStartBlikActivationProcessing`,
  { inputs: { BlikCode: text() } },
);

export const CheckBlikActivationReady = serverCall(`${flow}/Blik4VerifyCode/ActionCheckBlikActivationReady`, {
  outputs: {
    OutcomeCode: text(),
    OutcomeMessage: text(),
    PaymentActivationStatusId: integer<PaymentActivationStatus2 | 0>(),
  },
});

export const ManualyCancelBlikStatus = serverCall(`${flow}/Blik4VerifyCode/ActionManualyCancelBlikStatus`, {
  inputs: { TimeStamp: dateTime() },
});

export const Customer_SetPaymentsSettings = serverCall(
  `${flow}/Blik52CodeValid/ActionCustomer_SetPaymentsSettings`,
  {
    inputs: { IsBlikFullSetUp: boolean(), IsBlikPaymentOn: boolean() },
  },
);

export const DezactivateOneClick_Blik = serverCall(`${flow}/BlikDesactivate/ActionDezactivateOneClick_Blik`, {
  outputs: { Outcome: text(), ServiceResponse: ServiceResponseRec },
});
