import { list, named, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

export const ExtraDataElement = record('ExtraDataElement', {
  Key: named('key', text()),
  Value: named('value', text()),
});

/** A push message that the shopper is to see. */
export const DefaultNotification = record('DefaultNotification', {
  Title: named('title', text()),
  Body: named('body', text()),
  /** The address of a picture. */
  Image: named('image', text()),
  /** The screen that it leads to. */
  DeepLink: named('deepLink', text()),
  ExtraDataList: named('extraDataList', list(ExtraDataElement)),
});
export type DefaultNotification = RecordOf<typeof DefaultNotification>;
