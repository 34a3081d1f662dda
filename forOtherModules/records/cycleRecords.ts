/*
 * Declares the record types for promotion cycles and QORM entries, in three forms: rows for
 * display, headers and structures for synchronising, and a history entry. The display rows carry
 * status and labels as ready text beside the bare record, which holds just an Id. The
 * synchronising structure instead nests lists of action and SPP ids.
 */
import { listRow } from '../../src/model/commonRecords.ts';
import {
  boolean,
  dateTime,
  integer,
  list,
  longInteger,
  required,
  text,
} from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';

export const RecommenderStatusRec = record('RecommenderStatusRec', {
  ...listRow,
  Style: text(),
  IsPoolOfOffers: boolean(),
  WorkWithRecommender: boolean(),
  WorkWithoutRecommender: boolean(),
});

export const CycleRec = record('CycleRec', { Id: longInteger() });
/**
 * Being nested again in Cycle_StrRec, this puts the id of a row two levels down:
 * row.Cycle.Cycle.Id, with the label at row.Cycle.StatusLable.
 */
export const TextTextCycleRecord = record('TextTextCycleRecord', {
  StatusLable: text(),
  StatusStyle: text(),
  Cycle: CycleRec,
});
export const Cycle_StrRec = record('Cycle_StrRec', {
  Cycle: TextTextCycleRecord,
  SinglePromotions: text(),
  Actions: text(),
  NeedAttentionText: text(),
  NeedAttentionCount: integer(),
});

export const QORMRec = record('QORMRec', { Id: longInteger() });
/**
 * Unlike Cycle_StrRec, this keeps the status texts beside the record, so the id is at row.QORM.Id.
 */
export const QORM_StrRec = record('QORM_StrRec', {
  QORM: QORMRec,
  StatusLable: text(),
  StatusStyle: text(),
  WeekId: longInteger(),
  WeekLable: text(),
  TypeLable: text(),
  SingleProductPromotions: text(),
  Actions: text(),
  NeedAttention: integer(),
  LeafletName: text(),
  LeafletStartOn: dateTime(),
  LeafletEndOn: dateTime(),
  ThumbnailURL: text(),
});

export const EnvCycleHeaderRec = record('EnvCycleHeaderRec', {
  CycleId: longInteger(),
  CycleName: text(),
  RecommenderStatus: text(),
  StartDateCycle: dateTime(),
  EndDateCycle: dateTime(),
  IsActive: boolean(true),
  IsPoolOfOffers: boolean(),
  IsForDelete: boolean(),
});

export const EnvSyncActionRec = record('EnvSyncActionRec', { ActionId: longInteger() });
export const EnvSyncSppRec = record('EnvSyncSppRec', { SppId: longInteger() });
export const EnvSyncActionList = list(EnvSyncActionRec);
export const EnvSyncSppList = list(EnvSyncSppRec);
/**
 * Shares the cycle's name, status, dates and the true given to IsActive with EnvCycleHeaderRec,
 * but has no CycleId. A change to one of the shared fields must be made in both.
 */
export const EnvSyncCycleRec = record('EnvSyncCycleRec', {
  RecommenderStatus: text(),
  CycleName: text(),
  StartDateCycle: dateTime(),
  EndDateCycle: dateTime(),
  IsActive: boolean(true),
  Actions: EnvSyncActionList,
  Spps: EnvSyncSppList,
});

/**
 * StartDate and EndDate are text here, although CreatedOn is a date and time, so they need parsing
 * before they can be compared as dates.
 */
export const HistoryRec = record('HistoryRec', {
  Id: required(longInteger()),
  CarouselId: longInteger(),
  LoyaltyActionId: longInteger(),
  RecommenderStatusId: integer(),
  LeafletStatusId: integer(),
  CreatedBy: integer(),
  CreatedOn: dateTime(),
  IsActive: boolean(),
  IsForDelete: boolean(),
  AutomaticProcessName: text(),
  StartDate: text(),
  EndDate: text(),
  Order: integer(),
});
