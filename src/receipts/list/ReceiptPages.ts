import { batch, computed, createModel, type Signal, signal } from '@preact/signals-core';
import { type ServiceResponseRec, serviceHasFailed } from '../../model/ServiceResponseRec.ts';
import { CommunicationException, OvertakenAnswer } from '../../runtime/work/exceptions.ts';
import { report } from '../../runtime/work/failures.ts';
import { presence } from '../../runtime/work/presence.ts';
import { turns } from '../../runtime/work/turns.ts';
import type { Way } from '../../runtime/work/Way.ts';
import { DataActionGetReciptsList } from './DataActionGetReciptsList.ts';
import { groupByMonth } from './groupByMonth.ts';
import { firstPage, isLastPage, type Paging, pageAfter, withPageCount } from './paging.ts';
import { DateIntegerIntegerIntegerRecord, type ReceiptItemRec } from './receiptListRecords.ts';

type Answer = Awaited<ReturnType<typeof DataActionGetReciptsList>>;

/** The receipt service says that it failed. Leads to where somebody reads it who has no receipts to look at. */
type ErrorHandler = (ServiceResponse: ServiceResponseRec) => Way;

/** The back end has answered, but the service behind it has not. */
class ReceiptServiceFailure extends CommunicationException {
  readonly response: ServiceResponseRec;

  constructor(response: ServiceResponseRec) {
    super(`the receipt service failed: ${response.Message}`);
    this.response = response;
  }
}

/**
 * The customer's receipts, page by page. What has arrived stays as long as the list does. `pagesSeen` outlives it: whoever
 * comes back gets as many pages again.
 */
export const ReceiptPages = createModel((ErrorHandler: ErrorHandler, pagesSeen: Signal<number>) => {
  const IsDataLoading = signal(true);
  /** The next page did not come. The shopper can ask for it again. */
  const hasFailed = signal(false);
  const paging = signal(firstPage());
  const receipts = signal<ReadonlyMap<string, ReceiptItemRec>>();
  let archive = DateIntegerIntegerIntegerRecord();
  /** Pages come one after the other: of two that fail side by side, one would be left out of the list. */
  const inTurn = turns();
  const isHere = presence();

  /** Undefined until the first page is there. */
  const ReceiptsList = computed(() => receipts.value && groupByMonth(receipts.value.values()));
  /** Nothing older is left. */
  const isComplete = computed(() => paging.value.IsArchiveDate && isLastPage(paging.value));

  const SetLoading = (LoadingStatus: boolean) => {
    IsDataLoading.value = LoadingStatus;
  };

  const ask = async (asked: Paging) => {
    const answer = await DataActionGetReciptsList(asked).finally(() => {
      if (!isHere()) throw new OvertakenAnswer('the list has gone');
    });
    if (serviceHasFailed(answer.ServiceResponse)) throw new ReceiptServiceFailure(answer.ServiceResponse);
    return answer;
  };

  /** Adds the page that was asked for. The list goes on after `reached`. */
  const add = (asked: Paging, { ReceiptsListRsult, DefineVariable }: Answer, reached = asked) => {
    // Pages move on with every new purchase: then the next one repeats a receipt.
    const arrived = ReceiptsListRsult.Receipts.map((receipt) => [receipt.Id, receipt] as const);
    receipts.value = new Map([...(receipts.peek() ?? []), ...arrived]);
    paging.value = withPageCount(reached, asked, ReceiptsListRsult.NumberOfPages);
    archive = DefineVariable;
  };

  const GetReciptsList = async () => {
    const asked = pageAfter(paging.peek(), archive);
    if (!asked) return;
    hasFailed.value = false;
    try {
      add(asked, await ask(asked));
    } catch (failure) {
      if (!(failure instanceof CommunicationException)) throw failure;
      // The receipts that are there are worth more than an error screen.
      hasFailed.value = true;
      report(failure, 'next page of receipts');
    }
  };

  const NextPage = async () => {
    if (isComplete.peek()) return;
    SetLoading(true);
    await inTurn(GetReciptsList).finally(() => SetLoading(false));
    if (!hasFailed.peek()) pagesSeen.value++;
  };

  /** The list has been scrolled to its end. Archived receipts only come when the shopper asks for them. */
  const OnScrollEnding = async () => {
    if (!IsDataLoading.peek() && !paging.peek().IsArchiveDate && !hasFailed.peek()) await NextPage();
  };

  const start = () =>
    inTurn(async () => {
      // Whoever pulls the list down may have brought it meanwhile.
      if (receipts.peek()) return;
      add(firstPage(), await ask(firstPage()));
      for (let page = 1; page < pagesSeen.peek() && !hasFailed.peek(); page++) await GetReciptsList();
    })
      .catch((failure) => {
        throw failure instanceof ReceiptServiceFailure ? ErrorHandler(failure.response) : failure;
      })
      .finally(() => SetLoading(false));

  const bringNews = async () => {
    const newest = firstPage();
    const answer = await ask(newest);
    const { Receipts, NumberOfPages } = answer.ReceiptsListRsult;
    const isKnown = ({ Id }: ReceiptItemRec) => receipts.peek()?.has(Id);
    // So much is new that a page may be missing in between: the list begins anew.
    const hasGap = NumberOfPages > 1 && !Receipts.some(isKnown);
    batch(() => {
      if (hasGap) receipts.value = undefined;
      add(newest, answer, hasGap ? newest : paging.peek());
      hasFailed.value = false;
    });
  };

  /** Brings what has been bought since. Whoever has scrolled on stays where they are. */
  const refresh = () => (receipts.peek() ? inTurn(bringNews) : start());

  return { IsDataLoading, hasFailed, ReceiptsList, isComplete, start, refresh, OnScrollEnding, NextPage };
});
