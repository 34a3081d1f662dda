import type { ComponentChildren } from 'preact';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';

const t = texts({
  'pl-PL': {
    title: (name: string) => (name ? `Dzień dobry, ${name}` : 'Dzień dobry'),
    start: 'Zobacz swoje okazje',
  },
  'en-001': {
    title: (name: string) => (name ? `Welcome, ${name}` : 'Welcome'),
    start: 'See your offers',
  },
});

interface WelcomePageProps {
  name?: string;
  start(): Onward;
  card?: ComponentChildren;
  /** Says what is being fetched. */
  children?: ComponentChildren;
}

/** The look of the welcome section for a customer, the same before and after the app has loaded. */
export const WelcomePage = ({ name = '', start, card, children }: WelcomePageProps) => (
  <>
    <h1 tabIndex={-1}>{t.title(name)}</h1>
    {card}
    <button type="button" class="btn btn-primary" onClick={start}>
      {t.start}
    </button>
    <p class="welcome-progress" role="status">
      {children}
    </p>
  </>
);
