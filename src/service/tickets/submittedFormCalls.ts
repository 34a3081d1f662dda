/*
 * Declares the three reads behind the copy of a sent form: the ticket, its topic's field settings
 * and the topic above. They take the same pair of variables, so one `SentForm` can be passed to
 * each.
 */
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { boolean, list, longInteger, text } from '../../runtime/values/fields.ts';
import { ItemFormFileldsRec } from '../form/complaint/formRecords.ts';
import { TicketsRec } from '../ticketRecords.ts';
import { ItemsRec } from '../topics/topicRecords.ts';

const block = 'VQM_BOK_MCW/Tickets/TicketFormDisabled';
/**
 * `Ticket_ID` is text here, so callers convert the ticket's numeric `Id` first.
 */
const variables = { ItemId: longInteger(), Ticket_ID: text() };

export const GetSubmittedTicket = serverCall(`${block}/DataActionGetTicket`, {
  variables,
  outputs: { Response: TicketsRec },
});

export const GetSubmittedFields = serverCall(`${block}/DataActionGetFormFieldsVisibility`, {
  variables,
  outputs: { Response: list(ItemFormFileldsRec), hasVisibleFields: boolean() },
});

/** The topic above this one. */
export const GetSubmittedParentItem = serverCall(`${block}/DataActionGetFormParentItem`, {
  variables,
  outputs: { Response: ItemsRec },
});
