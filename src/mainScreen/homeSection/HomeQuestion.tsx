import type { ComponentChildren } from 'preact';
import { useId } from 'preact/hooks';
import { Icon } from '../../components/icons/Icon.tsx';
import { texts } from '../../runtime/values/texts.ts';
import './homeSection.css';

const t = texts({ 'pl-PL': { later: 'Później' }, 'en-001': { later: 'Later' } });

interface HomeQuestionProps {
  title: string;
  children?: ComponentChildren;
  /** The buttons with the answers, the likeliest first. */
  actions: ComponentChildren;
  /** Called when the customer closes the question. Without it, the question cannot be closed. */
  putOff?(): unknown;
}

/** A question in a card on the page, so that it covers nothing. */
export function HomeQuestion({ title, children, actions, putOff }: HomeQuestionProps) {
  const heading = useId();
  return (
    <section class="card home-question" aria-labelledby={heading}>
      <div class="row">
        <h2 id={heading} class="grow">
          {title}
        </h2>
        {putOff && (
          <button type="button" class="btn-icon" onClick={() => putOff()}>
            <Icon name="close" label={t.later} />
          </button>
        )}
      </div>
      {children}
      <div class="home-question-actions">{actions}</div>
    </section>
  );
}
