import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { journal } from '../../../backend/journal.ts';
import { secondsToAnswer } from '../../../backend/service/staff.ts';
import { switchCall } from '../../../backend/switches.ts';
import { signIn } from '../../../test/signIn.ts';
import { startPhone } from '../../../test/startPhone.ts';
import { Language } from '../../model/configuration/Language.ts';
import { Conversation } from './Conversation.ts';
import {
  CreateCustomerTicketMessage,
  DataActionGetCompaintList,
  DataActionGetMessages,
  DataActionGetTicket,
} from './ticketCalls.ts';

let Ticket_ID = 0;

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  await startPhone();
  await signIn('Anna');
  Ticket_ID = (await DataActionGetCompaintList({ LanguageId: Language.PL })).Response[0]?.Id ?? 0;
});
afterEach(() => void vi.useRealTimers());

async function openTicket() {
  const conversation = new Conversation(Ticket_ID);
  await conversation.GetTicket();
  return conversation;
}

const texts = (conversation: Awaited<ReturnType<typeof openTicket>>) =>
  conversation.messages.value.map(({ Message }) => Message);

test('a reply joins the conversation once, and somebody answers it after a while', async () => {
  const conversation = await openTicket();
  const before = texts(conversation);
  conversation.MessageContent.value = 'Dziękuję! ';
  expect(await Promise.all([conversation.SaveMessageOnClick(), conversation.SaveMessageOnClick()])).toEqual([
    true,
    false,
  ]);
  expect(texts(conversation)).toEqual([...before, 'Dziękuję! ']);
  expect(conversation.MessageContent.value).toBe('');

  vi.setSystemTime(Date.now() + secondsToAnswer * 1000);
  const later = await openTicket();
  expect(later.messages.value.at(-1)?.IsClient).toBe(false);
  expect(later.ticket.value?.Status_EN).toBe('Answered');
});

test('nothing is sent before the ticket is there', async () => {
  const conversation = new Conversation(Ticket_ID);
  conversation.MessageContent.value = 'Halo?';
  expect(await conversation.SaveMessageOnClick()).toBe(false);
  expect(journal(CreateCustomerTicketMessage)).toHaveLength(0);
  await conversation.GetTicket();
  const asked = [DataActionGetTicket, DataActionGetMessages].map((call) => journal(call).length);
  expect(asked).toEqual([1, 1]);
});

test('a reply that was not taken is kept; one whose answer got lost is not sent again', async () => {
  const conversation = await openTicket();
  conversation.MessageContent.value = 'Kiedy odpowiecie?';
  switchCall(CreateCustomerTicketMessage, { status: 500 });
  await expect(conversation.SaveMessageOnClick()).rejects.toThrow();
  conversation[Symbol.dispose]();
  switchCall(CreateCustomerTicketMessage);

  const again = await openTicket();
  expect(again.MessageContent.value).toBe('Kiedy odpowiecie?');
  const { CCIG_ID: CCIG_TicketID = '' } = again.ticket.value ?? {};
  await CreateCustomerTicketMessage({
    Ticket_ID,
    CCIG_TicketID,
    Message: 'Kiedy odpowiecie?',
    ImagesIds: [],
  });
  again[Symbol.dispose]();

  const last = await openTicket();
  expect(last.MessageContent.value).toBe('');
  expect(texts(last).filter((text) => text === 'Kiedy odpowiecie?')).toHaveLength(1);
});
