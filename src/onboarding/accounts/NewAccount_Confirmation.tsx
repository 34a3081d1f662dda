/*
 * Shows the title and the animated card at the end of a newcomer's steps. The parent starts the
 * animation through `StatAnimation`, and `Finish` becomes its `RedirectTo`.
 */
import { useEffect } from 'preact/hooks';
import { logPageView } from '../../common/analytics/logTap.ts';
import { CardAnimation } from '../../components/cardAnimation/CardAnimation.tsx';
import { StepHeading } from '../../components/messages/StepHeading.tsx';
import { texts } from '../../runtime/values/texts.ts';

const t = texts({
  'pl-PL': { title: 'Twoja karta jest gotowa' },
  'en-001': { title: 'Your card is ready' },
});

interface NewAccount_ConfirmationProps {
  StatAnimation: boolean;
  Finish(): unknown;
}

/** Shows the new card. */
export function NewAccount_Confirmation({ StatAnimation, Finish }: NewAccount_ConfirmationProps) {
  // Logged once per mount, so the render that starts the animation does not count as a second
  // view.
  useEffect(() => logPageView('SignUpSuccess'), []);
  return (
    <>
      <StepHeading>{t.title}</StepHeading>
      <CardAnimation StartAnimation={StatAnimation} RedirectTo={Finish} />
    </>
  );
}
