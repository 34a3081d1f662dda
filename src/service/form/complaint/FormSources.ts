import { createModel, signal } from '@preact/signals-core';
import { Language } from '../../../model/configuration/Language.ts';
import { LocalCardNumber_Get } from '../../../phoneData/customer/cardNumber.ts';
import { sessionIsOpening } from '../../../runtime/calls/session.ts';
import { FeedbackMessage_Type, showFeedback } from '../../../runtime/work/feedback.ts';
import { tolerate } from '../../../runtime/work/run.ts';
import { FieldRule } from '../fields/FieldRule.ts';
import { type GatheredStores, type StoreEntry, storeEntry } from '../fields/storeEntries.ts';
import type { Complaint } from './Complaint.ts';
import {
  DataActionGetDirectLinks,
  DataActionGetFormFieldsVisibility,
  DataActionGetFormParentItem,
  DataActionGetReceiptProducts,
  type FormVariables,
  ScreenDataSetGetCustomerByIGUID,
} from './formCalls.ts';
import { DirectLinkFormRec, type FormItemsVisibilityRec } from './formRecords.ts';
import { customerFacts, receiptFacts } from './knownFacts.ts';

/** What the form asks for, and what the app fills in by itself. */
export const FormSources = createModel((about: FormVariables, complaint: InstanceType<typeof Complaint>) => {
  const FormItemsVisibility = signal<FormItemsVisibilityRec>();
  const DirectLink = signal(DirectLinkFormRec());
  const description = signal('');
  const stores = signal<readonly StoreEntry[]>([]);
  /** Those on the receipt, for whoever complains about one of them. */
  const products = signal<readonly string[]>([]);
  const isPolish = about.LanguageId === Language.PL;
  const hasReceipt = about.ReceiptsId !== '0';

  const GetFormFieldsVisibility = async () => {
    const { Response } = await DataActionGetFormFieldsVisibility(about);
    // Nobody should write before the phone can keep it.
    await sessionIsOpening();
    await complaint.restoreCardNumber();
    FormItemsVisibility.value = FieldRule(Response);
  };

  const GetFormParentItem = async () => {
    const item = await DataActionGetFormParentItem(about);
    complaint.suggest({
      WhyamIcontactingBOK: isPolish ? item.TypePL : item.TypeEn,
      Reporttype: isPolish ? item.CategoryPL : item.CategoryEN,
    });
    description.value = isPolish ? item.Description_PL : item.Description_En;
  };

  const GetDirectLinks = async () => {
    DirectLink.value = (await DataActionGetDirectLinks(about)).Response;
  };

  const GetReceiptProducts = async () => {
    if (!hasReceipt) return;
    const { ReceiptDetailsDTO, Store, ErrorMessage } = await DataActionGetReceiptProducts(about);
    if (ErrorMessage) return showFeedback(ErrorMessage, FeedbackMessage_Type.Error);
    products.value = ReceiptDetailsDTO.PositionItems.map(({ Name }) => Name);
    complaint.suggest(receiptFacts(ReceiptDetailsDTO));
    // "0000" stands for no store at all.
    if (Number(Store.Code)) complaint.suggestStore(storeEntry(Store));
  };

  const GetCustomerByIGUID = async () => {
    const [row] = (await ScreenDataSetGetCustomerByIGUID(about)).List;
    if (row) complaint.suggest(customerFacts(row.Customer));
    complaint.suggest({ KXcardNumber: (await LocalCardNumber_Get()).CustomerCardNumber });
  };

  /** A receipt is of the store that it names, and the customer's own one is no guess. */
  const takeStores = ({ own, offered }: GatheredStores) => {
    stores.value = offered;
    if (own && !hasReceipt) complaint.suggestStore(own);
  };

  /** Without its fields there is no form. Everything else only helps to fill it in. */
  const start = async () => {
    if (hasReceipt) complaint.suggest({ TransactionNumber: about.ReceiptsId });
    await Promise.all([
      GetFormFieldsVisibility(),
      tolerate('GetFormParentItem', GetFormParentItem),
      tolerate('GetDirectLinks', GetDirectLinks),
      tolerate('GetCustomerByIGUID', GetCustomerByIGUID),
      tolerate('GetReceiptProducts', GetReceiptProducts),
    ]);
  };

  /** Back on the first step. What cannot be asked for now stays as it was. */
  const OnParametersChanged = async () => {
    await tolerate('GetFormFieldsVisibility', GetFormFieldsVisibility);
    await tolerate('GetFormParentItem', GetFormParentItem);
    await tolerate('GetReceiptProducts', GetReceiptProducts);
    await tolerate('GetCustomerByIGUID', GetCustomerByIGUID);
  };

  return {
    FormItemsVisibility,
    DirectLink,
    description,
    stores,
    products,
    start,
    takeStores,
    OnParametersChanged,
  };
});
