import { serverCall } from '../../runtime/calls/serverCall.ts';
import { boolean, list, longInteger, required, text } from '../../runtime/values/fields.ts';
import { ItemFormFileldsRec } from '../form/complaint/formRecords.ts';
import { TicketsRec } from '../ticketRecords.ts';
import { ItemsRec } from '../topics/topicRecords.ts';

const block = 'VQM_BOK_MCW/Tickets/TicketFormDisabled';
const variables = { ItemId: longInteger(), Ticket_ID: text() };

export const GetSubmittedTicket = serverCall(`${block}/DataActionGetTicket`, {
  version: 'i4lBnLe6qi_G9DKI1ZMCiQ',
  variables,
  outputs: { Response: required(TicketsRec) },
});

export const GetSubmittedFields = serverCall(`${block}/DataActionGetFormFieldsVisibility`, {
  version: 'mBi_1PpeQRqdif1QoNznAA',
  variables,
  outputs: { Response: required(list(ItemFormFileldsRec)), hasVisibleFields: boolean() },
});

/** The topic above this one. */
export const GetSubmittedParentItem = serverCall(`${block}/DataActionGetFormParentItem`, {
  version: 'S8PhIGdqTNNAS4xNGP0t2A',
  variables,
  outputs: { Response: ItemsRec },
});
