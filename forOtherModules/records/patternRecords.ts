/*
 * Gives field sets borrowed from the offer and design records new record names with a module
 * prefix. The prefix keeps names unique across modules, while records.test.ts compares just the
 * part after the last dot with the export: VQM_Pattern.PageStrRec is checked as PageStrRec.
 */
import {
  PageStrRec as OffersPageStrRec,
  WalletStrRec as OffersWalletStrRec,
} from '../../src/model/offers/loyaltyActionRecords.ts';
import { single } from '../../src/model/wrapper.ts';
import { required, text } from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';
import * as cards from './designRecords.ts';

// The patterns have records of their own that are called like those of other modules.

export const PageStrRec = record('VQM_Pattern.PageStrRec', OffersPageStrRec.fields);
export const WalletStrRec = record('VQM_Pattern.WalletStrRec', OffersWalletStrRec.fields);
export const VoucherSizeRec = record('VQM_KELW_Pat.VoucherSizeRec', cards.VoucherSizeRec.fields);
export const ProductCard_SizeRec = record(
  'VQM_KELW_Pat.ProductCard_SizeRec',
  cards.ProductCard_SizeRec.fields,
);
export const ProductCard_RibbonTypeRec = record(
  'VQM_KELW_Pat.ProductCard_RibbonTypeRec',
  cards.ProductCard_RibbonTypeRec.fields,
);

export const ContentStrRec = record('ContentStrRec', {
  Image1: text(),
  Image2: text(),
  Image3: text(),
  Video: text(),
});

/**
 * Identified by a text called Key, not by an Id.
 */
export const ScreenErrorTypeRec = single('ScreenErrorTypeRec', { Key: required(text()) });
