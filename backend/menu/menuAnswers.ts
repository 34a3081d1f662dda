/*
 * Answers the calls of the menu's account, profile, consent and settings screens. Most handlers
 * find the customer through the session, then read or change either the customer or the profile
 * that profileOf keeps beside it. Deleting the account and handling legal documents are passed on
 * to other modules, whose results go back to the app.
 */
import { GetInitialStore } from '../../forOtherModules/shell/serverCalls.ts';
import {
  DeleteVQMCustomerAndVuzireeCustomer,
  GetCustomerAuthorization,
  GetTabaccoConsentEnabled,
  SetTobaccoConsent,
  UpdatePhoneNumberPosAuthorization,
} from '../../src/menu/account/accountCalls.ts';
import {
  AcceptLegalDocuments,
  WithdrawYourConsentLegalDocuments,
} from '../../src/menu/account/legalAnswerCalls.ts';
import { GetNewForceShowLegalDocuments2, HasUserTickets } from '../../src/menu/more/moreCalls.ts';
import { Customer_UpdateProfil2, GetCustomer } from '../../src/menu/profile/customerCalls.ts';
import { GetLocales } from '../../src/menu/settings/GetLocales.ts';
import { LocaleRec } from '../../src/model/commonRecords.ts';
import { CustomerPersonalDataRec } from '../../src/model/customer/customerRecords.ts';
import { now } from '../../src/runtime/values/dateTime.ts';
import { answer } from '../answer.ts';
import { customerOf } from '../customers/customers.ts';
import { deleteCustomer } from '../customers/deleteCustomer.ts';
import { acceptDocuments, withdrawConsent } from '../legal/consents.ts';
import { ticketsOf } from '../service/tickets.ts';
import { signedIn } from '../sessions.ts';
import { findStore } from '../stores/stores.ts';
import { profileOf } from './profiles.ts';

answer(HasUserTickets, (_, session) => ({ Result: ticketsOf(customerOf(session)).length > 0 }));

answer(GetNewForceShowLegalDocuments2, (_, session) => ({
  Show: customerOf(session).hasNewLegalDocuments,
}));

answer(GetCustomer, (_, session) => {
  const customer = customerOf(session);
  const { firstName: FirstName, phoneNumber: PhoneNumber } = customer;
  return { Customer: CustomerPersonalDataRec({ FirstName, PhoneNumber, Email: profileOf(customer).email }) };
});

// Only the first name and the email are taken from the request, so the phone number can't change
// here. The name belongs to the customer, the email to the profile.
answer(Customer_UpdateProfil2, ({ FirstName, Email }, session) => {
  const customer = customerOf(session);
  Object.assign(customer, { firstName: FirstName, updatedOn: now() });
  // profileOf creates the profile if there is none yet and returns the kept object itself, so this
  // assignment is what GetCustomer reads next.
  profileOf(customer).email = Email;
  return {};
});

answer(GetInitialStore, ({ StoreId }, session) => {
  signedIn(session);
  // An unknown store gives empty texts instead of an error.
  const { city: City = '', street: Street = '' } = findStore(StoreId) ?? {};
  return { City, Street };
});

answer(GetLocales, (_, session) => {
  signedIn(session);
  return {
    List: [
      { Locale: LocaleRec({ Id: 1, Label: 'Polski', Order: 1, Is_Active: true, Code: 'pl-PL' }) },
      { Locale: LocaleRec({ Id: 2, Label: 'English', Order: 2, Is_Active: true, Code: 'en-001' }) },
    ],
  };
});

answer(DeleteVQMCustomerAndVuzireeCustomer, (_, session) => ({
  Error: deleteCustomer(session, 'card ends'),
}));

// Any state other than 'agreed' comes out as false, so the app can't tell a refusal from another
// state by this answer.
answer(GetTabaccoConsentEnabled, (_, session) => ({
  IsTabaccoEnabled: customerOf(session).tobacco === 'agreed',
}));

answer(SetTobaccoConsent, ({ Consent }, session) => {
  // A false Consent is stored as a refusal, not as a missing answer.
  customerOf(session).tobacco = Consent ? 'agreed' : 'refused';
  return {};
});

// Until the customer changes it, this is the default from profileOf: true with a message share of
// 5 or more, otherwise false.
answer(GetCustomerAuthorization, (_, session) => ({
  Out_IsAuthorization: profileOf(customerOf(session)).isKnownAtTill,
}));

answer(UpdatePhoneNumberPosAuthorization, ({ IsAuthorization }, session) => {
  profileOf(customerOf(session)).isKnownAtTill = IsAuthorization;
  return { Success: true };
});

answer(AcceptLegalDocuments, ({ AcceptedLegalList }, session) =>
  acceptDocuments(customerOf(session), AcceptedLegalList),
);

answer(WithdrawYourConsentLegalDocuments, ({ LegalDocumentId }, session) =>
  withdrawConsent(customerOf(session), LegalDocumentId),
);
