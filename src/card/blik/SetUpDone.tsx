import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { cardCopy } from '../../store/customer/cardCopy.ts';
import { BlikPage } from './BlikPage.tsx';
import { GoToStartingPoint } from './GoToStartingPoint.ts';
import { BlikMenu } from './menu/BlikMenu.tsx';

const t = texts({
  'pl-PL': {
    setUp: 'Płatności są skonfigurowane',
    off: 'Na karcie są jeszcze wyłączone. Żeby nią płacić, aktywuj je na ekranie karty.',
    done: 'Gotowe',
  },
  'en-001': {
    setUp: 'Payments are set up',
    off: 'They are not switched on for your card yet. To pay with it, activate them on the card screen.',
    done: 'Done',
  },
});

interface SetUpDoneProps {
  page_title: string;
  heading: string;
  /** How the shopper pays from now on. */
  text: string;
  /** The shopper has read it. */
  confirmed?(): void;
  back?(): Onward;
}

/** Ends a set-up. Nothing is switched on here: whoever comes back to it finds payments as they are now. */
export function SetUpDone(props: SetUpDoneProps) {
  const { page_title, heading, text, confirmed, back = GoToStartingPoint } = props;
  const { IsBlikFullSetUp, IsBlikPaymentOn } = cardCopy;
  if (!IsBlikFullSetUp.value) return <BlikMenu />;

  const confirm = () => {
    confirmed?.();
    return GoToStartingPoint();
  };
  return (
    <BlikPage
      page_title={page_title}
      back={() => back()}
      icon="check"
      heading={IsBlikPaymentOn.value ? heading : t.setUp}
      actions={[{ label: t.done, act: confirm }]}
    >
      <p>{IsBlikPaymentOn.value ? text : t.off}</p>
    </BlikPage>
  );
}
