import { wrapper } from '../../src/model/wrapper.ts';
import { activityVariables } from '../../src/phoneData/activity/activityVariables.ts';
import { LocalLastSync } from '../../src/phoneData/content/LocalLastSync.ts';
import { LocalLoyalityWallet } from '../../src/phoneData/content/LocalLoyalityWallet.ts';
import { GetLoyaltyText } from '../../src/phoneData/content/LocalLoyaltyAction.ts';
import { LocalStaticContent, LocalStaticContentRec } from '../../src/phoneData/content/LocalStaticContent.ts';
import { ShakedOffer1 } from '../../src/phoneData/offers/LocalJ4y.ts';
import { noDateTime } from '../../src/runtime/values/dateTime.ts';

/** The offer that the second shake game gave. */
export const ShakedOffer2 = ShakedOffer1;

export const GetLoyaltyTextValueFromDb = GetLoyaltyText;

const LocalLoyalityWalletRecord = wrapper('LocalLoyalityWallet', LocalLoyalityWallet.record);

/** By the row's own `Id`; a wallet of defaults when there is none. */
export const Get_LocalLoyalityWallet = async (Id: number) =>
  LocalLoyalityWalletRecord.fromStructure(await LocalLoyalityWallet.get(Id));

/** False once an entry of the activity log has shown that the sign-in went backwards. */
export const CheckActivityStepIsValid = () => activityVariables.ActivityStepIsValid.value;

export async function GetLastSync(SyncUnit: string): Promise<string> {
  const [row] = await LocalLastSync.rows({ where: { SyncUnit }, limit: 1 });
  return row?.LastSync ?? noDateTime;
}

export const StaticContentType = {
  Description: 'Description',
  Image: 'Image',
  ExternalURL: 'ExternalURL',
} as const;
export type StaticContentType = (typeof StaticContentType)[keyof typeof StaticContentType];

function kindOf(content: LocalStaticContentRec): StaticContentType | '' {
  if (content.IsRedirectToExternalURL) return StaticContentType.ExternalURL;
  if (content.ShowImage) return StaticContentType.Image;
  return content.ShowDescription ? StaticContentType.Description : '';
}

/** What an attribute shows; everything is empty for one without content. */
export async function GetStaticAttributeContent(AttributeId = 0) {
  const [row = LocalStaticContentRec()] = await LocalStaticContent.rows({ where: { AttributeId } });
  const { Description, ImageUrl: ImgUrl, ImageData: ImgData, ExternalURL } = row;
  return { Description, ImgUrl, ImgData, ContetnType: kindOf(row), ExternalURL };
}
