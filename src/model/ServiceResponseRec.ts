import { boolean, text } from '../runtime/values/fields.ts';
import { type RecordOf, record } from '../runtime/values/record.ts';

/** How a service of the back end fared. When it fails, the call itself still succeeds. */
export const ServiceResponseRec = record('ServiceResponseRec', {
  /** The text of the failure, to be shown or logged. */
  Message: text(),
  MessageCode: text(),
  HttpCode: text(),
  IsCircuitBreakerOpen: boolean(),
});
export type ServiceResponseRec = RecordOf<typeof ServiceResponseRec>;

/** An empty record is a success: a service that fails says so in one way or another. */
export function serviceHasFailed(response: ServiceResponseRec): boolean {
  const { Message, MessageCode, HttpCode, IsCircuitBreakerOpen } = response;
  const isFailure = HttpCode ? !/^2\d\d$/.test(HttpCode) : Boolean(Message || MessageCode);
  return IsCircuitBreakerOpen || isFailure;
}
