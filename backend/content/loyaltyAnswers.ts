import { ServerDataSync_6_Loyalty } from '../../src/sync/units/OfflineDataSyncProc_6_Loyality.ts';
import { ServerDataSync_8_LoyalityWallet } from '../../src/sync/units/OfflineDataSyncProc_8_LoyalityWallet.ts';
import { answer } from '../answer.ts';
import { dateOf, today } from '../calendar.ts';
import { customerOf, sharesOf } from '../customers/customers.ts';
import { inLanguage } from '../inLanguage.ts';
import { pictureOf } from '../pictures/pictureOf.ts';
import { loyaltyTexts, wallets } from './loyaltyTexts.ts';

const hour = 3600;
const fiveMinutes = 300;

answer(ServerDataSync_6_Loyalty, ({ LanguageId }, session) => {
  customerOf(session);
  const pictures = [
    pictureOf.banner('thanks', LanguageId),
    pictureOf.banner('breakfast', LanguageId),
    pictureOf.banner('birthday', LanguageId),
  ] as const;
  const [PrimaryImageURL, SecondaryImageURL, ThirdImageURL] = pictures;
  const texts: Record<string, string> = {
    ...Object.fromEntries(
      Object.entries(loyaltyTexts).map(([field, text]) => [field, inLanguage(LanguageId, text)]),
    ),
    Page_Image1: PrimaryImageURL,
    Page_Image2: SecondaryImageURL,
    Page_Image3: ThirdImageURL,
  };
  return {
    LoyalityAction_Sync: {
      Id: 1,
      LeafletStatusId: 1,
      IsActive: true,
      PublicationStartDate: `${dateOf(today() - 10)}T00:00:00`,
      PublicationEndDate: `${dateOf(today() + 20)}T23:59:59`,
      PrimaryImageURL,
      PrimaryOriginalImageUrl: PrimaryImageURL,
      PrimaryImageS3Key: '',
      SecondaryImageURL,
      SecondaryOriginalImageUrl: SecondaryImageURL,
      SecondaryImageS3Key: '',
      ThirdImageURL,
      ThirdOriginalImageUrl: ThirdImageURL,
      ThirdImageS3Key: '',
      FaqCategory: 1,
      Title: texts.Page_Title ?? '',
      Description: texts.Page_Headline ?? '',
      PrimaryVideoUrl: '',
      LoyaltyActionContentList: Object.entries(texts).map(([FieldType, Value]) => ({ FieldType, Value })),
    },
    SyncValidity_Loyality: hour,
  };
});

/** What has come in today: the balance grows every ten minutes, as if the household were shopping. */
const purchasesToday = () => new Date().getHours() * 6 + Math.floor(new Date().getMinutes() / 10);

answer(ServerDataSync_8_LoyalityWallet, (_, session) => {
  const customer = customerOf(session);
  const isNewcomer = sharesOf(customer).messages < 5;
  const grosze = isNewcomer ? 0 : 1240 + (customer.id % 10) * 310 + purchasesToday() * 35;
  return {
    WalletBalanceList: [
      { WalletId: wallets.first, Balance: grosze / 100 },
      { WalletId: wallets.second, Balance: isNewcomer ? 0 : 6 + Math.floor(purchasesToday() / 12) },
    ],
    SyncValidity_LoyalityWallet: fiveMinutes,
  };
});
