/*
 * Draws a date input whose value and verdict both belong to the caller. `noDate` stands for an
 * unanswered question: it is shown as an empty field, and an emptied field is reported as
 * `noDate`, not as an empty string.
 */
import { CustomAnimatedLabel } from '../../components/forms/CustomAnimatedLabel.tsx';
import { noDate, today } from '../../runtime/values/dateTime.ts';
import { texts } from '../../runtime/values/texts.ts';

const t = texts({
  'pl-PL': {
    birthDate: 'Data urodzenia',
    wrong: 'Sprawdź datę: podaj dzień, miesiąc i rok urodzenia.',
  },
  'en-001': {
    birthDate: 'Date of birth',
    wrong: 'Please check the date. Enter the day, month and year you were born.',
  },
});

interface BirthDateFieldProps {
  value: string;
  isWrong: boolean;
  change(DateOfBirth: string): unknown;
}

/**
 * `min` and `max` do not stop a typed date outside the range from reaching `change`, so the caller
 * has to check it.
 */
export const BirthDateField = ({ value, isWrong, change }: BirthDateFieldProps) => (
  <>
    <CustomAnimatedLabel Label={t.birthDate} IsValid={!isWrong}>
      <input
        type="date"
        autocomplete="bday"
        min="1900-01-02"
        max={today()}
        value={value === noDate ? '' : value}
        onInput={({ currentTarget }) => change(currentTarget.value || noDate)}
      />
    </CustomAnimatedLabel>
    {isWrong && (
      <p class="error-text" role="alert">
        {t.wrong}
      </p>
    )}
  </>
);
