/**
 * Date-times are texts in local time, without a zone, so they compare in the order of time. This one stands for none.
 */
export const noDateTime = '1900-01-01T00:00:00';
export const noDate = '1900-01-01';
const noDateInAnyZone = '1900-01-02';

const digits = (number: number, length = 2) => String(number).padStart(length, '0');

export function toDate(moment: Date): string {
  return `${digits(moment.getFullYear(), 4)}-${digits(moment.getMonth() + 1)}-${digits(moment.getDate())}`;
}

export function toDateTime(moment: Date): string {
  const time = [moment.getHours(), moment.getMinutes(), moment.getSeconds()].map((part) => digits(part));
  return `${toDate(moment)}T${time.join(':')}`;
}

const written = /^(\d{4}-\d\d-\d\d)[T ](\d\d:\d\d:\d\d)(?:\.\d+)?(Z|[+-]\d\d:\d\d)?$/;

/** Reads a date-time of any zone, or of none, which means local time. Undefined for a text that is none. */
export function readDateTime(text: string): string | undefined {
  const [, day = '', time, zone] = written.exec(text) ?? [];
  if (!day) return undefined;
  if (day < noDateInAnyZone) return noDateTime;
  if (!zone) return `${day}T${time}`;
  const moment = new Date(`${day}T${time}${zone}`);
  return Number.isNaN(moment.getTime()) ? undefined : toDateTime(moment);
}

/** Adds the phone's zone, so that others read the same moment. */
export function withZone(dateTime: string): string {
  if (dateTime === noDateTime) return dateTime;
  const ahead = -toMoment(dateTime).getTimezoneOffset();
  const [hours, minutes] = [Math.trunc(Math.abs(ahead) / 60), Math.abs(ahead) % 60];
  return `${dateTime}${ahead < 0 ? '-' : '+'}${digits(hours)}:${digits(minutes)}`;
}

export const now = () => toDateTime(new Date());
export const today = () => toDate(new Date());

/** The moment that a date-time text names; a date counts from its first minute. */
export function toMoment(text: string): Date {
  return new Date(text.length === noDate.length ? `${text}T00:00:00` : text);
}

/** Moves a date-time, and gives it back as text. */
export function addSeconds(dateTime: string, seconds: number): string {
  return toDateTime(new Date(toMoment(dateTime).getTime() + seconds * 1000));
}

/**
 * Whether less than so many seconds have passed since then. A time that lies ahead comes from a clock that was wrong.
 */
export const isWithin = (seconds: number, since: string) =>
  since <= now() && now() < addSeconds(since, seconds);
