/*
 * Declares the record types for stories and their pages, in a stored form and a form for
 * synchronising. The two forms share field objects, so they change together. A stored page points
 * to its story by StoryId, while a synchronised story contains its pages as a list.
 */
import { listRow } from '../../src/model/commonRecords.ts';
import {
  boolean,
  dateTime,
  integer,
  list,
  longInteger,
  required,
  text,
} from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';

export const StoryStatusRec = record('StoryStatusRec', { ...listRow, Style: text() });
export const StoryTypeRec = record('StoryTypeRec', listRow);
export const StoryContentTypeRec = record('StoryContentTypeRec', listRow);
export const StoriesTextPositionRec = record('StoriesTextPositionRec', listRow);
export const StoriesURLTypeRec = record('StoriesURLTypeRec', listRow);

/**
 * Shared by both page types. The ids are added in StoryContentRec alone, since a synchronised page
 * belongs to the story that contains it.
 */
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

/**
 * Kept apart from the story object so that EnvSyncStoryRec can place Content between the two
 * spreads. Merging them would move Content in the order of keys.
 */
const identity = { Id: required(longInteger()), SegmentationTypeId: integer() };
const story = {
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
export const StoryRec = record('StoryRec', { ...identity, ...story });
export const EnvSyncStoryRec = record('EnvSyncStoryRec', {
  ...identity,
  Content: list(EnvSyncStoryContentRec),
  ...story,
});

/** That a user has seen a story. */
export const StoryUserRec = record('StoryUserRec', { StoryId: longInteger(), UserId: integer() });

export const BooleanStoryRecord = record('BooleanStoryRecord', { IsVisited: boolean(), Story: StoryRec });
export const StoryStoryUserRecord = record('StoryStoryUserRecord', {
  Story: StoryRec,
  StoryUser: StoryUserRec,
});
