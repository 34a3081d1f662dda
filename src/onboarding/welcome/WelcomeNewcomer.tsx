import { useEffect, useLayoutEffect } from 'preact/hooks';
import { logPageView } from '../../common/analytics/logTap.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { forShopper } from '../../runtime/work/run.ts';
import { OnBoarding } from '../../screens/onboarding.ts';
import card from '../../theme/pictures/card.svg';
import emblem from '../../theme/pictures/Pollit3.svg';
import { endEarlyWelcome } from './keptWelcome.ts';

const t = texts({
  'pl-PL': {
    title: 'Witaj w Zivranie',
    purpose: 'Karta, okazje i paragony w telefonie',
    create: 'Załóż konto',
    login: 'Zaloguj się',
    card: 'Twoja karta\nw aplikacji',
  },
  'en-001': {
    title: 'Welcome to Zivrana',
    purpose: 'Your card, offers and receipts on your phone',
    create: 'Create an account',
    login: 'Login',
    card: 'Your card\nin the app',
  },
});

/** Both buttons open the same sign-in: the phone number decides whether there is an account already. */
export function WelcomeNewcomer() {
  useEffect(() => logPageView('Onboarding1Step'), []);
  const signIn = () => to(OnBoarding, {}, 'Fade');
  useLayoutEffect(() => {
    if (endEarlyWelcome()) void forShopper(signIn);
  }, []);
  return (
    <>
      <img class="welcome-emblem" src={emblem} alt="" />
      <h1 tabIndex={-1}>{t.title}</h1>
      <p class="welcome-purpose">{t.purpose}</p>
      <button type="button" class="btn btn-primary" onClick={signIn}>
        {t.create}
      </button>
      <button type="button" class="btn" onClick={signIn}>
        {t.login}
      </button>
      <figure class="welcome-card">
        <img src={card} alt="" />
        <figcaption>{t.card}</figcaption>
      </figure>
    </>
  );
}
