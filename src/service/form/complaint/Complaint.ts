import { computed, createModel, signal } from '@preact/signals-core';
import { FeedbackMessageWithCustomerEventsLogs } from '../../../common/analytics/FeedbackMessageWithCustomerEventsLogs.ts';
import { FeedbackMessage_Type } from '../../../runtime/work/feedback.ts';
import { type Draft, isBegun } from '../../drafts.ts';
import { attachedPhotos } from '../../photos/attachedPhotos.ts';
import { sender } from '../../sender.ts';
import type { TicketsRec } from '../../ticketRecords.ts';
import type { StoreEntry } from '../fields/storeEntries.ts';
import { Customer_SaveTicketForm } from './formCalls.ts';
import { fillIn } from './knownFacts.ts';

/** What a customer writes to the customer service: the draft, completed with what the app knows. */
export const Complaint = createModel((draft: Draft, ItemsId: number) => {
  const { written } = draft;
  const begunBefore = isBegun(written.peek()) ? written.peek().Ticket.SubmissionId : undefined;
  const known = signal<Partial<TicketsRec>>({ ItemsId });
  const suggestedStore = signal<StoreEntry>();
  const touched = new Set<string>();
  /** What was sent or given up stays on show until the next screen stands. */
  const last = signal<TicketsRec>();
  const { isSending, sendOnce } = sender(draft);

  const StoreDropdownItem = computed(() => {
    const { Ticket, StoreText } = written.value;
    return Ticket.StoreCode ? { Value: Ticket.StoreCode, Text: StoreText } : suggestedStore.value;
  });
  const ComplaintForm = computed(() => {
    const facts = { ...known.value, StoreCode: StoreDropdownItem.value?.Value ?? '' };
    return last.value ?? fillIn(written.value.Ticket, facts, touched);
  });

  /** Takes what the customer has entered. */
  const change = (columns: Partial<TicketsRec>) => {
    for (const name of Object.keys(columns)) touched.add(name);
    draft.change({ Ticket: columns });
  };

  /** Fills in what is known already, and nothing that the customer has filled in or emptied. */
  const suggest = (columns: Partial<TicketsRec>) => {
    known.value = { ...known.peek(), ...columns };
  };

  const drop = () => {
    last.value = ComplaintForm.peek();
    draft.drop();
  };

  /** Gives whether the customer can go on. */
  const send = () =>
    sendOnce(async () => {
      const ImagesIds = written.peek().Photos.map(({ Id }) => Id);
      const answer = await Customer_SaveTicketForm({ ComplaintForm: ComplaintForm.peek(), ImagesIds });
      if (answer.IsWarning)
        FeedbackMessageWithCustomerEventsLogs(answer.WarningMessage, FeedbackMessage_Type.Error);
      else drop();
      return !answer.IsWarning;
    });

  return {
    /** It was begun before this form was opened. */
    isRestored: computed(() => written.value.Ticket.SubmissionId === begunBefore),
    ComplaintForm,
    StoreDropdownItem,
    attached: attachedPhotos(draft),
    /** It is on its way or over: nobody can write into it. */
    isFixed: computed(() => isSending.value || last.value !== undefined),
    change,
    suggest,
    chooseStore: ({ Value: StoreCode, Text: StoreText }: StoreEntry) =>
      draft.change({ Ticket: { StoreCode }, StoreText }),
    /** It may be a poor guess: a receipt that can be read later knows better. */
    suggestStore: (store: StoreEntry) => {
      suggestedStore.value = store;
    },
    drop,
    send,
  };
});
