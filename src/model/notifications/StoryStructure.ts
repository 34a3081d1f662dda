import { boolean, integer, list, named, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

/** One page of a story. */
export const StoryItemStructue = record('StoryItemStructue', {
  Id: named('id', text()),
  /** "video"; anything else is a picture. */
  Type: named('type', text()),
  /** For how many seconds it stays; 0 means 3. A film stays as long as it lasts. */
  Length: named('length', integer()),
  Src: named('src', text()),
  Preview: named('preview', text()),
  Link: named('link', text()),
  LinkText: named('linkText', text()),
  /** Seconds since the beginning of 1970. */
  Time: named('time', text()),
  Seen: named('seen', boolean()),
});
export type StoryItemStructue = RecordOf<typeof StoryItemStructue>;

export const StoryStructure = record('StoryStructure', {
  Id: named('id', text()),
  Photo: named('photo', text()),
  Name: named('name', text()),
  Seen: named('seen', boolean()),
  Items: named('items', list(StoryItemStructue)),
});
export type StoryStructure = RecordOf<typeof StoryStructure>;
