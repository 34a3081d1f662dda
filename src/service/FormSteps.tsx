import { HelpSteps } from '../components/HelpSteps.tsx';
import { texts } from '../runtime/values/texts.ts';

const t = texts({
  'pl-PL': { topic: 'Temat', details: 'Szczegóły', contact: 'Kontakt' },
  'en-001': { topic: 'Topic', details: 'Details', contact: 'Contact' },
});

/** The three steps to a complaint, with the current one marked. */
export const FormSteps = ({ current }: { current: 1 | 2 | 3 }) => (
  <HelpSteps CurrentStep={current} StepsName={[t.topic, t.details, t.contact]} />
);
