import { texts } from '../../runtime/values/texts.ts';
import { Icon } from '../../theme/icons/Icon.tsx';

const t = texts({
  'pl-PL': { tryAgain: 'Spróbuj ponownie', card: 'Karta Zivmora' },
  'en-001': { tryAgain: 'Try again', card: 'Zivmora card' },
});

interface WarningActionsProps {
  TryAgainOnClick(): unknown;
  /** Without it there is no card button. */
  KxCardOnClick?: () => unknown;
}

/** The two ways on from a warning: once more, or to the card, which works without the back end. */
export function WarningActions({ TryAgainOnClick, KxCardOnClick }: WarningActionsProps) {
  return (
    <>
      <button type="button" class="btn btn-primary" onClick={() => TryAgainOnClick()}>
        {t.tryAgain}
      </button>
      {KxCardOnClick && (
        <button type="button" class="btn" onClick={() => KxCardOnClick()}>
          <Icon name="card" />
          {t.card}
        </button>
      )}
    </>
  );
}
