import { boolean, integer, longInteger, text } from '../../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../../runtime/values/record.ts';

/** How the form shows one of its fields. */
export const FormFieldRec = record('FormFieldRec', {
  Name: text(),
  IsVisible: boolean(),
  Order: integer(),
  IsMandatory: boolean(),
});
export type FormFieldRec = RecordOf<typeof FormFieldRec>;

/** The fields that each topic switches on for itself. */
export const FormItemsVisibilityRec = record('FormItemsVisibilityRec', {
  StoreName: FormFieldRec,
  TicketNumber: FormFieldRec,
  CashRegisterNumber: FormFieldRec,
  Date: FormFieldRec,
  Whenthestorewasvisited: FormFieldRec,
  Exactnameoftheproduct: FormFieldRec,
  Expirationdate: FormFieldRec,
  Batchnumber: FormFieldRec,
  Manufacturer_sname: FormFieldRec,
  Bracodefromthepackaging: FormFieldRec,
  Dateoforder: FormFieldRec,
  Finenumber: FormFieldRec,
  Carregistrationnumber: FormFieldRec,
  Content: FormFieldRec,
  CustomerName: FormFieldRec,
  KXcardNumber: FormFieldRec,
  PreferredFormContactId: FormFieldRec,
  Consenttoecode: FormFieldRec,
});
export type FormItemsVisibilityRec = RecordOf<typeof FormItemsVisibilityRec>;
export type FormFieldName = keyof FormItemsVisibilityRec;

/** A topic's setting for one field. */
export const ItemFormFileldsRec = record('ItemFormFileldsRec', {
  Id: longInteger(),
  ItemsId: longInteger(),
  ...FormFieldRec.fields,
});
export type ItemFormFileldsRec = RecordOf<typeof ItemFormFileldsRec>;

/** A page outside the app that may answer the question before it is sent. */
export const DirectLinkFormRec = record('DirectLinkFormRec', {
  IsVisible: boolean(),
  Label_PL: text(),
  Label_EN: text(),
  URL: text(),
});
export type DirectLinkFormRec = RecordOf<typeof DirectLinkFormRec>;
