import { FeatureToggle } from '../../model/configuration/FeatureToggle.ts';
import type { Language } from '../../model/configuration/Language.ts';
import { MainSyncUnit } from '../../model/configuration/MainSyncUnit.ts';
import { LoyaltyActionContentRec } from '../../model/offers/LoyaltyActionContentRec.ts';
import {
  LocalLoyaltyAction,
  LocalLoyaltyActionRec,
  replaceLoyaltyAction,
} from '../../phoneData/content/LocalLoyaltyAction.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { integer, list } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';
import { syncProcedure } from '../queue/syncProcedure.ts';
import { syncUnit } from '../queue/syncUnit.ts';

/** The loyalty action of the day with its texts in one language. Without texts there is none. */
export const LoyalityAction_SyncRec = record('LoyalityAction_SyncRec', {
  ...LocalLoyaltyActionRec.fields,
  LoyaltyActionContentList: list(LoyaltyActionContentRec),
});
export type LoyalityAction_SyncRec = RecordOf<typeof LoyalityAction_SyncRec>;

export const ServerDataSync_6_Loyalty = serverCall('Zivrana_Sync/ActionServerDataSync_6_Loyalty', {
  inputs: { LanguageId: integer<Language>() },
  outputs: { LoyalityAction_Sync: LoyalityAction_SyncRec, SyncValidity_Loyality: integer() },
});

const OfflineDataSync_6_Loyality = syncUnit({
  timedAs: MainSyncUnit.Loyality,
  validity: 'SyncValidity_Loyality',
  isInLanguage: 'named',
  table: LocalLoyaltyAction,
  ask: () => ServerDataSync_6_Loyalty({ LanguageId: Zivrana.LanguageId.peek() }),
  async write({ LoyalityAction_Sync }) {
    const { LoyaltyActionContentList: texts, ...action } = LoyalityAction_Sync;
    await replaceLoyaltyAction(action, texts);
  },
});

/** The loyalty action in the app's language. There is one at a time. */
export const OfflineDataSyncProc_6_Loyality = syncProcedure({
  semaphore: Zivrana.IsSemaphoreLoyality,
  inProgress: Zivrana.IsSynchronize_Loyality,
  toggle: FeatureToggle.LoayltyAction,
  run: OfflineDataSync_6_Loyality,
});
