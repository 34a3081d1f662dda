/*
 * Builds the complaints with which the back end begins, the same set for each chosen customer. The
 * examples hold only a topic, a status, an age and the texts, and `ticketOf` derives ids, times
 * and the form from these. All times count back from the moment of the call, so the examples look
 * equally recent whenever they are made.
 */
import { TicketStatus } from '../../forOtherModules/records/ticketServiceRecords.ts';
import { addSeconds, now } from '../../src/runtime/values/dateTime.ts';
import { TicketsRec } from '../../src/service/ticketRecords.ts';
import { type Customer, customers, sharesOf } from '../customers/customers.ts';
import type { Both } from '../inLanguage.ts';
import { findStore } from '../stores/stores.ts';
import type { Ticket } from './Ticket.ts';
import { tell } from './tell.ts';

/**
 * Each `talk` here ends with customer service. If one ended with the customer, `letStaffAnswer`
 * would add a reply and set the status to `Answered` as soon as the tickets were read.
 */
interface Example {
  topic: number;
  status: TicketStatus;
  /**
   * The age of the first message. It should be no less than the number of messages after it, or
   * the last ones would lie in the future.
   */
  hoursAgo: number;
  /** The customer and the customer service write in turn, an hour apart. */
  talk: readonly Both[];
}

/** The oldest comes first. */
const examples: readonly Example[] = [
  {
    topic: 23,
    status: TicketStatus.Rejected,
    hoursAgo: 24 * 40,
    talk: [
      ['Proszę o anulowanie opłaty, to były tylko zakupy.', 'Please cancel the fine, I was only shopping.'],
      [
        'Samochód stał na parkingu 7 godzin, dlatego opłata pozostaje w mocy.',
        'The car was parked for 7 hours, so the fine remains.',
      ],
    ],
  },
  {
    topic: 401,
    status: TicketStatus.Closed,
    hoursAgo: 24 * 12,
    talk: [
      ['Kupon na kawę nie naliczył się przy kasie.', 'My coffee coupon was not taken off at the till.'],
      [
        'Rabat zwróciliśmy do portmonetki. Smacznej kawy!',
        'The discount is back in your wallet. Enjoy your coffee!',
      ],
    ],
  },
  {
    topic: 122,
    status: TicketStatus.Answered,
    hoursAgo: 26,
    talk: [
      [
        'Karton mleka przeciekał już w torbie. Reszta zakupów była mokra.',
        'The milk carton was already leaking in my bag. The rest of my shopping got wet.',
      ],
      [
        'Dzień dobry! Przepraszamy za kłopot. Czy na kartonie widać numer partii?',
        'Hello! We are sorry for the trouble. Can you see the batch number on the carton?',
      ],
      ['Tak, to L2417B.', 'Yes, it is L2417B.'],
      [
        'Dziękujemy! Zwrot w formie e-kodu jest już w aplikacji. Partię sprawdzimy u dostawcy.',
        'Thank you! Your refund is in the app as an e-code. We will check the batch with the supplier.',
      ],
    ],
  },
  {
    topic: 21,
    status: TicketStatus.InProgress,
    hoursAgo: 5,
    talk: [
      ['Przy wejściu od kilku dni jest ślisko.', 'The floor at the entrance has been slippery for days.'],
      [
        'Dziękujemy za sygnał. Rozmawiamy z kierownikiem sklepu i wrócimy z odpowiedzią.',
        'Thank you for telling us. We are talking to the store’s manager and will get back to you.',
      ],
    ],
  },
];

/**
 * In seconds, as `addSeconds` takes them.
 */
const hour = 3600;

/**
 * The ids start at 4101 and grow by 100 per customer and by 1 per example, so one customer can
 * have up to 100 examples before the ids collide. Since newer examples get higher ids, sorting by
 * id also sorts by age.
 */
function ticketOf(customer: Customer, id: number, { topic, status, hoursAgo, talk }: Example): Ticket {
  // The position in the talk decides everything: even ones are the customer's, and each is an hour
  // later than the one before. With `hoursAgo` 26, four messages are 26, 25, 24 and 23 hours old.
  // Ticket 4103 numbers them from 4103000.
  const messages = talk.map((text, at) => ({
    id: id * 1000 + at,
    text: tell(customer, text),
    isClient: at % 2 === 0,
    writtenAt: addSeconds(now(), (at - hoursAgo) * hour),
    photos: [],
  }));
  // The form repeats the first message, as it does for a ticket that the customer files, where the
  // message is made from the form's content.
  const form = TicketsRec({
    ItemsId: topic,
    StoreCode: findStore(customer.storeId)?.code ?? '',
    Date: messages[0]?.writtenAt.slice(0, 10) ?? '',
    Content: messages[0]?.text ?? '',
    CustomerName: customer.firstName,
  });
  return { id, customerId: customer.id, form, status, messages };
}

/** Tickets for all example customers except newcomers. */
export const exampleTickets = (): Ticket[] =>
  customers.value
    .filter((customer) => sharesOf(customer).messages > 1)
    .flatMap((customer, writer) =>
      examples.map((example, at) => ticketOf(customer, 4101 + writer * 100 + at, example)),
    );
