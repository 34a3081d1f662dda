/*
 * Declares the structure in which a loyalty action travels with its translations and its content.
 * The content comes as a list whose items hold a LanguageId and the widget, popup, page and wallet
 * parts from the shared model.
 */
import {
  PageStrRec,
  PopupStrRec,
  WalletStrRec,
  WidgetStrRec,
} from '../../src/model/offers/loyaltyActionRecords.ts';
import { single } from '../../src/model/wrapper.ts';
import { integer, list, longInteger, required, text } from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';

export const LAFieldTypeRec = single('LAFieldTypeRec', { Type: required(text()) });

/**
 * widgetStr starts with a small letter, unlike its neighbours, and keys are case-sensitive. It is
 * also the one nested part marked as required.
 */
export const LoyaltyContentManagerStrRec = record('LoyaltyContentManagerStrRec', {
  LanguageId: integer(),
  widgetStr: required(WidgetStrRec),
  PopupStr: PopupStrRec,
  PageStr: PageStrRec,
  WalletStr: WalletStrRec,
});

export const LoyaltyActionRec = record('LoyaltyActionRec', { Id: longInteger() });
export const LoyaltyActionTranslateRec = record('LoyaltyActionTranslateRec', { Id: longInteger() });
export const LoyaltyActionStrRec = record('LoyaltyActionStrRec', {
  LoyaltyAction: LoyaltyActionRec,
  LoyaltyActionTranslation: list(LoyaltyActionTranslateRec),
  LoyaltyContentManagerStr: list(LoyaltyContentManagerStrRec),
});
