import type { ComponentChildren } from 'preact';
import type { IconName } from '../components/icons/icons.ts';
import { BlankSlate } from '../components/messages/BlankSlate.tsx';
import { UnsentNote } from '../service/UnsentNote.tsx';

interface DecisionProps {
  icon: IconName;
  question: string;
  /** What the decision leads to. */
  children: ComponentChildren;
  /** The text of the button. */
  answer: string;
  decide(): Promise<unknown>;
}

/** Asks before the customer logs out, deletes the account or cancels the card. */
export function Decision({ icon, question, children, answer, decide }: DecisionProps) {
  return (
    <BlankSlate
      icon={icon}
      title={question}
      actions={
        <button type="button" class="btn btn-primary" onClick={() => decide()}>
          {answer}
        </button>
      }
    >
      {children}
      <UnsentNote />
    </BlankSlate>
  );
}
