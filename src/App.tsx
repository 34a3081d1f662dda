/*
 * Draws the root of the app: `OpenElsewhere` if its signal is set, else the current screen or,
 * until there is a place, the splash. Signals read while rendering make it render again when they
 * change.
 */
import { useSignalEffect } from '@preact/signals';
import { useLayoutEffect } from 'preact/hooks';
import { PageProgress } from './components/layouts/PageProgress.tsx';
import { FeedbackMessages } from './components/messages/FeedbackMessages.tsx';
import { OpenElsewhere } from './onboarding/start/OpenElsewhere.tsx';
import { Splash } from './onboarding/start/Splash.tsx';
import { endEarlyWelcome } from './onboarding/welcome/keptWelcome.ts';
import { isOpenElsewhere } from './platform/sqlDatabase/openSqlDatabase.ts';
import { currentPlace } from './runtime/navigation/navigation.ts';
import { ScreenOutlet } from './runtime/navigation/ScreenOutlet.tsx';
import { currentLocale } from './runtime/values/texts.ts';

export function App() {
  useSignalEffect(() => {
    document.documentElement.lang = currentLocale.value;
  });
  const isReady = isOpenElsewhere.value || currentPlace.value !== undefined;
  useLayoutEffect(() => {
    // A layout effect runs before the browser paints, so the early welcome ends together with the
    // first real content. While only the splash is there, it is left alone.
    if (isReady) endEarlyWelcome();
  }, [isReady]);
  // Stays below the hooks, which have to run in the same order at every render.
  if (isOpenElsewhere.value) return <OpenElsewhere />;
  return (
    <>
      {currentPlace.value ? <ScreenOutlet /> : <Splash />}
      <PageProgress />
      <FeedbackMessages />
    </>
  );
}
