// First of all, since it declares the order of the style layers.
import './theme/theme.css';
// What the page's own script shows.
import './theme/layouts/layout.css';
import './theme/bars/header.css';
import './components/cardCode/cardCode.css';
import './card/card.css';
import './onboarding/welcome/welcome.css';
import './onboarding/welcome/earlyWelcome.css';

/** A page out of sight has no frames, and a phone's key store may not answer: the app starts all the same. */
const patience = new Promise((resolve) => setTimeout(resolve, 1000));

// The app's own code takes some tenths of a second, in which nothing can be painted.
void Promise.race([globalThis.earlyWelcome?.isPainted, patience]).then(() => import('./main.tsx'));
