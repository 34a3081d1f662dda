import { list, longInteger, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

/** One pair of a push message's extra data. */
export const ExtraDataElementRec = record('ExtraDataElementRec', { Key: text(), Value: text() });

/** Where a push message leads. */
export const MobileDeeplinkRec = record('MobileDeeplinkRec', {
  DeepLink: text(),
  ExtraDataList: list(ExtraDataElementRec),
});
export type MobileDeeplinkRec = RecordOf<typeof MobileDeeplinkRec>;

export const DeeplinkRec = record('DeeplinkRec', { Id: longInteger(), ScreenName: text() });
