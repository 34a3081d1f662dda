import type { FormFieldName } from '../../src/service/form/complaint/formRecords.ts';
import type { Both } from '../inLanguage.ts';

/** A field of a topic's form. A star marks a mandatory one. */
type Asked = FormFieldName | `${FormFieldName}*`;

export interface Topic {
  id: number;
  /** 0 for the topics that are offered first. */
  parent: number;
  name: Both;
  /** Only topics that open the form have these. */
  fields?: readonly Asked[];
  /** Shown above the form, as markup. */
  description?: Both;
  /** A page that may answer the question at once. */
  link?: { label: Both; address: string };
}

const contact: Asked[] = ['CustomerName*', 'KXcardNumber', 'PreferredFormContactId*'];
const product: Asked[] = [
  'StoreName*',
  'Exactnameoftheproduct*',
  'Date',
  'Expirationdate',
  'Batchnumber',
  'Bracodefromthepackaging',
  'Content*',
  ...contact,
  'Consenttoecode',
];
const visit: Asked[] = ['StoreName*', 'Whenthestorewasvisited*', 'Content*', ...contact];

const keepPackaging: Both = [
  '<p>Zachowaj <b>opakowanie</b> i produkt, dopóki nie odpowiemy. Pomocne będą:</p><ul><li>zdjęcie etykiety,</li><li>data ważności i numer partii.</li></ul>',
  '<p>Please keep the <b>packaging</b> and the product until we reply. These will help us:</p><ul><li>a photo of the label,</li><li>the expiry date and the batch number.</li></ul>',
];

const topic = (id: number, parent: number, name: Both, form: Partial<Topic> = {}): Topic => ({
  id,
  parent,
  name,
  ...form,
});

/** Everything that one can write to the customer service about. */
export const topics: readonly Topic[] = [
  topic(1, 0, ['Produkty', 'Products']),
  topic(2, 0, ['Zakupy w sklepie', 'Shopping in a store']),
  topic(3, 0, ['Paragon i płatność', 'Receipt and payment']),
  topic(4, 0, ['Aplikacja i karta', 'App and card']),
  topic(5, 0, ['Pochwała lub pomysł', 'Praise and ideas'], {
    fields: ['Content*', 'StoreName', 'CustomerName'],
  }),

  topic(11, 1, ['Owoce i warzywa', 'Fruit and vegetables']),
  topic(12, 1, ['Produkty pakowane', 'Packed products']),
  topic(13, 1, ['Artykuły domowe i zabawki', 'Household goods and toys'], {
    fields: [
      'StoreName*',
      'Exactnameoftheproduct*',
      'Manufacturer_sname',
      'Date*',
      'Content*',
      ...contact,
      'Consenttoecode',
    ],
  }),
  topic(111, 11, ['Nieświeże lub zepsute', 'Not fresh or spoilt'], { fields: product }),
  topic(112, 11, ['Inna waga lub cena', 'Wrong weight or price'], {
    fields: ['StoreName*', 'Exactnameoftheproduct*', 'Date*', 'TicketNumber', 'Content', ...contact],
  }),
  topic(121, 12, ['Jakość produktu', 'Product quality'], {
    fields: product,
    description: keepPackaging,
  }),
  topic(122, 12, ['Uszkodzone opakowanie', 'Damaged packaging'], {
    fields: product,
    description: keepPackaging,
  }),

  topic(21, 2, ['Czystość i porządek', 'Cleanliness'], { fields: visit }),
  topic(22, 2, ['Obsługa przy kasie', 'Service at the till'], {
    fields: ['StoreName*', 'Whenthestorewasvisited*', 'CashRegisterNumber', 'Content*', ...contact],
  }),
  topic(23, 2, ['Opłata za parking', 'Parking fine'], {
    fields: [
      'StoreName*',
      'Finenumber*',
      'Carregistrationnumber*',
      'Whenthestorewasvisited*',
      'Content',
      ...contact,
    ],
  }),

  topic(301, 3, ['Błąd na paragonie', 'A mistake on a receipt'], {
    fields: ['StoreName*', 'Date*', 'Exactnameoftheproduct', 'Content*', ...contact, 'Consenttoecode'],
  }),
  topic(302, 3, ['Zamówienie z dostawą', 'Home delivery'], {
    fields: ['Dateoforder*', 'Exactnameoftheproduct', 'Content*', ...contact],
  }),

  topic(401, 4, ['Brak rabatu lub naklejek', 'Missing discount or stickers'], {
    fields: ['StoreName*', 'Date*', 'TicketNumber', 'Content*', ...contact],
  }),
  topic(402, 4, ['Aplikacja nie działa, jak powinna', 'The app does not work as it should'], {
    fields: ['Content*', 'CustomerName*', 'PreferredFormContactId*'],
    link: {
      label: ['Co zwykle pomaga: aktualizacja aplikacji', 'Updating the app usually helps'],
      address: 'https://zivmora.example/aplikacja',
    },
  }),
];

export const findTopic = (id: number) => topics.find((one) => one.id === id);
export const topicsBelow = (id: number) => topics.filter(({ parent }) => parent === id);

/** The topic with all topics above it, the widest first. */
export function wayTo(id: number): Topic[] {
  const found = findTopic(id);
  return found ? [...wayTo(found.parent), found] : [];
}
