import type { Language } from '../../../model/configuration/Language.ts';
import { CustomerRec } from '../../../model/customer/customerRecords.ts';
import { ReceiptDetailsDTORec } from '../../../model/receipts/ReceiptDetailsDTORec.ts';
import { StoreDTORec } from '../../../model/receipts/StoreDTORec.ts';
import { wrapper } from '../../../model/wrapper.ts';
import { serverCall } from '../../../runtime/calls/serverCall.ts';
import {
  boolean,
  integer,
  list,
  longInteger,
  required,
  text,
  type ValuesOf,
} from '../../../runtime/values/fields.ts';
import { TicketsRec } from '../../ticketRecords.ts';
import { DirectLinkFormRec, ItemFormFileldsRec } from './formRecords.ts';

const block = 'VQM_BOK_MCW/Form/Form';

/** What the form is about. */
const variables = {
  ItemId: longInteger(),
  IsStep1: boolean(),
  /** "0" without a receipt. */
  ReceiptsId: text(),
  IsArchive: boolean(),
  LanguageId: integer<Language | 0>(),
};
export type FormVariables = ValuesOf<typeof variables>;

export const DataActionGetDirectLinks = serverCall(`${block}/DataActionGetDirectLinks`, {
  version: 'emeNFDyxGPjM_CFNZtwWSQ',
  variables,
  outputs: { Response: DirectLinkFormRec },
});

export const DataActionGetFormFieldsVisibility = serverCall(`${block}/DataActionGetFormFieldsVisibility`, {
  version: 'b5Aq80H2BVI_TVQiY31qUA',
  variables,
  outputs: { Response: required(list(ItemFormFileldsRec)), hasVisibleFields: boolean() },
});

/** The names of the topics above this one, and its own description as markup. */
export const DataActionGetFormParentItem = serverCall(`${block}/DataActionGetFormParentItem`, {
  version: 'PPFOXCo3a0eB-T8tI1oojw',
  variables,
  outputs: {
    TypeEn: text(),
    TypePL: text(),
    CategoryEN: text(),
    CategoryPL: text(),
    Description_PL: text(),
    Description_En: text(),
  },
});

export const DataActionGetReceiptProducts = serverCall(`${block}/DataActionGetReceiptProducts`, {
  version: 'tf-m2JJmJKPiSIaJWP39Ow',
  variables,
  outputs: { ReceiptDetailsDTO: ReceiptDetailsDTORec, Store: StoreDTORec, ErrorMessage: text() },
});

/** The signed-in customer, in a list of one. */
export const ScreenDataSetGetCustomerByIGUID = serverCall(`${block}/ScreenDataSetGetCustomerByIGUID`, {
  version: 'iuK5OzIpwSLpBExfVxya-w',
  variables,
  max: 1,
  outputs: { List: list(wrapper('Customer', CustomerRec)) },
});

/** Files a complaint, or replaces the one with the same `SubmissionId`, including its photos. */
export const Customer_SaveTicketForm = serverCall(`${block}/ActionCustomer_SaveTicketForm`, {
  version: 'egfqXCvVSzhZ2wwJq1oT_g',
  inputs: { ComplaintForm: TicketsRec, ImagesIds: list(longInteger()) },
  // An answer without `IsWarning` must not count as success.
  outputs: { WarningMessage: text(), IsWarning: required(boolean()) },
});
