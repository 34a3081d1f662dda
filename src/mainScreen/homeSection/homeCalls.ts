import { StoryStructure } from '../../model/notifications/StoryStructure.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { boolean, list, longInteger, text } from '../../runtime/values/fields.ts';

export const GetZuckStories = serverCall('Zivrana/MainFlow/HomeWidget/DataActionGetZuckStories', {
  variables: { Type: text(), IsJ4YResync: boolean(), IsStoriesSectionOpen: boolean() },
  client: 'Zivrana',
  outputs: { StoriesList: list(StoryStructure) },
});

/** Reports to the back end that something has failed on the home section. */
export const VQM_Error = serverCall('Zivrana/MainFlow/HomeWidget/ActionVQM_Error', {
  inputs: { ModuleName: text(), Message: text(), Details: text() },
});

/** Accepts the new documents that the home section has asked for. */
export const AcceptLegalDocuments = serverCall('Zivrana/MainFlow/HomeWidget/ActionAcceptLegalDocuments', {
  inputs: { AcceptedLegalList: list(longInteger()) },
  outputs: { Success: boolean(), Error: text() },
});

/** Whether the customer wants to hear of tobacco. */
export const TobaccoPopupAnswer = serverCall('Zivrana/MainFlow/Home2/ActionTobaccoPopupAnswer', {
  inputs: { Answer: boolean() },
});
