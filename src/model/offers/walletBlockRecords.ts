import { boolean, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';
import { PopupStrRec as OffersPopupStrRec } from './loyaltyActionRecords.ts';

// The inputs of the wallet's blocks. Two records of the loyalty action's texts have the same names, and other fields.

export const WidgetStrRec = record('VQM_Pattern.WidgetStrRec', {
  Widget_AfterRedBubble: text(),
  Widget_BeforeRedBubble: text(),
  Widget_TextGreeting: text(),
  Widget_Smallicon: text(),
  Widget_ShowSmallIcon: boolean(),
  Widget_UserName: text(),
  Wifget_SecondaryText: text(),
  Widget_ShowSecondaryText: boolean(),
  Widget_ShowCurrency: boolean(),
});
export type WidgetStrRec = RecordOf<typeof WidgetStrRec>;

const { Popup_EnableSticker, ...texts } = OffersPopupStrRec.fields;
export const PopupStrRec = record('VQM_Pattern.PopupStrRec', texts);
export type PopupStrRec = RecordOf<typeof PopupStrRec>;
