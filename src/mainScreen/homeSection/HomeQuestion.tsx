import type { ComponentChildren } from 'preact';
import { useId } from 'preact/hooks';
import './homeSection.css';

interface HomeQuestionProps {
  title: string;
  children?: ComponentChildren;
  /** The buttons with the answers, the likeliest first. */
  actions: ComponentChildren;
}

/** A question in a card on the page, so that it covers nothing. */
export function HomeQuestion({ title, children, actions }: HomeQuestionProps) {
  const heading = useId();
  return (
    <section class="card home-question" aria-labelledby={heading}>
      <h2 id={heading}>{title}</h2>
      {children}
      <div class="home-question-actions">{actions}</div>
    </section>
  );
}
