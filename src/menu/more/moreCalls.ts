import { serverCall } from '../../runtime/calls/serverCall.ts';
import { boolean } from '../../runtime/values/fields.ts';

const block = 'Zivrana/MenuScreens/MoreWidget';

/** Whether the customer has written to the customer service before. */
export const HasUserTickets = serverCall(`${block}/ActionHasUserTickets`, {
  outputs: { Result: boolean() },
});

/** Whether new legal documents have to be accepted before anything else. */
export const GetNewForceShowLegalDocuments2 = serverCall(
  `${block}/DataActionGetNewForceShowLegalDocuments2`,
  {
    client: 'Zivrana',
    outputs: { Show: boolean() },
  },
);
