import { useId } from 'preact/hooks';
import { CustomAnimatedLabel } from './CustomAnimatedLabel.tsx';

interface NameFieldProps {
  Label: string;
  value: string;
  /** What is wrong with it, in words for the shopper. */
  problem: string;
  autocomplete: 'given-name' | 'family-name';
  required?: boolean;
  disabled?: boolean;
  change(typed: string): unknown;
}

/** A field for a name, with what is wrong with it below. */
export function NameField({ Label, problem, required, change, ...input }: NameFieldProps) {
  const hint = useId();
  return (
    <>
      <CustomAnimatedLabel Label={Label} IsValid={!problem}>
        <input
          {...input}
          aria-required={required}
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
