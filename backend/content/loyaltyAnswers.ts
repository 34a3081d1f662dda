import type { Language } from '../../src/model/configuration/Language.ts';
import {
  LoyalityAction_SyncRec,
  ServerDataSync_6_Loyalty,
} from '../../src/sync/units/OfflineDataSyncProc_6_Loyality.ts';
import { ServerDataSync_8_LoyalityWallet } from '../../src/sync/units/OfflineDataSyncProc_8_LoyalityWallet.ts';
import { answer } from '../answer.ts';
import { dateOf, today } from '../calendar.ts';
import { type Customer, customerOf, customerWithNumber, sharesOf } from '../customers/customers.ts';
import { membershipOf } from '../household/memberships.ts';
import { inLanguage } from '../inLanguage.ts';
import { pictureOf } from '../pictures/pictureOf.ts';
import { remembered } from '../remembered.ts';
import { signedIn } from '../sessions.ts';
import { loyaltyTexts, wallets } from './loyaltyTexts.ts';

const hour = 3600;
const fiveMinutes = 300;

/** The present loyalty action, with its texts under the names of the fields that they fill. */
function loyaltyAction(language: Language): LoyalityAction_SyncRec {
  const texts = Object.entries(loyaltyTexts).map(([field, text]) => [field, inLanguage(language, text)]);
  const [first, second, third] = ['thanks', 'tableware', 'birthday'].map((name) =>
    pictureOf.banner(name, language),
  );
  const content: Record<string, string> = {
    ...Object.fromEntries(texts),
    Page_Image1: first,
    Page_Image2: second,
    Page_Image3: third,
  };
  return LoyalityAction_SyncRec({
    Id: 1,
    IsActive: true,
    PublicationStartDate: `${dateOf(today() - 10)}T00:00:00`,
    PublicationEndDate: `${dateOf(today() + 20)}T23:59:59`,
    PrimaryImageURL: first,
    SecondaryImageURL: second,
    ThirdImageURL: third,
    FaqCategory: 1,
    Title: content.Page_Title,
    Description: content.Page_Headline,
    LoyaltyActionContentList: Object.entries(content).map(([FieldType, Value]) => ({ FieldType, Value })),
  });
}

answer(ServerDataSync_6_Loyalty, ({ LanguageId }, session) => {
  signedIn(session);
  return { LoyalityAction_Sync: loyaltyAction(LanguageId), SyncValidity_Loyality: hour };
});

/** When the example wallets were opened. */
const began = remembered('walletsBegan', () => Date.now());
/** Balances grow by one purchase every ten minutes, and are never spent. */
const purchases = () => Math.max(0, Math.floor((Date.now() - began.value) / 600_000));

/** A household collects on its host's account. */
const collectorFor = (customer: Customer) =>
  customerWithNumber(membershipOf(customer.phoneNumber)?.host ?? '') ?? customer;

answer(ServerDataSync_8_LoyalityWallet, (_, session) => {
  const collector = collectorFor(customerOf(session));
  const isNewcomer = sharesOf(collector).messages < 5;
  const grosze = isNewcomer ? 0 : 1240 + (collector.id % 10) * 310 + purchases();
  return {
    WalletBalanceList: [
      { WalletId: wallets.first, Balance: grosze / 100 },
      { WalletId: wallets.second, Balance: isNewcomer ? 0 : 6 + Math.floor(purchases() / 100) },
    ],
    SyncValidity_LoyalityWallet: fiveMinutes,
  };
});
