import { named, text } from '../../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../../runtime/values/record.ts';

/** Why an activation failed. */
export const ErrorMessageRec = record('ErrorMessageRec', {
  HttpCode: named('httpCode', text()),
  MessageCode: named('messageCode', text()),
  Message: named('message', text()),
});
export type ErrorMessageRec = RecordOf<typeof ErrorMessageRec>;

/** The text in which the failure screens take it as an input. */
export const errorText = (error: Partial<ErrorMessageRec>): string =>
  JSON.stringify(ErrorMessageRec.toJson(ErrorMessageRec(error)));

/** Throws when the text is no JSON; an empty text gives an empty record. */
export const readErrorText = (failledText: string): ErrorMessageRec =>
  failledText ? (ErrorMessageRec.parse(JSON.parse(failledText)) ?? ErrorMessageRec()) : ErrorMessageRec();
