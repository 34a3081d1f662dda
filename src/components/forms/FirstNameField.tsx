import { firstNameProblem } from '../../common/firstNameProblem.ts';
import { texts } from '../../runtime/values/texts.ts';
import { NameField } from './NameField.tsx';

const t = texts({ 'pl-PL': { firstName: 'Imię' }, 'en-001': { firstName: 'First name' } });

interface FirstNameFieldProps {
  value: string;
  /** The shopper has tried to go on: from then on, a missing name is marked too. */
  isAsked: boolean;
  disabled?: boolean;
  change(FirstName: string): unknown;
}

/** A field for a first name, which marks wrong characters at once. */
export const FirstNameField = ({ isAsked, ...field }: FirstNameFieldProps) => (
  <NameField
    {...field}
    Label={t.firstName}
    problem={field.value || isAsked ? firstNameProblem(field.value) : ''}
    autocomplete="given-name"
    required
  />
);
