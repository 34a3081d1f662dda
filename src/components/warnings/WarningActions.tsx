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
  /** The first button's words where the same would fail again: it leads to where something else can be tried. */
  instead?: string;
  /** Leaves the card button out. */
  HideZivmora?: boolean;
  TryAgainEvent?(): Onward;
  KXCardEvent?(): Onward;
}

/** A warning's buttons: the way back to another try, and the card, which works without the back end. */
export function WarningActions(props: WarningActionsProps) {
  const { isBlocked, instead, HideZivmora, TryAgainEvent, KXCardEvent } = props;
  const goBack = () => TryAgainEvent?.();
  return (
    <>
      {isBlocked && <ContactUs />}
      {instead ? (
        <button type="button" class={isBlocked ? 'btn' : 'btn btn-primary'} onClick={goBack}>
          {instead}
        </button>
      ) : (
        <AgainButton again={goBack} />
      )}
      {!HideZivmora && (
        <button type="button" class="btn" onClick={() => KXCardEvent?.()}>
          <Icon name="card" />
          {t.card}
        </button>
      )}
    </>
  );
}
