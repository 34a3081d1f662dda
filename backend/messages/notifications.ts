/*
 * Works out the notifications of a customer from the clock, without storing any that were sent.
 * Messages are numbered through from day 0, three a day, and the number alone gives the text, date
 * and hour. All that is remembered is which deliveries a customer has read; markRead adds to that,
 * and notification looks it up for IsRead.
 */
import type { Language } from '../../src/model/configuration/Language.ts';
import {
  type Notification_Sync_CallbackRec,
  Notification_SyncRec,
} from '../../src/model/notifications/Notification_SyncRec.ts';
import { dateOf, today } from '../calendar.ts';
import type { Customer } from '../customers/customers.ts';
import { type Both, inLanguage } from '../inLanguage.ts';
import { pictureOf } from '../pictures/pictureOf.ts';
import { remembered } from '../remembered.ts';
import { type Message, messages } from './messages.ts';

/** The hours at which a message goes out, every day. */
const hours = [9, 13, 18];
/** Older messages count as read, as for a customer who has had the app for some time. */
const unread = 4;

/** The deliveries that each customer has read, by customer and then by delivery. */
const read = remembered<Record<number, number[]>>('readNotifications', () => ({}));

export function markRead(customerId: number, receipts: readonly Notification_Sync_CallbackRec[]): void {
  const deliveries = receipts.map(({ NotificationQueueId }) => NotificationQueueId);
  // The set drops repeats, so the app may report the same delivery twice. Earlier entries are
  // kept.
  read.value[customerId] = [...new Set([...(read.value[customerId] ?? []), ...deliveries])];
}

const endings: Record<Message['ending'], Both> = {
  offer: [
    '<ul><li>Pokaż kartę przy kasie.</li><li>Rabat policzy się sam.</li></ul><p><a href="https://zivmora.example/regulaminy">Regulamin promocji</a></p>',
    '<ul><li>Show your card at the till.</li><li>You get the discount automatically.</li></ul><p><a href="https://zivmora.example/regulaminy">Terms of the promotion</a></p>',
  ],
  recipe: [
    '<p>Wszystkie składniki znajdziesz w naszych sklepach.</p><p><a href="https://zivmora.example/przepisy">Cały przepis krok po kroku</a></p>',
    '<p>You’ll find all the ingredients in our stores.</p><p><a href="https://zivmora.example/przepisy">The whole recipe, step by step</a></p>',
  ],
  help: [
    '<p>Masz pytania? Zajrzyj do działu <strong>Pomoc</strong> w menu aplikacji.</p>',
    '<p>Any questions? Look at <strong>Help</strong> in the app menu.</p>',
  ],
  receipts: [
    '<p><a href="/Zivrana/Home2?ShowSectionNumber=4">Zobacz swoje paragony</a></p>',
    '<p><a href="/Zivrana/Home2?ShowSectionNumber=4">See your receipts</a></p>',
  ],
  visit: ['<p>Do zobaczenia na zakupach!</p>', '<p>See you in the store!</p>'],
  trouble: ['<p>Przepraszamy za kłopot.</p>', '<p>We are sorry for the trouble.</p>'],
};

/** How many messages have ever gone out. */
const sentByNow = () => today() * hours.length + hours.filter((hour) => hour <= new Date().getHours()).length;

function notification(number: number, customer: Customer, language: Language): Notification_SyncRec {
  // An empty list makes the index NaN and the fallback undefined, which leads to the error below.
  const message = messages[number % messages.length] ?? messages[0];
  if (!message) throw new Error('there are no messages');
  const { title, text, picture, ending } = message;
  const say = (both: Both = ['', '']) => inLanguage(language, both);
  // Number 301 belongs to day 100, as 301 / 3 rounds down to 100, and the remainder 1 picks 13.
  // The padding turns 9 into 09 for the timestamp.
  const hour = String(hours[number % hours.length]).padStart(2, '0');
  // Makes the id differ per customer: message 301 to customer 7 is 3010007. Customer ids must stay
  // below 10000, or 10007 with message 301 would equal 7 with message 302.
  const NotificationQueueId = number * 10_000 + customer.id;
  return Notification_SyncRec({
    NotificationQueueId,
    NotificationId: number,
    Title: say(title),
    MessagePreview: say(text),
    MessageText: `<p><strong>${say(text)}</strong></p>${say(endings[ending])}`,
    TopImageUrl: picture ? pictureOf.wideBanner(picture) : '',
    SentOn: `${dateOf(Math.floor(number / hours.length))}T${hour}:00:00`,
    IsRead: number < sentByNow() - unread || (read.value[customer.id] ?? []).includes(NotificationQueueId),
  });
}

/** The latest messages to a customer, the newest first. */
export const notificationsOf = (customer: Customer, count: number, language: Language) =>
  Array.from({ length: count }, (_, at) => notification(sentByNow() - 1 - at, customer, language));
