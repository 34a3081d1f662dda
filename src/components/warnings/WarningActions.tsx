import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { Icon } from '../../theme/icons/Icon.tsx';
import { ContactUs } from '../ContactUs.tsx';

const t = texts({
  'pl-PL': { tryAgain: 'Spróbuj ponownie', card: 'Karta Zivmora' },
  'en-001': { tryAgain: 'Try again', card: 'Zivmora card' },
});

interface WarningActionsProps {
  /** Only customer service can help. */
  isBlocked?: boolean;
  /** Leaves the card button out. */
  HideZivmora?: boolean;
  TryAgainEvent?(): Onward;
  KXCardEvent?(): Onward;
}

/** The ways on from a warning: once more, or to the card, which works without the back end. */
export function WarningActions(props: WarningActionsProps) {
  const { isBlocked, HideZivmora, TryAgainEvent, KXCardEvent } = props;
  return (
    <>
      {isBlocked && <ContactUs />}
      <button type="button" class="btn btn-primary" onClick={() => TryAgainEvent?.()}>
        {t.tryAgain}
      </button>
      {!HideZivmora && (
        <button type="button" class="btn" onClick={() => KXCardEvent?.()}>
          <Icon name="card" />
          {t.card}
        </button>
      )}
    </>
  );
}
