// First of all, since it declares the order of the style layers.
import './theme/theme.css';

import { showEarlyWelcome } from './onboarding/welcome/earlyWelcome.tsx';
import { tolerate } from './runtime/work/failures.ts';

const nextFrame = () => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));

/** A page out of sight has no frames, and a phone's key store may not answer: the app starts all the same. */
const patience = () => new Promise((resolve) => setTimeout(resolve, 1000));

async function start(): Promise<void> {
  // The app's own code takes some tenths of a second, in which nothing can be painted.
  const isPainted = showEarlyWelcome().then((isShown) => isShown && nextFrame());
  await tolerate('early card', () => Promise.race([isPainted, patience()]));
  await import('./main.tsx');
}

void start();
