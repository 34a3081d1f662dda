/*
 * Answers the calls by which a phone synchronises its customer: settings, messages, the customer's
 * own row, texts in another language and a waiting invitation. Most answers start from the
 * session, which leads to the stored customer through customerOf. That object is shared with the
 * rest of the back end, so a change made here shows in later answers without being saved anywhere
 * else. Where a call both changes and reports, the change comes first.
 */
import { languageOf } from '../../src/model/configuration/Language.ts';
import { HouseholdInvitationRec } from '../../src/model/customer/HouseholdInvitationRec.ts';
import type { LocalCustomerRec } from '../../src/phoneData/customer/LocalCustomer.ts';
import { UserException } from '../../src/runtime/work/exceptions.ts';
import { Household_GetInvitation2 } from '../../src/sync/household/CheckInvitationManually.ts';
import { ServerDataSync_ChangeLanguage } from '../../src/sync/units/OfflineDataSync_ChangeLanguage.ts';
import { ServerDataSync_CustomerData } from '../../src/sync/units/OfflineDataSync_CustomerData.ts';
import { ServerDataSync_1_CustomerSettings } from '../../src/sync/units/OfflineDataSyncProc_1_CustomerSettings.ts';
import { ServerDataSync_InApp } from '../../src/sync/units/OfflineDataSyncProc_InApp.ts';
import { answer } from '../answer.ts';
import { cardButton } from '../content/cardButton.ts';
import { featureToggles } from '../content/featureToggles.ts';
import { staticContent } from '../content/staticContent.ts';
import { invitationTo as latestInvitationTo } from '../household/memberships.ts';
import { searchCategories } from '../leaflets/leafletContent.ts';
import { markRead, notificationsOf } from '../messages/notifications.ts';
import { homePageOrder } from '../offers/homePageOrder.ts';
import { signedIn } from '../sessions.ts';
import { customerData } from './customerData.ts';
import { type Customer, customerOf, customerWithNumber, sharesOf } from './customers.ts';

/**
 * In seconds: 10 × 60.
 */
const tenMinutes = 600;

/**
 * The number of messages comes from sharesOf, which gives 1 where no example person sets another
 * number. The language is that of the stored customer, not one that the phone sends.
 */
const messagesTo = (customer: Customer) =>
  notificationsOf(customer, sharesOf(customer).messages, languageOf(customer.locale));

/** The invitation to a household that waits for the customer. Without one the record is empty. */
function invitationTo(customer: Customer): HouseholdInvitationRec {
  const invitation = latestInvitationTo(customer.phoneNumber);
  const host = customerWithNumber(invitation?.host ?? '');
  // The host has to be a customer still: an invitation whose host cannot be found counts as none.
  if (!invitation || !host) return HouseholdInvitationRec();
  return HouseholdInvitationRec({
    HouseholdMemberId: invitation.id,
    HostCustomerId: host.id,
    MemberCustomerId: customer.id,
    HostName: host.firstName,
    HostPhoneNumber: host.phoneNumber,
  });
}

/**
 * Keeps the row that was changed last, as a whole: what a phone leaves out of it is lost to the customer's other phones.
 * The card is never taken from there: a phone could show anybody's.
 */
function takeRow(customer: Customer, sent: LocalCustomerRec): void {
  // Checked before the time, so a row with another card is refused even when it is too old to
  // count. Nothing has been changed by then.
  if (sent.CardNumber !== customer.cardNumber)
    throw new UserException('Zivrana.CustomerError', 'This is not the card of the customer');
  // A row of the same time is dropped too, so sending one twice does no harm. The times are
  // compared as they stand, so both sides have to write them in the same form. Dropping is no
  // error.
  if (sent.UpdatedOn <= customer.updatedOn) return;
  // Writes into the object that the list of customers holds, so nothing has to be put back. Fields
  // that are not named here, such as the tobacco answer and the phone number, stay as they are.
  Object.assign(customer, {
    firstName: sent.Firstname,
    storeId: sent.StoreId,
    locale: sent.Locale || 'pl-PL',
    hasNewLegalDocuments: sent.IsNewLegalDocumentsToApprove,
    startedFromMenu: sent.BlikStartingPoint,
    paysByPhone: sent.IsBlikFullSetUp,
    paysWithCard: sent.IsBlikPaymentOn,
    updatedOn: sent.UpdatedOn,
  } satisfies Partial<Customer>);
}

answer(ServerDataSync_1_CustomerSettings, ({ Notifications_CallbackList }, session) => {
  const customer = customerOf(session);
  // Comes before messagesTo, so that the list in this answer is drawn up after the marks are set.
  markRead(customer.id, Notifications_CallbackList);
  return {
    FeatureToggleConfig: featureToggles(),
    IsStoreSelected: customer.storeId !== 0,
    LegalDocShow: customer.hasNewLegalDocuments,
    ZivranaLogo: cardButton,
    MainPageOrder: homePageOrder,
    TabaccoSegmentationExist: customer.tobacco === 'to ask',
    NotificationList: messagesTo(customer),
    Invitation: invitationTo(customer),
    ResultCustomerData: customerData(customer),
    SyncValidityCustomSettings: tenMinutes,
  };
});

answer(ServerDataSync_InApp, ({ Notifications_CallbackList }, session) => {
  const customer = customerOf(session);
  markRead(customer.id, Notifications_CallbackList);
  return { FeatureToggleConfig: featureToggles(), NotificationList: messagesTo(customer) };
});

answer(ServerDataSync_CustomerData, ({ CustomerData }, session) => {
  const customer = customerOf(session);
  takeRow(customer, CustomerData);
  // Built from the stored customer and not from the sent row: a phone whose row was too old gets
  // the newer one back here.
  return {
    ResultCustomerData: customerData(customer),
    SyncStatus: [
      { SyncUnit: 'customer', IsSync: true },
      { SyncUnit: 'j4U', IsSync: false },
    ],
    IsSvg: true,
  };
});

answer(ServerDataSync_ChangeLanguage, ({ CustomerData }, session) => {
  // Called for its check alone: the id that it returns is not needed.
  signedIn(session);
  // Taken from the sent row, so the texts come in the new language even before the stored customer
  // has it.
  const language = languageOf(CustomerData.Locale);
  return { SearchCategoryList: searchCategories(language), StaticContentAttributes: staticContent(language) };
});

answer(Household_GetInvitation2, (_, session) => ({ Invitation: invitationTo(customerOf(session)) }));
