/*
 * Draws the welcome widget as the whole content of the screen.
 */
import { WelcomeWidget } from '../onboarding/welcome/WelcomeWidget.tsx';

export function Home2() {
  return <WelcomeWidget />;
}
