import type { ComponentChildren } from 'preact';
import { texts } from '../../runtime/values/texts.ts';

const t = texts({ 'pl-PL': { again: 'Spróbuj ponownie' }, 'en-001': { again: 'Try again' } });

/** Stands for a part of a screen that could not be fetched, while the rest of it can be used. */
export const TryAgain = ({ children, again }: { children: ComponentChildren; again(): unknown }) => (
  <p role="status">
    {children}{' '}
    <button type="button" class="btn-text" onClick={() => again()}>
      {t.again}
    </button>
  </p>
);
