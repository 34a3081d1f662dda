import { useId } from 'preact/hooks';
import { firstNameProblem } from '../../common/firstNameProblem.ts';
import { texts } from '../../runtime/values/texts.ts';
import { CustomAnimatedLabel } from './CustomAnimatedLabel.tsx';

const t = texts({ 'pl-PL': { firstName: 'Imię' }, 'en-001': { firstName: 'First name' } });

interface FirstNameFieldProps {
  value: string;
  /** The shopper has tried to go on: from then on, a missing name is marked too. */
  isAsked: boolean;
  disabled?: boolean;
  change(FirstName: string): unknown;
}

/** A field for a first name, which marks wrong characters at once. */
export function FirstNameField({ value, isAsked, disabled = false, change }: FirstNameFieldProps) {
  const hint = useId();
  const problem = value || isAsked ? firstNameProblem(value) : '';
  return (
    <>
      <CustomAnimatedLabel Label={t.firstName} IsValid={!problem}>
        <input
          required
          autocomplete="given-name"
          disabled={disabled}
          value={value}
          aria-describedby={hint}
          onInput={({ currentTarget }) => change(currentTarget.value)}
        />
      </CustomAnimatedLabel>
      {problem && (
        <p class="error-text" id={hint} role="alert">
          {problem}
        </p>
      )}
    </>
  );
}
