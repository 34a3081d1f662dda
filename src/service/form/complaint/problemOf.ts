import { IsEmailValid } from '../../../common/IsEmailValid.ts';
import { now } from '../../../runtime/values/dateTime.ts';
import { TicketsRec } from '../../ticketRecords.ts';
import type { FormInput } from '../fields/formInputs.ts';

/** What is wrong with a field, as the form's texts name it. */
export type Problem = 'missing' | 'noEmail' | 'noPhone' | 'notYet';

const checks: Partial<Record<FormInput['kind'], [looksRight: (value: string) => boolean, problem: Problem]>> =
  {
    email: [IsEmailValid, 'noEmail'],
    phone: [(value) => /^\+?(?:[\s()-]*\d){9,15}\s*$/.test(value), 'noPhone'],
  };

/** Undefined when the field can be sent as it is. */
export function problemOf({ name, kind, isPast, isMandatory }: FormInput, ticket: TicketsRec) {
  const value = ticket[name];
  const isEmpty = typeof value === 'string' ? value.trim() === '' || value === nothing(name) : !value;
  if (isEmpty) return isMandatory ? 'missing' : undefined;
  if (isPast && value > now()) return 'notYet';
  const [looksRight, problem] = checks[kind] ?? [];
  return looksRight?.(String(value)) === false ? problem : undefined;
}

const nothing = (name: FormInput['name']) => TicketsRec.fields[name].initial();
