/*
 * Drives the Conversation model through sending, failing and reopening, with the calls that the
 * app itself makes answered by the back end in the repository. The tests write a reply, use
 * `switchCall` to refuse it or to lose its answer, and then look at both the draft and the
 * messages fetched again. What they guard is that a reply reaches the conversation exactly once
 * and leaves the draft only when it has arrived.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { journal } from '../../../backend/journal.ts';
import { secondsToAnswer } from '../../../backend/service/staff.ts';
import { switchCall } from '../../../backend/switches.ts';
import { signIn } from '../../../test/signIn.ts';
import { startPhone } from '../../../test/startPhone.ts';
import { Language } from '../../model/configuration/Language.ts';
import { AttachmentStrip } from '../photos/AttachmentStrip.ts';
import { GetImages_CommentId, SaveImageFileByDataURL } from '../photos/photoCalls.ts';
import { Conversation } from './Conversation.ts';
import {
  CreateCustomerTicketMessage,
  DataActionGetCompaintList,
  DataActionGetMessages,
  DataActionGetTicket,
} from './ticketCalls.ts';

const picture = 'data:image/jpeg;base64,/9j/4AAQ';
let Ticket_ID = 0;

beforeEach(async () => {
  // Only the date is faked, so promises and timers run on as usual while a test moves the clock.
  vi.useFakeTimers({ toFake: ['Date'] });
  await startPhone();
  await signIn('Anna');
  Ticket_ID = (await DataActionGetCompaintList({ LanguageId: Language.PL })).Response[0]?.Id ?? 0;
});
// Runs after a failed test too, so a moved clock never reaches the next one.
afterEach(() => void vi.useRealTimers());

/**
 * Waits for `GetTicket`, because without a ticket `SaveMessageOnClick` returns false. A second
 * call makes a new model on the same draft, which is found by the ticket's address.
 */
async function openTicket() {
  const conversation = new Conversation(Ticket_ID);
  await conversation.GetTicket();
  return conversation;
}

const texts = (conversation: Awaited<ReturnType<typeof openTicket>>) =>
  conversation.messages.value.map(({ Message }) => Message);

test('a reply joins the conversation once, and customer service answers it after a while', async () => {
  const conversation = await openTicket();
  const before = texts(conversation);
  conversation.write('Dziękuję! ');
  // Both calls start before either ends. One attempt runs at a time, so the second gives false
  // instead of sending a duplicate.
  expect(await Promise.all([conversation.SaveMessageOnClick(), conversation.SaveMessageOnClick()])).toEqual([
    true,
    false,
  ]);
  expect(conversation.MessageContent.value).toBe('');
  // Sending does not fetch the messages afterwards, so the new one shows only after this.
  await conversation.GetTicket();
  expect(texts(conversation)).toEqual([...before, 'Dziękuję! ']);

  vi.setSystemTime(Date.now() + secondsToAnswer * 1000);
  const later = await openTicket();
  expect(later.messages.value.at(-1)?.IsClient).toBe(false);
  expect(later.ticket.value?.Status_EN).toBe('Answered');
});

test('nothing is sent before the ticket is there', async () => {
  const conversation = new Conversation(Ticket_ID);
  conversation.write('Halo?');
  // The ticket is still undefined, so this ends before the draft is touched.
  expect(await conversation.SaveMessageOnClick()).toBe(false);
  expect(journal(CreateCustomerTicketMessage)).toHaveLength(0);
  await conversation.GetTicket();
  // One call each, both from `GetTicket`: the reply that was held back fetched nothing.
  const asked = [DataActionGetTicket, DataActionGetMessages].map((call) => journal(call).length);
  expect(asked).toEqual([1, 1]);
});

const photo = { Name: 'a.jpg', Binary: new Uint8Array(), Id: 0, Size: 1 };

/**
 * Uploads first, so that the photo has an id the back end knows. The handler replaces the whole
 * list, so the earlier photos are passed along.
 */
async function addPhoto({ attached }: Awaited<ReturnType<typeof openTicket>>): Promise<void> {
  const { FileId: Id } = await SaveImageFileByDataURL({ DataURL: picture, FileName: 'a.jpg', FileSize: 6 });
  attached.events.OnFilesListUpdate(Id, [...attached.photos.value, { ...photo, Id }]);
}

