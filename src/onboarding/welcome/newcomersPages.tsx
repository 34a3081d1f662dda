import { renderToString } from 'preact-render-to-string';
import { type Locale, locales, setLocale } from '../../runtime/values/texts.ts';
import { keepLetters } from '../../theme/keepLetters.ts';
import { WelcomeWidget } from './WelcomeWidget.tsx';

keepLetters();

function draw(locale: Locale): string {
  setLocale(locale);
  return renderToString(<WelcomeWidget />);
}

/** A newcomer's welcome section as markup, in each language. The build draws it and puts it into `earlyWelcome.ts`. */
export const newcomersPages = Object.fromEntries(locales.map((locale) => [locale, draw(locale)]));
