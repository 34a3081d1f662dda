import { texts } from '../../runtime/values/texts.ts';

const t = texts({ 'pl-PL': { again: 'Spróbuj ponownie' }, 'en-001': { again: 'Try again' } });

interface AgainButtonProps {
  again(): unknown;
  /** The likeliest way on, unless it says otherwise. */
  look?: string;
}

/** Begins anew what has failed. */
export const AgainButton = ({ again, look = 'btn btn-primary' }: AgainButtonProps) => (
  <button type="button" class={look} onClick={() => again()}>
    {t.again}
  </button>
);
