/*
 * Declares the shapes of images, of layout and upload types and of the popup that confirms a
 * deletion.
 */
import { listRow } from '../model/commonRecords.ts';
import { binary, boolean, integer, longInteger, required, text } from '../runtime/values/fields.ts';
import { record } from '../runtime/values/record.ts';

export const LayoutTypeRec = record('LayoutTypeRec', listRow);

export const TypeOfUploadRec = record('TypeOfUploadRec', listRow);

/**
 * Has room for an address and for the bytes, and does not itself demand that just one is filled.
 */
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
 * ProductId is the one field marked as required. The image's address and its original one are held
 * apart.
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
