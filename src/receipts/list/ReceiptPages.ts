import { computed, createModel, effect, signal } from '@preact/signals-core';
import { type ServiceResponseRec, serviceHasFailed } from '../../model/ServiceResponseRec.ts';
import { CommunicationException, OvertakenAnswer } from '../../runtime/work/exceptions.ts';
import { background } from '../../runtime/work/failures.ts';
import { DataActionGetReciptsList } from './DataActionGetReciptsList.ts';
import { groupByMonth } from './groupByMonth.ts';
import { firstPage, isLastPage, type Paging, pageAfter, withPageCount } from './paging.ts';
import { DateIntegerIntegerIntegerRecord, type ReceiptItemRec } from './receiptListRecords.ts';

export interface ReceiptPagesEvents {
  Loading?(IsLoading: boolean): unknown;
  /** The receipt service says that it failed. */
  ErrorHandler?(ServiceResponse: ServiceResponseRec): unknown;
}

class Pages {
  readonly IsDataLoading = signal(false);
  /** The next page did not come. The shopper can ask for it again. */
  readonly hasFailed = signal(false);
  readonly #events: ReceiptPagesEvents;
  readonly #paging = signal(firstPage());
  readonly #receipts = signal<ReadonlyMap<string, ReceiptItemRec> | undefined>(undefined);
  #archive = DateIntegerIntegerIntegerRecord();
  #isGone = false;

  /** Undefined until the first page is there. */
  readonly ReceiptsList = computed(() => this.#receipts.value && groupByMonth(this.#receipts.value.values()));
  /** Nothing older is left. */
  readonly isComplete = computed(() => this.#paging.value.IsArchiveDate && isLastPage(this.#paging.value));

  constructor(events: ReceiptPagesEvents) {
    this.#events = events;
    effect(() => () => {
      this.#isGone = true;
    });
  }

  start = () => this.#GetReciptsList(this.#paging.peek());

  /** The list has been scrolled to its end. Archived receipts only come when the shopper asks for them. */
  OnScrollEnding = async (): Promise<void> => {
    const { IsArchiveDate, CurrentPageNavigator } = this.#paging.peek();
    if (this.IsDataLoading.peek() || IsArchiveDate || this.hasFailed.peek()) return;
    this.IsDataLoading.value = true;
    if (CurrentPageNavigator.CurrentPage <= CurrentPageNavigator.PageCount) await this.NextPage();
  };

  NextPage = async (): Promise<void> => {
    const before = this.#paging.peek();
    const asked = pageAfter(before, this.#archive);
    if (!asked) return;
    this.#paging.value = asked;
    this.hasFailed.value = false;
    this.#SetLoading(true);
    try {
      await this.#GetReciptsList(asked);
    } catch (failure) {
      // Else the next attempt would leave this page out.
      this.#paging.value = before;
      this.#SetLoading(false);
      if (!(failure instanceof CommunicationException)) throw failure;
      // The receipts that are there are worth more than an error screen.
      this.hasFailed.value = true;
      background('next page of receipts', () => Promise.reject(failure));
    }
  };

  async #GetReciptsList(asked: Paging): Promise<void> {
    const answer = await DataActionGetReciptsList(asked).finally(() => {
      if (this.#isGone) throw new OvertakenAnswer('the list has gone');
    });
    this.#SetLoading(false);
    const { ReceiptsListRsult, DefineVariable, ServiceResponse } = answer;
    if (serviceHasFailed(ServiceResponse)) return void this.#events.ErrorHandler?.(ServiceResponse);
    // Pages move on with every new purchase: then the next one repeats a receipt.
    const arrived = ReceiptsListRsult.Receipts.map((receipt) => [receipt.Id, receipt] as const);
    this.#receipts.value = new Map([...(this.#receipts.peek() ?? []), ...arrived]);
    this.#paging.value = withPageCount(this.#paging.peek(), asked, ReceiptsListRsult.NumberOfPages);
    this.#archive = DefineVariable;
  }

  #SetLoading(LoadingStatus: boolean): void {
    this.IsDataLoading.value = LoadingStatus;
    this.#events.Loading?.(LoadingStatus);
  }
}

/** The customer's receipts, page by page. What has arrived stays as long as the list does. */
export const ReceiptPages = createModel(
  (events: ReceiptPagesEvents): Pick<Pages, keyof Pages> => new Pages(events),
);
