import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { ContactUs } from '../ContactUs.tsx';
import { Icon } from '../icons/Icon.tsx';
import { AgainButton } from '../messages/AgainButton.tsx';

const t = texts({
  'pl-PL': { card: 'Karta Zivmora' },
  'en-001': { card: 'Zivmora card' },
});

interface WarningActionsProps {
  /** Only customer service can help. */
  isBlocked?: boolean;
  /** Leaves the card button out. */
  HideZivmora?: boolean;
  TryAgainEvent?(): Onward;
  KXCardEvent?(): Onward;
}

/** A warning's buttons: "Try again", and the card, which works without the back end. */
export function WarningActions(props: WarningActionsProps) {
  const { isBlocked, HideZivmora, TryAgainEvent, KXCardEvent } = props;
  return (
    <>
      {isBlocked && <ContactUs />}
      <AgainButton again={() => TryAgainEvent?.()} />
      {!HideZivmora && (
        <button type="button" class="btn" onClick={() => KXCardEvent?.()}>
          <Icon name="card" />
          {t.card}
        </button>
      )}
    </>
  );
}
