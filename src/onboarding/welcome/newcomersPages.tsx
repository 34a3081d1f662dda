import { renderToString } from 'preact-render-to-string';
import { type Locale, locales, setLocale } from '../../runtime/values/texts.ts';
import { keepLetters } from '../../theme/keepLetters.ts';
import { WelcomeWidget } from './WelcomeWidget.tsx';

keepLetters();

function draw(locale: Locale): string {
  setLocale(locale);
  return renderToString(<WelcomeWidget />);
}

/** The welcome section of a newcomer as markup, in each language. Only the build draws it, for the page's own script. */
export const newcomersPages = Object.fromEntries(locales.map((locale) => [locale, draw(locale)]));
