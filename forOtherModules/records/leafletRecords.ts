/*
 * Declares the record types for leaflets and their versions, for editing, listing, import and
 * synchronising. A version points to its leaflet by LeafletId, and the pack joins it with its
 * stores and a new image. The synchronising form leaves out numeric version and leaflet ids and
 * nests its offers and stores as lists.
 */
import { listRow } from '../../src/model/commonRecords.ts';
import { StoreRec } from '../../src/model/stores/StoreRec.ts';
import { boolean, dateTime, integer, list, longInteger, text } from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';
import { NewImageStrRec } from './designRecords.ts';

export const LeafletStatusRec = record('LeafletStatusRec', { ...listRow, Style: text() });
export const LeafletTypeRec = record('LeafletTypeRec', listRow);
export const LeafletVersionTypeRec = record('LeafletVersionTypeRec', listRow);

export const LeafletRec = record('LeafletRec', { Id: longInteger(), Name: text() });

/**
 * Shared by the stored version and the synchronised one, so that name, dates and activity stay
 * alike in both.
 */
const version = { Name: text(), StartDate: dateTime(), EndDate: dateTime(), IsActive: boolean() };
export const LeafletVersionRec = record('LeafletVersionRec', {
  Id: longInteger(),
  LeafletId: longInteger(),
  ...version,
});

export const LeafletVersionPackRec = record('LeafletVersionPackRec', {
  LeafletVersion: LeafletVersionRec,
  StoreList: list(StoreRec),
  NewImageStr: NewImageStrRec,
  IsExcelBlocked: boolean(),
  StoreCount: integer(),
});

export const LeafletSaveResultRec = record('LeafletSaveResultRec', {
  LeafletVersionIdOld: longInteger(),
  LeafletVersionIdNew: longInteger(),
});

/**
 * LeafletId is text here but LeafletRec.Id is a long integer, so a strict comparison of the two
 * needs a conversion first.
 */
export const LeafletListRec = record('LeafletListRec', {
  LeafletName: text(),
  LeafletId: text(),
  Selected: boolean(),
});

export const LeafletWithStatusRec = record('LeafletWithStatusRec', {
  Leaflet: LeafletRec,
  VersionsCount: integer(),
});

export const Excel_Import_LeafletVersionToStoreRec = record('Excel_Import_LeafletVersionToStoreRec', {
  MPK: text(),
  MIASTO: text(),
  ADRES: text(),
  KODPOCZTOWY: text(),
});

export const EnvSyncLeafletVersionToOfferRec = record('EnvSyncLeafletVersionToOfferRec', {
  ActionId: longInteger(),
  SppId: longInteger(),
  IsAction: boolean(),
  IsActive: boolean(),
});

export const EnvSyncLeafletVersionToStoreRec = record('EnvSyncLeafletVersionToStoreRec', {
  StoreCode: text(),
});

/**
 * Its stores are identified by StoreCode, while its offers carry ActionId and SppId with the flag
 * IsAction beside them.
 */
export const EnvSyncLeafletVarsionRec = record('EnvSyncLeafletVarsionRec', {
  ...version,
  EnvSyncLeafletVersionToOfferList: list(EnvSyncLeafletVersionToOfferRec),
  EnvSyncLeafletVersionToStoreList: list(EnvSyncLeafletVersionToStoreRec),
});
