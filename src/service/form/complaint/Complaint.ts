import { createModel, effect, signal } from '@preact/signals-core';
import { FeedbackMessageWithCustomerEventsLogs } from '../../../common/analytics/FeedbackMessageWithCustomerEventsLogs.ts';
import { FeedbackMessage_Type } from '../../../runtime/work/feedback.ts';
import { DraftRec, dropDraft, findDraft, keepDraft } from '../../drafts.ts';
import { attachedPhotos } from '../../photos/attachedPhotos.ts';
import { sender } from '../../sender.ts';
import { TicketsRec } from '../../ticketRecords.ts';
import type { StoreEntry } from '../fields/storeEntries.ts';
import { Customer_SaveTicketForm } from './formCalls.ts';

type Columns = Partial<TicketsRec>;

const isEmpty = <Name extends keyof TicketsRec>(ticket: TicketsRec, name: Name) =>
  ticket[name] === TicketsRec.fields[name].initial();

/** What a customer writes to the customer service: kept on the phone from the first letter until it is sent. */
export const Complaint = createModel((Address: string, ItemsId: number) => {
  const draft = findDraft(Address);
  const ComplaintForm = signal(draft?.Ticket ?? TicketsRec({ ItemsId, SubmissionId: crypto.randomUUID() }));
  const pickedStore = draft?.Ticket.StoreCode;
  const StoreDropdownItem = signal<StoreEntry | undefined>(
    pickedStore ? { Value: pickedStore, Text: draft.StoreText } : undefined,
  );
  const attached = attachedPhotos(draft?.Photos);
  const isWritten = signal(Boolean(draft));
  const { isSending, sendOnce } = sender();
  const touched = new Set<string>();
  /** It was sent or given up, and is kept no longer. */
  let isOver = false;

  effect(() => {
    const Photos = [...attached.photos.value];
    // The card's number lies on the phone only enciphered, and is filled in again from there.
    const Ticket = { ...ComplaintForm.value, KXcardNumber: '' };
    const StoreText = StoreDropdownItem.value?.Text;
    if (!isOver && (isWritten.value || Photos.length))
      keepDraft(DraftRec({ Address, Ticket, StoreText, Photos }));
  });

  /** Takes what the customer has entered. */
  const change = (columns: Columns) => {
    for (const name of Object.keys(columns)) touched.add(name);
    ComplaintForm.value = { ...ComplaintForm.peek(), ...columns };
    isWritten.value = true;
  };

  /** Fills in what is known already, and nothing that the customer has filled in or emptied. */
  const suggest = (columns: Columns) => {
    const ticket = ComplaintForm.peek();
    const wanted = Object.entries(columns).filter(
      ([name]) => !touched.has(name) && isEmpty(ticket, name as keyof TicketsRec),
    );
    ComplaintForm.value = { ...ticket, ...Object.fromEntries(wanted) };
  };

  const chooseStore = (store: StoreEntry) => {
    change({ StoreCode: store.Value });
    StoreDropdownItem.value = store;
  };

  /** A store that was picked by hand, now or before a restart, stays. */
  const suggestStore = (store: StoreEntry) => {
    if (touched.has('StoreCode') || pickedStore) return;
    ComplaintForm.value = { ...ComplaintForm.peek(), StoreCode: store.Value };
    StoreDropdownItem.value = store;
  };

  const drop = () => {
    isOver = true;
    dropDraft(Address);
  };

  /** Gives whether the customer can go on. */
  const send = () =>
    sendOnce(async () => {
      const ImagesIds = attached.photos.peek().map(({ Id }) => Id);
      const answer = await Customer_SaveTicketForm({ ComplaintForm: ComplaintForm.peek(), ImagesIds });
      if (answer.IsWarning)
        FeedbackMessageWithCustomerEventsLogs(answer.WarningMessage, FeedbackMessage_Type.Error);
      else drop();
      return !answer.IsWarning;
    });

  return {
    /** It was begun before this form was opened. */
    isRestored: signal(Boolean(draft)),
    ComplaintForm,
    StoreDropdownItem,
    attached,
    isSending,
    change,
    suggest,
    chooseStore,
    suggestStore,
    drop,
    send,
  };
});
