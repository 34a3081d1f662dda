import { cardCopy } from '../../phoneData/customer/cardCopy.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { BlikPage } from './BlikPage.tsx';
import { GoToStartingPoint } from './GoToStartingPoint.ts';
import { BlikMenu } from './menu/BlikMenu.tsx';
import { standingInWords } from './menu/standingInWords.ts';

const t = texts({ 'pl-PL': { done: 'Gotowe' }, 'en-001': { done: 'Done' } });

interface SetUpDoneProps {
  page_title: string;
  heading: string;
  /** How the shopper pays from now on. */
  text: string;
  /** What is left to do on the card while it does not pay yet. Without it, the page then tells how payments stand. */
  firstOnTheCard?: string;
  /** Called when the shopper taps "Done". */
  confirmed?(): void;
  back?(): Onward;
}

/** Ends a set-up. It switches nothing on, so a shopper who comes back to it later sees how payments stand now. */
export function SetUpDone(props: SetUpDoneProps) {
  const { page_title, firstOnTheCard, confirmed, back = GoToStartingPoint } = props;
  if (!cardCopy.IsBlikFullSetUp.value) return <BlikMenu />;

  const isOn = cardCopy.IsBlikPaymentOn.value;
  const { heading, text } = isOn || firstOnTheCard ? props : standingInWords();
  const confirm = () => {
    confirmed?.();
    return GoToStartingPoint();
  };
  return (
    <BlikPage
      page_title={page_title}
      back={() => back()}
      icon="check"
      heading={heading}
      actions={[{ label: t.done, act: confirm }]}
    >
      <p>{text}</p>
      {!isOn && firstOnTheCard && <p class="hint">{firstOnTheCard}</p>}
    </BlikPage>
  );
}
