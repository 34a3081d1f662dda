/*
 * Declares the server calls for the ticket list and for a single conversation. The three reads
 * take `variables`, while the call that creates a message takes `inputs`.
 */
import type { Language } from '../../model/configuration/Language.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { integer, list, longInteger, text } from '../../runtime/values/fields.ts';
import { TicketCommentsRec, TicketsRec } from '../ticketRecords.ts';

const flow = 'VQM_BOK_MCW/Tickets';

/** Everything that the customer has written to the customer service. */
export const DataActionGetCompaintList = serverCall(`${flow}/TicketsList/DataActionGetCompaintList`, {
  variables: { LanguageId: integer<Language | 0>() },
  outputs: { Response: list(TicketsRec) },
});

/**
 * Shared by the ticket and its messages, which are fetched by the same number. It is a long
 * integer here, unlike the text that the submitted form's calls take.
 */
const variables = { Ticket_ID: longInteger() };

export const DataActionGetTicket = serverCall(`${flow}/Ticket/DataActionGetTicket`, {
  variables,
  outputs: { Response: TicketsRec },
});

export const DataActionGetMessages = serverCall(`${flow}/Ticket/DataActionGetMessages`, {
  variables,
  outputs: { Response: list(TicketCommentsRec) },
});

/**
 * Images are passed by their ids, not as content, so they need ids before the message is created.
 */
export const CreateCustomerTicketMessage = serverCall(`${flow}/Ticket/ActionCreateCustomerTicketMessage`, {
  inputs: {
    ImagesIds: list(longInteger()),
    Ticket_ID: longInteger(),
    Message: text(),
    CCIG_TicketID: text(),
  },
});
