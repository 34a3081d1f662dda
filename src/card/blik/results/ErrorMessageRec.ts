import { named, text } from '../../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../../runtime/values/record.ts';

/** Why an activation failed. */
export const ErrorMessageRec = record('ErrorMessageRec', {
  HttpCode: named('httpCode', text()),
  MessageCode: named('messageCode', text()),
  Message: named('message', text()),
});
export type ErrorMessageRec = RecordOf<typeof ErrorMessageRec>;

/** As the screens of a failure take it. */
export const errorText = (error: Partial<ErrorMessageRec>): string =>
  JSON.stringify(ErrorMessageRec.toJson(ErrorMessageRec(error)));

/** Fails when the text is no JSON object; an empty one tells of no details. */
export const readErrorText = (failledText: string): ErrorMessageRec =>
  failledText ? (ErrorMessageRec.parse(JSON.parse(failledText)) ?? ErrorMessageRec()) : ErrorMessageRec();
