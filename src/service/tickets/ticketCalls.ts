import type { Language } from '../../model/configuration/Language.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { integer, list, longInteger, required, text } from '../../runtime/values/fields.ts';
import { submission, TicketCommentsRec, TicketsRec } from '../ticketRecords.ts';

const flow = 'VQM_BOK_MCW/Tickets';

/** Everything that the customer has written to the customer service. */
export const DataActionGetCompaintList = serverCall(`${flow}/TicketsList/DataActionGetCompaintList`, {
  version: 'wLC51tzfOFV9Lq1QZ28Cvw',
  variables: { LanguageId: integer<Language | 0>() },
  outputs: { Response: required(list(TicketsRec)) },
});

const variables = { Ticket_ID: longInteger() };

export const DataActionGetTicket = serverCall(`${flow}/Ticket/DataActionGetTicket`, {
  version: 'scNpYTZJliaEC5h7GWAXWA',
  variables,
  outputs: { Response: required(TicketsRec) },
});

export const DataActionGetMessages = serverCall(`${flow}/Ticket/DataActionGetMessages`, {
  version: 'KUdOq1rvzLTgq4qWGtwUqw',
  variables,
  outputs: { Response: required(list(TicketCommentsRec)) },
});

/** Writes a message, or changes the one that has come with the same `SubmissionId`. */
export const CreateCustomerTicketMessage = serverCall(`${flow}/Ticket/ActionCreateCustomerTicketMessage`, {
  version: 'jUHmu4y7_tJnVzLwutBNxA',
  inputs: {
    ImagesIds: list(longInteger()),
    Ticket_ID: longInteger(),
    Message: text(),
    CCIG_TicketID: text(),
    ...submission,
  },
});
