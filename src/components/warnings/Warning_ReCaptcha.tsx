import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { BlankSlate } from '../messages/BlankSlate.tsx';
import { WarningActions } from './WarningActions.tsx';

const t = texts({
  'pl-PL': {
    title: 'Nie udało się potwierdzić, że jesteś człowiekiem',
    text: 'To zabezpieczenie chroni Twoje konto. Spróbuj jeszcze raz.',
  },
  'en-001': {
    title: 'We could not confirm that you are human',
    text: 'This check protects your account. Please try again.',
  },
});

interface Warning_ReCaptchaProps {
  /** `h1` where it is the whole page. */
  heading?: 'h1';
  /** Leaves the card button out. */
  HideZivmora?: boolean;
  TryAgainEvent?(): Onward;
  KXCardEvent?(): Onward;
}

/** The check against automatic sign-ins has failed. */
export const Warning_ReCaptcha = ({ heading, ...ways }: Warning_ReCaptchaProps) => (
  <BlankSlate icon="lock" title={t.title} heading={heading} actions={<WarningActions {...ways} />}>
    <p>{t.text}</p>
  </BlankSlate>
);
