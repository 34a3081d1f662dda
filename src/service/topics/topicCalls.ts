import type { Language } from '../../model/configuration/Language.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { boolean, integer, list, longInteger, text } from '../../runtime/values/fields.ts';
import { ItemsRec } from './topicRecords.ts';

/** Whether the customer has written to the customer service before. */
export const DataActionGetDataIsUserHasTickets = serverCall(
  'Zivrana/BOK/BOKMenu/DataActionGetDataIsUserHasTickets',
  {
    variables: { BackDestination: text() },
    client: 'Zivrana',
    outputs: { Result: boolean() },
  },
);

/** The topics below another one. */
export const DataActionGetItems = serverCall('VQM_BOK_MCW/BOK/Items/DataActionGetItems', {
  variables: { ParentItemsId: longInteger(), Language: integer<Language | 0>() },
  outputs: { Response: list(ItemsRec) },
});
