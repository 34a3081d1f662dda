import { createModel, effect, signal } from '@preact/signals-core';
import { FeedbackMessageWithCustomerEventsLogs } from '../../../common/analytics/FeedbackMessageWithCustomerEventsLogs.ts';
import { FeedbackMessage_Type } from '../../../runtime/work/feedback.ts';
import { DraftRec, dropDraft, findDraft, keepDraft } from '../../drafts.ts';
import { attachedPhotos } from '../../photos/attachedPhotos.ts';
import { sender } from '../../sender.ts';
import { TicketsRec } from '../../ticketRecords.ts';
import type { StoreEntry } from '../fields/storeEntries.ts';
import { Customer_SaveTicketForm } from './formCalls.ts';
import { fillIn } from './knownFacts.ts';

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

  /** By hand, now or before a restart: no other store comes in its place. */
  const isStorePicked = () => touched.has('StoreCode') || Boolean(pickedStore);

  effect(() => {
    const Photos = [...attached.photos.value];
    // The card's number lies on the phone only enciphered, and is filled in again from there.
    const Ticket = { ...ComplaintForm.value, KXcardNumber: '' };
    // A suggested store may be a poor guess: a receipt that can be read later knows better.
    if (!isStorePicked()) Ticket.StoreCode = '';
    if (!isOver && (isWritten.value || Photos.length))
      keepDraft(DraftRec({ Address, Ticket, StoreText: StoreDropdownItem.value?.Text, Photos }));
  });

  /** Takes what the customer has entered. */
  const change = (columns: Partial<TicketsRec>) => {
    for (const name of Object.keys(columns)) touched.add(name);
    ComplaintForm.value = { ...ComplaintForm.peek(), ...columns };
    isWritten.value = true;
  };

  /** Fills in what is known already, and nothing that the customer has filled in or emptied. */
  const suggest = (columns: Partial<TicketsRec>) => {
    ComplaintForm.value = fillIn(ComplaintForm.peek(), columns, touched);
  };

  /** The draft may have been begun in another language. */
  const nameTopic = (names: Pick<TicketsRec, 'WhyamIcontactingBOK' | 'Reporttype'>) => {
    ComplaintForm.value = { ...ComplaintForm.peek(), ...names };
  };

  const chooseStore = (store: StoreEntry) => {
    change({ StoreCode: store.Value });
    StoreDropdownItem.value = store;
  };

  const suggestStore = (store: StoreEntry) => {
    if (isStorePicked()) return;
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
    nameTopic,
    chooseStore,
    suggestStore,
    drop,
    send,
  };
});
