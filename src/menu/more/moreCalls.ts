import { serverCall } from '../../runtime/calls/serverCall.ts';
import { boolean } from '../../runtime/values/fields.ts';

const block = 'Zivrana/MenuScreens/MoreWidget';

/** Whether the customer has written to the customer service before. */
export const HasUserTickets = serverCall(`${block}/ActionHasUserTickets`, {
  version: 'Jq7bZc2Xn5vLm9tRk0wPfA',
  outputs: { Result: boolean() },
});

/** Whether new legal documents have to be accepted before anything else. */
export const GetNewForceShowLegalDocuments2 = serverCall(
  `${block}/DataActionGetNewForceShowLegalDocuments2`,
  {
    version: 'Te1oWg8Yh4sKd6uNq3xCiQ',
    client: 'Zivrana',
    outputs: { Show: boolean() },
  },
);
