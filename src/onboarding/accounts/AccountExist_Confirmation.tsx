/*
 * Shows the title and the card animation at the end of a card holder's steps. The parent decides
 * when the animation starts, and `Finish` is passed to it as `RedirectTo`.
 */
import { useEffect } from 'preact/hooks';
import { CardAnimation } from '../../components/cardAnimation/CardAnimation.tsx';
import { StepHeading } from '../../components/messages/StepHeading.tsx';
import { texts } from '../../runtime/values/texts.ts';

const t = texts({
  'pl-PL': { title: 'Twoja karta jest już połączona z kontem' },
  'en-001': { title: 'Your card is now linked to your account' },
});

interface AccountExist_ConfirmationProps {
  StartAnimation: boolean;
  /** The step may be left. */
  IsValid(IsValid: boolean): unknown;
  Finish(): unknown;
}

/** Tells a card holder that the account is there. */
export function AccountExist_Confirmation(props: AccountExist_ConfirmationProps) {
  // Runs once per mount. `void` drops the result, which Preact would otherwise take for a cleanup
  // function.
  useEffect(() => void props.IsValid(true), []);
  return (
    <>
      <StepHeading>{t.title}</StepHeading>
      <CardAnimation StartAnimation={props.StartAnimation} RedirectTo={props.Finish} />
    </>
  );
}
