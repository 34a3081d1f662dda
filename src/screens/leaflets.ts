import { screen } from '../runtime/navigation/screen.ts';
import { boolean, integer, longInteger } from '../runtime/values/fields.ts';

const flow = 'Leaflet';

const visit = {
  /** The `VersionId` of the leaflet. */
  LeafletVersionId: longInteger(),
  // Links of the chain's other clients name the customer's store and the number of unread messages. Nothing here reads them.
  InitialStoreId: longInteger(),
  NotificationsListLenth: integer(),
};

/** A leaflet, page by page. */
export const LeafletDetails = screen('LeafletDetails', {
  flow,
  inputs: {
    ...visit,
    /** Going back leads to the home section. */
    IsBackToHome: boolean(),
  },
});

/** The offers of a leaflet, as a list. */
export const LeafletSearch = screen('LeafletSearch', { flow, inputs: visit });
