import { binary, boolean, integer, longInteger, required, text } from '../runtime/values/fields.ts';
import { record } from '../runtime/values/record.ts';

// What the back office keeps about the design of cards and pictures. The app draws nothing from these.

/** What one price tag shows, already worded. */
export const PriceTagStructureRec = record('PriceTagStructureRec', {
  HeaderText: text(),
  FooterText: required(text()),
  HeaderTextIsStrikethrough: boolean(),
  IntegerValue: text(),
  DecimalsValue: text(),
  Unit: text(),
  isWider: boolean(),
});

const row = { Id: integer(), Label: text(), Order: integer(), Is_Active: boolean() };

export const LayoutTypeRec = record('LayoutTypeRec', row);
export const TypeOfUploadRec = record('TypeOfUploadRec', row);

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
