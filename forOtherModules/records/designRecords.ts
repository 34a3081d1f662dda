/*
 * Declares the record types for layouts, upload kinds, images and the popup that confirms a
 * deletion. Dictionaries come in three shapes: full list rows, records with one required text, and
 * the Id and Label pair shared by the voucher types. Images are described by address, with
 * NewImageStrRec also able to carry the bytes.
 */
import { listRow } from '../../src/model/commonRecords.ts';
import { single } from '../../src/model/wrapper.ts';
import { binary, boolean, integer, longInteger, required, text } from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';

export const LayoutTypeRec = record('LayoutTypeRec', listRow);
export const TypeOfUploadRec = record('TypeOfUploadRec', listRow);
export const PriceTagTypeRec = record('PriceTagTypeRec', listRow);
export const ProductCard_SizeRec = single('ProductCard_SizeRec', { Class: required(text()) });
export const ProductCard_RibbonTypeRec = single('ProductCard_RibbonTypeRec', { Class: required(text()) });
/** What a ring of the countdown counts: hours or minutes. */
export const JolteramaTimeTypeRec = single('JolteramaTimeTypeRec', { Id: required(text()) });
export const ErrorTypeRec = single('ErrorTypeRec', { Key: required(text()) });

/**
 * Both voucher types below use this one object, so a field added here reaches both. Their Id is
 * text, not a number.
 */
const labelled = { Id: required(text()), Label: required(text()) };
export const VoucherLayoutRec = record('VoucherLayoutRec', labelled);
export const VoucherSizeRec = record('VoucherSizeRec', labelled);

/**
 * as const keeps the three strings as literal types, so a misspelt colour can be caught when
 * compiling instead of passing as a plain string.
 */
export const BackgroundColor = { yellow: 'yellow', yellowHeader: 'yellowHeader', white: 'white' } as const;
export const BackgroundColorRec = record('BackgroundColorRec', {
  Label: required(text()),
  Order: required(integer()),
});

export const NewImageStrRec = record('NewImageStrRec', {
  Url: text(),
  Binary: binary(),
  BinaryName: text(),
});

export const ImageInfoStrRec = record('ImageInfoStrRec', {
  ImageUrl: text(),
  OriginalImageUrl: text(),
  BackgroundColor: text(),
  IsActive: boolean(),
});

/**
 * Ties an image to its product through the required ProductId. The addresses are named URL and
 * OriginalURL here, but ImageUrl and OriginalImageUrl in ImageInfoStrRec, so copying between the
 * two needs a mapping.
 */
export const ProductImageInfoRec = record('ProductImageInfoRec', {
  ProductId: required(longInteger()),
  IsActive: boolean(),
  URL: text(),
  OriginalURL: text(),
  BackgroundColor: text(),
  S3Key: text(),
});

export const GalleryImageRec = record('GalleryImageRec', { URL: text(), GUID: text(), Order: integer() });

export const ConfirmDeletePopupRec = record('ConfirmDeletePopupRec', {
  ShowPopup: boolean(),
  ElementName: text(),
  ItemId: longInteger(),
});
