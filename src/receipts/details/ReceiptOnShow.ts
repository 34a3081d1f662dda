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
  /** The receipt service says that it failed, or does not answer. */
  ErrorHandler?(ServiceResponse: ServiceResponseRec): unknown;
}

/** One receipt with its products, and the topic for a complaint about it. */
export const ReceiptOnShow = createModel(({ Loading, ErrorHandler }: ReceiptOnShowEvents) => {
  const details = signal<Details>();
  /** Without a topic there is no complaint: its form would be about nothing. */
  const supportLink = signal({ ItemId: 0, ItemType: 0 });
  /** The question about it has come to nothing. */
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
      // Nobody looks at that receipt any more.
      if (receipt !== latest) return;
      ErrorHandler?.(ServiceResponseRec());
      // The host says that nobody answered, but not what the back end has refused, or that the session has ended.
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
