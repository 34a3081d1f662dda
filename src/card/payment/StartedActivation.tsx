import { Icon } from '../../components/icons/Icon.tsx';
import { isOnline } from '../../platform/network.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { useWork } from '../../runtime/work/useWork.ts';
import { Blik4VerifyCode } from '../../screens/blik.ts';
import { decision, watchActivation } from '../blik/activation/blikActivation.ts';

const t = texts({
  'pl-PL': {
    waiting: 'Aktywacja płatności BLIK trwa',
    decided: 'Bank odpowiedział na aktywację BLIK',
    check: 'Sprawdź wynik',
  },
  'en-001': {
    waiting: 'BLIK payments are being activated',
    decided: 'Your bank has replied about BLIK payments',
    check: 'Check the result',
  },
});

/**
 * Shown below the card while the bank has not decided about an activation. When it agrees, the card begins to pay; all
 * other outcomes are told on the activation's own screen.
 */
export function StartedActivation({ isShown }: { isShown: boolean }) {
  const isWatched = isShown && isOnline.value;
  useWork('CheckBlikActivationIfRunning', (left) => isWatched && watchActivation(left), [isWatched]);
  return (
    <div class="card-payment">
      <p class="virt-blick-text">
        <Icon name="clock" />
        {decision.value ? t.decided : t.waiting}
      </p>
      {isOnline.value && (
        <button type="button" class="btn" onClick={() => to(Blik4VerifyCode, { OnlyWaiting: true })}>
          {t.check}
        </button>
      )}
    </div>
  );
}
