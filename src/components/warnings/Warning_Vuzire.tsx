/*
 * Draws the warning for a failure of the customer system in one of two forms: a blocked account,
 * which sends the customer to customer service, or a passing fault, which can be tried again. The
 * error type alone decides between them, and the buttons come from WarningActions.
 */
import { ErrorType } from '../../model/events/ErrorType.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { BlankSlate } from '../messages/BlankSlate.tsx';
import { WarningActions } from './WarningActions.tsx';

const t = texts({
  'pl-PL': {
    title: 'Nie możemy teraz sprawdzić Twojego konta',
    text: 'System obsługi klienta chwilowo nie odpowiada.',
    blockedTitle: 'Twoje konto jest zablokowane',
    blocked: 'Skontaktuj się z biurem obsługi klienta, a pomożemy Ci je odblokować.',
    otherNumber: 'Podaj inny numer',
    code: (code: string) => `Kod błędu: ${code}`,
  },
  'en-001': {
    title: 'We cannot check your account right now',
    text: 'The customer system is not responding at the moment.',
    blockedTitle: 'Your account is blocked',
    blocked: 'Please contact customer service and we’ll help you unblock it.',
    otherNumber: 'Use another number',
    code: (code: string) => `Error code: ${code}`,
  },
});

interface Warning_VuzireProps {
  /** `h1` where it is the whole page. */
  heading?: 'h1';
  /** Leaves the card button out. */
  HideZivmora?: boolean;
  /**
   * Shown as a hint under either form. Without a code, or with an empty one, the line is left out.
   */
  ErrorMessageCode?: string;
  /**
   * Only BlockedUser is told apart. Any other value, or none, is shown as the passing fault.
   */
  ErrorTypeId?: string;
  TryAgainEvent?(): Onward;
  KXCardEvent?(): Onward;
}

/** The customer and loyalty system outside has reported a failure. */
export function Warning_Vuzire({ heading, ErrorMessageCode, ErrorTypeId, ...ways }: Warning_VuzireProps) {
  const isBlocked = ErrorTypeId === ErrorType.BlockedUser;
  // An empty `instead` makes WarningActions draw its ordinary button for another try. `ways` holds
  // what was not taken out above, the card switch and both handlers, and passes them on unchanged.
  return (
    <BlankSlate
      icon={isBlocked ? 'lock' : 'warning'}
      title={isBlocked ? t.blockedTitle : t.title}
      heading={heading}
      actions={<WarningActions isBlocked={isBlocked} instead={isBlocked ? t.otherNumber : ''} {...ways} />}
    >
      <p>{isBlocked ? t.blocked : t.text}</p>
      {ErrorMessageCode && <p class="hint">{t.code(ErrorMessageCode)}</p>}
    </BlankSlate>
  );
}
