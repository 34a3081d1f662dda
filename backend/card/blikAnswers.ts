import { PaymentActivationStatus2 } from '../../src/card/blik/activation/PaymentActivationStatus2.ts';
import {
  AcceptPaymentLegalDocuments,
  CheckBlikActivationReady,
  Customer_SetPaymentsSettings,
  DezactivateOneClick_Blik,
  GetPaymentLegalTerms,
  ManualyCancelBlikStatus,
  StartBlikActivationProcessing,
} from '../../src/card/blik/blikCalls.ts';
import { languageOf } from '../../src/model/configuration/Language.ts';
import { now } from '../../src/runtime/values/dateTime.ts';
import { UserException } from '../../src/runtime/work/exceptions.ts';
import { answer } from '../answer.ts';
import { type Customer, customerOf } from '../customers/customers.ts';
import { inLanguage } from '../inLanguage.ts';
import { documentRow } from '../legal/documentRow.ts';
import { remembered } from '../remembered.ts';
import { activations, outcomeOf, reasons } from './activations.ts';
import { paymentTerms } from './paymentTerms.ts';

/** The ids of the customers who have accepted the terms. */
const accepted = remembered<number[]>('paymentTerms', () => []);

function setPayments(customer: Customer, paysByPhone: boolean, paysWithCard: boolean): void {
  Object.assign(customer, { paysByPhone, paysWithCard, updatedOn: now() });
}

answer(AcceptPaymentLegalDocuments, (_, session) => {
  accepted.value = [...new Set([...accepted.value, customerOf(session).id])];
  return {};
});

answer(GetPaymentLegalTerms, (_, session) => {
  const { id, locale } = customerOf(session);
  return { LegalDocument: documentRow(paymentTerms, languageOf(locale), accepted.value.includes(id)) };
});

answer(StartBlikActivationProcessing, ({ BlikCode }, session) => {
  const { id, locale } = customerOf(session);
  if (!/^\d{6}$/.test(BlikCode))
    throw new UserException(
      'Zivrana.CustomerError',
      inLanguage(languageOf(locale), ['Kod BLIK ma 6 cyfr.', 'A BLIK code has 6 digits.']),
    );
  activations.value[id] = outcomeOf(BlikCode);
  return {};
});

answer(CheckBlikActivationReady, (_, session) => {
  const { id, locale } = customerOf(session);
  const PaymentActivationStatusId = activations.value[id] ?? PaymentActivationStatus2.pending;
  const reason = reasons[PaymentActivationStatusId];
  return { PaymentActivationStatusId, OutcomeMessage: reason && inLanguage(languageOf(locale), reason) };
});

answer(ManualyCancelBlikStatus, (_, session) => {
  delete activations.value[customerOf(session).id];
  return {};
});

answer(Customer_SetPaymentsSettings, ({ IsBlikFullSetUp, IsBlikPaymentOn }, session) => {
  setPayments(customerOf(session), IsBlikFullSetUp, IsBlikPaymentOn);
  return {};
});

answer(DezactivateOneClick_Blik, (_, session) => {
  const customer = customerOf(session);
  setPayments(customer, false, false);
  // Another phone may still wait for the outcome, and must not switch payments on again.
  if (customer.id in activations.value) activations.value[customer.id] = PaymentActivationStatus2.expired;
  return {
    Outcome: 'OK',
    ServiceResponse: { Message: '', MessageCode: '', HttpCode: '200', IsCircuitBreakerOpen: false },
  };
});
