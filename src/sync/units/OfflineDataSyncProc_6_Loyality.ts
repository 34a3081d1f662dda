import type { Language } from '../../model/Language.ts';
import { LoyaltyActionContentRec } from '../../model/offers/LoyaltyActionContentRec.ts';
import { integer, list } from '../../runtime/fields.ts';
import { type RecordOf, record } from '../../runtime/record.ts';
import { serverCall } from '../../runtime/serverCall.ts';
import { LocalLoyaltyActionRec } from '../../store/content/LocalLoyaltyAction.ts';

/** The loyalty action of the day with its texts in one language. Without texts there is none. */
export const LoyalityAction_SyncRec = record('LoyalityAction_SyncRec', {
  ...LocalLoyaltyActionRec.fields,
  LoyaltyActionContentList: list(LoyaltyActionContentRec),
});
export type LoyalityAction_SyncRec = RecordOf<typeof LoyalityAction_SyncRec>;

export const ServerDataSync_6_Loyalty = serverCall('Zivrana_Sync/ActionServerDataSync_6_Loyalty', {
  version: 'cvxsbZBJFBbRU792Jt4dbQ',
  inputs: { LanguageId: integer<Language>() },
  outputs: { LoyalityAction_Sync: LoyalityAction_SyncRec, SyncValidity_Loyality: integer() },
});
