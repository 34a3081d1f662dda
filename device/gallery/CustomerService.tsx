/*
 * Shows the customer service parts in two exhibits: the fields of a complaint, and the list of
 * tickets with a conversation. The records are made up here with TicketsRec and TicketCommentsRec.
 * In the first exhibit each edit goes through change into one ticket signal, which all fields read
 * again. In the second the handlers for opening a ticket and for leaving after a reply do nothing.
 */
import { signal, useModel, useSignal } from '@preact/signals';
import { Layout_Zivrana } from '../../src/components/layouts/Layout_Zivrana.tsx';
import { type Language, languageOf } from '../../src/model/configuration/Language.ts';
import { currentLocale, texts } from '../../src/runtime/values/texts.ts';
import { caseInputs, customerInputs, type FormInput } from '../../src/service/form/fields/formInputs.ts';
import { InputField } from '../../src/service/form/fields/InputField.tsx';
import { StoreField } from '../../src/service/form/fields/StoreField.tsx';
import { ImagesList } from '../../src/service/photos/ImagesList.tsx';
import { MultipleImagesUpload } from '../../src/service/photos/MultipleImagesUpload.tsx';
import { TicketCommentsRec, TicketsRec } from '../../src/service/ticketRecords.ts';
import { Conversation } from '../../src/service/tickets/Conversation.ts';
import { MessageBubble } from '../../src/service/tickets/MessageBubble.tsx';
import { Reply } from '../../src/service/tickets/Reply.tsx';
import { TicketComplaintItem } from '../../src/service/tickets/TicketComplaintItem.tsx';

/**
 * The milk text has a line break and the answer ends in an address, two things that a message
 * bubble has to cope with.
 */
const t = texts({
  'pl-PL': {
    form: 'Pola zgłoszenia',
    tickets: 'Zgłoszenia i rozmowa',
    milk: 'Karton mleka przeciekał już w torbie.\nReszta zakupów była mokra.',
    answer: 'Dziękujemy! Zwrot jest już w aplikacji. Więcej: https://zivmora.example/e-kody/jak-to-dziala',
  },
  'en-001': {
    form: 'Fields of a complaint',
    tickets: 'Submissions and conversations',
    milk: 'The milk carton was already leaking in my bag.\nThe rest of my shopping got wet.',
    answer: 'Thank you! Your refund is in the app. Read more: https://zivmora.example/e-kody/jak-to-dziala',
  },
});

const photo = new TextEncoder().encode(
  '<svg xmlns="http://www.w3.org/2000/svg" width="80" height="60"><path d="M0 0h80v60H0z" fill="#d7ebff"/><path d="M30 20l10-10 10 10v30H30z" fill="#fff" stroke="#0e3fc9"/></svg>',
);
/**
 * A photo of zero bytes, for the case in which there is a record but no picture.
 */
const noPhoto = new Uint8Array();
/**
 * Belongs to the module and not to the component, so changes made to this list outlast the
 * exhibit's unmounting.
 */
const files = signal([
  { Id: 1, Name: '1.jpg', Binary: photo, Size: 0 },
  { Id: 2, Name: '2.jpg', Binary: noPhoto, Size: 0 },
]);
/**
 * These follow the app's own inputs and keep their settings as written, among them a field that is
 * fixed and a consent that is mandatory.
 */
const free: readonly FormInput[] = [
  { name: 'EmailAddress', kind: 'email' },
  { name: 'CustommerApp', kind: 'text', isFixed: true },
  { name: 'KnowsPrivacyPolicy', kind: 'consent', isMandatory: true },
];

/** Every field, with the messages about those that are not filled in. */
export function ComplaintFields() {
  // Begins with a few columns filled in, so that filled and empty fields stand side by side. The
  // e-mail address has no dot after the @, which makes it a doubtful one to show.
  const ticket = useSignal(
    TicketsRec({ Batchnumber: 'L2417B', EmailAddress: 'anna@poczta', CustommerApp: '1001' }),
  );
  // Makes every second input mandatory, to show both looks: places 0, 2 and 4 are, 1 and 3 are
  // not. An input of the kind contact is mandatory at any place. Because isMandatory comes after
  // the spread, it replaces what the input itself says.
  const inputs = [...caseInputs, ...customerInputs].map((input, at) => ({
    ...input,
    isMandatory: at % 2 === 0 || input.kind === 'contact',
  }));
  return (
    <Layout_Zivrana title={t.form}>
      <div class="stack">
        <StoreField chosen={{ Value: '1', Text: 'Poznań, Głogowska 12' }} isValid onOpen={() => {}} />
        <StoreField chosen={undefined} isValid={false} onOpen={() => {}} />
        {[...inputs, ...free].map((input) => (
          <InputField
            key={input.name}
            input={input}
            ticket={ticket.value}
            isChecked
            change={(columns) => (ticket.value = { ...ticket.value, ...columns })}
          />
        ))}
        <MultipleImagesUpload UploadedFilesList2={files} />
        <MultipleImagesUpload IsEnabled={false} />
      </div>
    </Layout_Zivrana>
  );
}

/**
 * Pairs of the Polish and the English name; as const keeps each a pair, so that it can be taken
 * apart by place.
 */
const statuses = [
  ['Nowe', 'New'],
  ['W trakcie', 'In progress'],
  ['Odpowiedź udzielona', 'Answered'],
  ['Zamknięte', 'Closed'],
  ['Odrzucone', 'Rejected'],
] as const;

/**
 * Gives one ticket for each status, numbered from 4101 to 4105 by its place in the list. Below
 * them stand a client's message with photos, one of them empty, and an answer without any.
 */
export function Tickets() {
  // Reading the signal while rendering makes the exhibit follow a change of locale.
  const LanguageId: Language = languageOf(currentLocale.value);
  // useModel makes the conversation once and keeps it across renderings; a plain new here would
  // lose its state at each one.
  const conversation = useModel(() => new Conversation(4101));
  // Spread into every ticket and message, so all show the same time.
  const written = { CreatedDateTime: '2026-06-28T14:05:00' };
  return (
    <Layout_Zivrana title={t.tickets}>
      <div class="stack">
        {statuses.map(([Status_PL, Status_EN], at) => (
          <TicketComplaintItem
            key={Status_EN}
            ItemComplaints={TicketsRec({
              ...written,
              Id: 4101 + at,
              ItemsName_PL: 'Uszkodzone opakowanie',
              ItemsName_EN: 'Damaged packaging',
              Status_PL,
              Status_EN,
            })}
            LanguageId={LanguageId}
            EventGoToTicket={() => {}}
          />
        ))}
        <div class="conversation">
          <MessageBubble message={TicketCommentsRec({ ...written, Message: t.milk, IsClient: true })}>
            <ImagesList images={[photo, noPhoto, photo]} />
          </MessageBubble>
          <MessageBubble message={TicketCommentsRec({ ...written, Message: t.answer })}>{null}</MessageBubble>
        </div>
        <Reply conversation={conversation} RedirectAfterSaving={() => {}} />
      </div>
    </Layout_Zivrana>
  );
}
