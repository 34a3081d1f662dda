import { MapLocationStoreRec } from '../../model/stores/MapLocationStoreRec.ts';
import {
  StoreStoreOpeningHoursDaysOfWeekDateTimeDateTimeRecord,
  StoreStoreOpeningHoursDaysOfWeekRecord,
} from '../../model/stores/openingHoursRecords.ts';
import { StoreRec } from '../../model/stores/StoreRec.ts';
import { wrapper } from '../../model/wrapper.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { boolean, list, longInteger } from '../../runtime/values/fields.ts';

const blocks = 'VQM_Store_MCW/Store';

/** All active stores with today's hours. */
export const GetStoreForClient2 = serverCall(`${blocks}/StoreList_Local/ActionGetStoreForClient2`, {
  version: 'h3TqWm9dYk2LrVx8NbZc5A',
  outputs: { Stores: list(StoreRec) },
});

/** The coming seven days, today first. */
export const GetStoreOpeningHoursByStoreId = serverCall(
  `${blocks}/MapStoreInfo2/ScreenDataSetGetStoreOpeningHoursByStoreId`,
  {
    version: 'p7RfKs1vQe6JtBn4GyHu0w',
    variables: { StoreLocation: MapLocationStoreRec },
    outputs: { List: list(StoreStoreOpeningHoursDaysOfWeekRecord) },
    max: 7,
  },
);

/** The store's next openings, the soonest first. */
export const GetNextOpenHourByStoreId = serverCall(
  `${blocks}/MapStoreInfo2/ScreenDataSetGetNextOpenHourByStoreId`,
  {
    version: 'c2XzMa8oDi5WlPq7FkTj3g',
    variables: { StoreLocation: MapLocationStoreRec },
    outputs: { List: list(StoreStoreOpeningHoursDaysOfWeekDateTimeDateTimeRecord) },
    max: 1,
  },
);

/** It is answered during the sign-up too. */
export const GetStoreById = serverCall(`${blocks}/StoreInfoOnboardingWithButtons/ScreenDataSetGetStoreById`, {
  version: 'v9EbUn3rSg1HxCo6LmYd4Q',
  variables: { StoreId: longInteger(), IsNewUser: boolean() },
  outputs: { List: list(wrapper('Store', StoreRec)) },
  max: 1,
});