test('a reply that was not taken is kept, and one whose answer got lost is not sent again', async () => {
  const conversation = await openTicket();
  conversation.write('Halo?\nKiedy odpowiecie?');
  await addPhoto(conversation);
  switchCall(CreateCustomerTicketMessage, { status: 500 });
  await expect(conversation.SaveMessageOnClick()).rejects.toThrow();
  // Stands for leaving the screen. The draft outlives the model, and the next one finds the text
  // in it.
  conversation[Symbol.dispose]();

  const again = await openTicket();
  expect(again.MessageContent.value).toBe('Halo?\nKiedy odpowiecie?');
  // Here the message does arrive, but the call still throws, so to the model it looks like a
  // failure.
  switchCall(CreateCustomerTicketMessage, { isLost: true });
  await expect(again.SaveMessageOnClick()).rejects.toThrow();
  expect(again.attached.photos.value).toHaveLength(1);
  // Finds the reply among the customer's received messages and drops the draft, photos included.
  await again.GetTicket();
  expect([again.MessageContent.value, again.attached.photos.value]).toEqual(['', []]);
  expect(texts(again).filter((text) => text.includes('Kiedy odpowiecie?'))).toHaveLength(1);
});

async function photosOf(message: { Id: number } | undefined) {
  const { Response } = await GetImages_CommentId({ TicketCommentsId: message?.Id ?? 0, IsClient: true });
  return Response.length;
}

test('what is written after a lost answer is another message, with the photo that was added', async () => {
  const conversation = await openTicket();
  const before = texts(conversation);
  conversation.write('Oto');
  switchCall(CreateCustomerTicketMessage, { isLost: true });
  await expect(conversation.SaveMessageOnClick()).rejects.toThrow();
  // Without options the call works normally again.
  switchCall(CreateCustomerTicketMessage);
  await addPhoto(conversation);
  conversation.write('Oto zdjęcie');
  // After a failed attempt the messages are fetched first. 'Oto' is among them, but the draft has
  // since changed, so it is sent as a message of its own.
  expect(await conversation.SaveMessageOnClick()).toBe(true);
  await conversation.GetTicket();
  expect(texts(conversation)).toEqual([...before, 'Oto', 'Oto zdjęcie']);
  expect(await photosOf(conversation.messages.value.at(-1))).toBe(1);
});

test('a reply in the conversation keeps its text and its photos when another one is written', async () => {
  const conversation = await openTicket();
  const before = texts(conversation);
  const { photos, events } = conversation.attached;
  conversation.write('Oto');
  await addPhoto(conversation);
  await addPhoto(conversation);
  switchCall(CreateCustomerTicketMessage, { isLost: true });
  await expect(conversation.SaveMessageOnClick()).rejects.toThrow();
  switchCall(CreateCustomerTicketMessage);
  // The lost attempt contains this photo, so `isSent` is true for it. It must leave the draft
  // while its file stays, or the message that arrived would lose a photo.
  await new AttachmentStrip(photos, events).DeleteFileOnClick(photos.value[0]?.Id ?? 0);
  await addPhoto(conversation);
  await conversation.GetTicket();
  // Two were sent, one of them was removed and one was added. Once 'Oto' is found to have arrived,
  // only the added one is left.
  expect(photos.value).toHaveLength(1);
  conversation.write('Halo?');
  await conversation.SaveMessageOnClick();
  await conversation.GetTicket();
  expect(texts(conversation)).toEqual([...before, 'Oto', 'Halo?']);
  expect(await Promise.all(conversation.messages.value.slice(-2).map(photosOf))).toEqual([2, 1]);
});

test('a reply that has come by another way is not sent again', async () => {
  const conversation = await openTicket();
  conversation.write('Halo?');
  switchCall(CreateCustomerTicketMessage, { status: 500 });
  await expect(conversation.SaveMessageOnClick()).rejects.toThrow();
  switchCall(CreateCustomerTicketMessage);
  const { CCIG_ID: CCIG_TicketID = '' } = conversation.ticket.value ?? {};
  const reply = { Message: 'Halo?', ImagesIds: [] };
  // Sends the same text past the model, whose draft still holds its failed attempt.
  await CreateCustomerTicketMessage({ Ticket_ID, CCIG_TicketID, ...reply });
  // Because of that attempt the messages are fetched first. The reply is found there, so the draft
  // is dropped without sending, and the result is still true.
  expect(await conversation.SaveMessageOnClick()).toBe(true);
  expect(texts(conversation).filter((text) => text === 'Halo?')).toHaveLength(1);
});
