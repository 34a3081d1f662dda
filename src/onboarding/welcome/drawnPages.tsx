import { renderToString } from 'preact-render-to-string';
import { type Locale, locales, setLocale } from '../../runtime/values/texts.ts';
import { keepLetters } from '../../theme/keepLetters.ts';
import { StartFailure } from '../start/StartFailure.tsx';
import { TooOld } from '../start/TooOld.tsx';
import { WelcomeWidget } from './WelcomeWidget.tsx';

keepLetters();

function draw(locale: Locale) {
  setLocale(locale);
  return {
    newcomers: renderToString(<WelcomeWidget />),
    startFailure: renderToString(<StartFailure />),
    tooOld: renderToString(<TooOld />),
  };
}

/**
 * A newcomer's welcome section, and the words that the app could not start or cannot here, as markup in each language.
 * The build draws them and puts them into `earlyWelcome.ts`.
 */
export const drawnPages = Object.fromEntries(locales.map((locale) => [locale, draw(locale)]));
