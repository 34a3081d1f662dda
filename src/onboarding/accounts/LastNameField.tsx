import { useId } from 'preact/hooks';
import { isName } from '../../common/firstNameProblem.ts';
import { CustomAnimatedLabel } from '../../components/forms/CustomAnimatedLabel.tsx';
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
export function LastNameField({ value, change }: LastNameFieldProps) {
  const hint = useId();
  const isWrong = isLastNameWrong(value);
  return (
    <>
      <CustomAnimatedLabel Label={t.lastName} IsValid={!isWrong}>
        <input
          autocomplete="family-name"
          value={value}
          aria-describedby={hint}
          onInput={({ currentTarget }) => change(currentTarget.value)}
        />
      </CustomAnimatedLabel>
      {isWrong && (
        <p class="error-text" id={hint} role="alert">
          {t.wrong}
        </p>
      )}
    </>
  );
}
