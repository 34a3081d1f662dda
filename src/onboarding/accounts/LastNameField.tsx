import { isName } from '../../common/firstNameProblem.ts';
import { NameField } from '../../components/forms/NameField.tsx';
import { texts } from '../../runtime/values/texts.ts';

const t = texts({
  'pl-PL': {
    lastName: 'Nazwisko',
    wrong: 'Nazwisko może mieć litery, spacje, łączniki i apostrofy.',
  },
  'en-001': {
    lastName: 'Last name',
    wrong: 'A last name can only contain letters, spaces, hyphens and apostrophes.',
  },
});

/** It may be left empty. */
export const isLastNameWrong = (typed: string) => typed.trim() !== '' && !isName(typed);

interface LastNameFieldProps {
  value: string;
  change(LastName: string): unknown;
}

/** A field for a last name, which marks wrong characters at once, as the one for the first name does. */
export const LastNameField = (field: LastNameFieldProps) => (
  <NameField
    {...field}
    Label={t.lastName}
    problem={isLastNameWrong(field.value) ? t.wrong : ''}
    autocomplete="family-name"
  />
);
