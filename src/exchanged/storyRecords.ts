import { listRow } from '../model/commonRecords.ts';
import { boolean, dateTime, integer, list, longInteger, text } from '../runtime/values/fields.ts';
import { record } from '../runtime/values/record.ts';

// With these the back end keeps its stories. The home screen gets them ready to be shown: the app never
// builds or reads one of these.

export const StoryStatusRec = record('StoryStatusRec', { ...listRow, Style: text() });
export const StoryTypeRec = record('StoryTypeRec', listRow);
export const StoryContentTypeRec = record('StoryContentTypeRec', listRow);
export const StoriesTextPositionRec = record('StoriesTextPositionRec', listRow);
export const StoriesURLTypeRec = record('StoriesURLTypeRec', listRow);

/** One page of a story. Kinds and positions are named by their labels. */
const page = {
  ImageURL: text(),
  ImageName: text(),
  Order: integer(),
  Text: text(),
  URL: text(),
  StoriesURLType: text(),
  StoriesTextPosition: text(),
  StoryContentType: text(),
};
export const EnvSyncStoryContentRec = record('EnvSyncStoryContentRec', page);
export const StoryContentRec = record('StoryContentRec', {
  Id: longInteger(),
  StoryId: longInteger(),
  ...page,
});

const story = {
  Id: longInteger(),
  SegmentationTypeId: integer(),
  IsReady: boolean(),
  PublicationStartDate: dateTime(),
  PublicationEndDate: dateTime(),
  Order: integer(),
  StoryStatus: text(),
  StoryURL: text(),
  StoryURLType: text(),
  StoryType: text(),
  Title: text(),
  ThumbnailURL: text(),
};
export const StoryRec = record('StoryRec', story);
export const EnvSyncStoryRec = record('EnvSyncStoryRec', { ...story, Content: list(EnvSyncStoryContentRec) });

/** That a user has seen a story. */
export const StoryUserRec = record('StoryUserRec', { StoryId: longInteger(), UserId: integer() });

export const BooleanStoryRecord = record('BooleanStoryRecord', { IsVisited: boolean(), Story: StoryRec });
export const StoryStoryUserRecord = record('StoryStoryUserRecord', {
  Story: StoryRec,
  StoryUser: StoryUserRec,
});
