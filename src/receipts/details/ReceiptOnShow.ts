import { createModel, signal } from '@preact/signals-core';
import { ServiceResponseRec, serviceHasFailed } from '../../model/ServiceResponseRec.ts';
import type { ValuesOf } from '../../runtime/values/fields.ts';
import { CommunicationException } from '../../runtime/work/exceptions.ts';
import { report } from '../../runtime/work/failures.ts';
import { background } from '../../runtime/work/run.ts';
import { untilGone } from '../../runtime/work/untilGone.ts';
import { DataActionGetCustomerSupportLink } from './DataActionGetCustomerSupportLink.ts';
import { DataActionGetReceiptProducts, type receiptKey } from './DataActionGetReceiptProducts.ts';

export type ReceiptKey = ValuesOf<typeof receiptKey>;
type Details = Awaited<ReturnType<typeof DataActionGetReceiptProducts>>;

export interface ReceiptOnShowEvents {
  Loading?(IsLoading: boolean): unknown;
  /** The receipt service has reported a failure, or has not answered. */
  ErrorHandler?(ServiceResponse: ServiceResponseRec): unknown;
}

/** One receipt with its products, and the topic for a complaint about it. */
export const ReceiptOnShow = createModel(({ Loading, ErrorHandler }: ReceiptOnShowEvents) => {
  const details = signal<Details>();
  /** The topic of a complaint about a receipt. While it is 0, no complaint can be started. */
  const supportLink = signal({ ItemId: 0, ItemType: 0 });
  /** The back end has not told the topic. */
  const isTopicMissing = signal(false);
  let latest: ReceiptKey | undefined;
  untilGone().addEventListener('abort', () => {
    latest = undefined;
  });

  const askForSupportLink = async (receipt: ReceiptKey) => {
    try {
      supportLink.value = await DataActionGetCustomerSupportLink(receipt);
    } finally {
      isTopicMissing.value = !supportLink.peek().ItemId;
    }
  };

  const askForDetails = async (receipt: ReceiptKey) => {
    try {
      const answer = await DataActionGetReceiptProducts(receipt);
      if (receipt !== latest) return;
      if (serviceHasFailed(answer.ServiceResponse)) ErrorHandler?.(answer.ServiceResponse);
      else details.value = answer;
    } catch (failure) {
      // The shopper has opened another receipt.
      if (receipt !== latest) return;
      ErrorHandler?.(ServiceResponseRec());
      // The host tells the shopper of a failed connection. All other failures go on to the runtime.
      if (!(failure instanceof CommunicationException)) throw failure;
      report(failure, 'receipt');
    } finally {
      if (receipt === latest) Loading?.(false);
    }
  };

  const show = (receipt: ReceiptKey): Promise<void> => {
    if (latest) Loading?.(true);
    else background('complaint topic', () => askForSupportLink(receipt));
    latest = receipt;
    details.value = undefined;
    return askForDetails(receipt);
  };

  return { details, supportLink, isTopicMissing, askForSupportLink, show };
});
