import { useEffect, useRef } from 'preact/hooks';
import { texts } from '../../runtime/values/texts.ts';
import { tolerate } from '../../runtime/work/run.ts';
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
  /** Lets the back end know what only the phone has stored yet. */
  tellBackEnd?(): Promise<unknown>;
  /** The shopper has read it. */
  confirmed?(): void;
  back?(): Onward;
}

/** Ends a set-up. Nothing is switched on here: whoever comes back to it finds payments as they are now. */
export function SetUpDone(props: SetUpDoneProps) {
  const { page_title, heading, text, tellBackEnd, confirmed, back = GoToStartingPoint } = props;
  const { IsBlikFullSetUp, IsBlikPaymentOn } = cardCopy;
  const told = useRef<Promise<unknown>>(undefined);
  useEffect(() => {
    if (IsBlikFullSetUp.peek())
      told.current = tellBackEnd && tolerate('payments that are set up', tellBackEnd);
  }, []);
  if (!IsBlikFullSetUp.value) return <BlikMenu />;

  const confirm = async () => {
    // The card asks for a payment at once, and gets none before the back end knows.
    await told.current;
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
