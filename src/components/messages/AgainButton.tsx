import { texts } from '../../runtime/values/texts.ts';

const t = texts({ 'pl-PL': { again: 'Spróbuj ponownie' }, 'en-001': { again: 'Try again' } });

interface AgainButtonProps {
  again(): unknown;
  /** The button's classes. It is the page's main button unless told otherwise. */
  look?: string;
}

/** "Try again", after a failure. */
export const AgainButton = ({ again, look = 'btn btn-primary' }: AgainButtonProps) => (
  <button type="button" class={look} onClick={() => again()}>
    {t.again}
  </button>
);
