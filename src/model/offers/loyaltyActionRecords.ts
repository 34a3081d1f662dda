import { boolean, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

// The texts of the loyalty action, one record a place where they stand. The phone gets them one by one: the
// name of a field is the `FieldType` of its text.

/** The wallet's widget on the home screen. */
export const WidgetStrRec = record('WidgetStrRec', {
  Widget_AfterRedBubble: text(),
  Widget_BeforeRedBubble: text(),
  Widget_TextGreeting: text(),
  Widget_Smallicon: text(),
  Widget_ShowSmallIcon: boolean(),
  Widget_ShowSecondaryText: boolean(),
  Widget_SecondaryText: text(),
  Widget_ShowCurrency: boolean(),
});
export type WidgetStrRec = RecordOf<typeof WidgetStrRec>;

/** The popup that opens from the widget. */
export const PopupStrRec = record('PopupStrRec', {
  Popup_headline: text(),
  Popup_TextforDedline: text(),
  Popup_TextforStiker: text(),
  Popup_textUnderBtn: text(),
  Popup_ShowDedline: boolean(),
  Popup_ShowTextforStiker: boolean(),
  Popup_TextWithAmount: text(),
  Popup_ShowSecondaryText: boolean(),
  Popup_SecondaryText: text(),
  Popup_ShowCurrency: boolean(),
  Popup_EnableSticker: boolean(true),
});
export type PopupStrRec = RecordOf<typeof PopupStrRec>;

/** The page with everything about the wallets. */
export const PageStrRec = record('PageStrRec', {
  Page_TextwithAmount: text(),
  Page_TextforDedline: text(),
  Page_TextforStiker: text(),
  Page_showFAQ: boolean(),
  Page_showLegacy: boolean(),
  Page_ShowTextforStiker: boolean(),
  Page_ShowDedline: boolean(),
  Page_MainIcon: text(),
  Page_ShowSecondaryText: boolean(),
  Page_SecondaryText: text(),
  Page_Title: text(),
  Page_Headline: text(),
  Page_FAQCategory: text(),
  Page_Description: text(),
  Page_Image1: text(),
  Page_Image2: text(),
  Page_Image3: text(),
  Page_Video: text(),
  Page_ShowCurrency: boolean(),
  Page_TextHeadline: text(),
});
export type PageStrRec = RecordOf<typeof PageStrRec>;

/** Which wallets belong to the action. They come as `Wallet_First` and `Wallet_Second`. */
export const WalletStrRec = record('WalletStrRec', { First: text(), Second: text() });
export type WalletStrRec = RecordOf<typeof WalletStrRec>;
