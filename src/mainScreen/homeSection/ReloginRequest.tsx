import { useEffect, useRef } from 'preact/hooks';
import { logInAgain } from '../../common/logInAgain.ts';
import { cardCopy } from '../../phoneData/customer/cardCopy.ts';
import { texts } from '../../runtime/values/texts.ts';
import { HomeQuestion } from './HomeQuestion.tsx';

const t = texts({
  'pl-PL': {
    title: 'Zaloguj się ponownie',
    logIn: 'Zaloguj się',
    card: 'Kartę masz tu nadal.',
    text: 'Nowe okazje pokażemy, gdy potwierdzisz numer telefonu.',
  },
  'en-001': {
    title: 'Please log in again',
    logIn: 'Log in',
    card: 'Your card is still here.',
    text: 'You’ll get new offers once you have confirmed your number.',
  },
});

/** Asks for a new sign-in when the back end no longer knows the customer. The home section works on with what is stored. */
export function ReloginRequest() {
  const place = useRef<HTMLDivElement>(null);
  // The session may end while the shopper reads further down.
  useEffect(() => place.current?.closest('.layout')?.scrollTo({ top: 0, behavior: 'smooth' }), []);
  const action = (
    <button type="button" class="btn btn-primary" onClick={logInAgain}>
      {t.logIn}
    </button>
  );
  return (
    <div data-has-to-be-seen ref={place}>
      <HomeQuestion title={t.title} actions={action}>
        <p>
          {cardCopy.CardNumber.value && t.card} {t.text}
        </p>
      </HomeQuestion>
    </div>
  );
}
