import type { ComponentChildren } from 'preact';
import type { IconName } from '../components/icons/icons.ts';
import { BlankSlate } from '../components/messages/BlankSlate.tsx';
import { UnsentNote } from '../service/UnsentNote.tsx';

interface DecisionProps {
  icon: IconName;
  question: string;
  /** What follows from it. */
  children: ComponentChildren;
  /** The button that does it. */
  answer: string;
  decide(): Promise<unknown>;
}

/** A screen's one question to whoever is about to leave this phone, or the programme. */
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
