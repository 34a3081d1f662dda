/*
 * Shows the maintenance notice and looks every second whether the break is over. Once
 * Zivrana.MaintenancePage is falsy, it goes on to the Welcome section. The text is the Message
 * input, else the stored message, else the built-in one, and an empty string counts as missing.
 */
import { useRef } from 'preact/hooks';
import { Icon } from '../../components/icons/Icon.tsx';
import { Layout_Zivrana } from '../../components/layouts/Layout_Zivrana.tsx';
import { BlankSlate } from '../../components/messages/BlankSlate.tsx';
import { HomeSection } from '../../model/HomeSection.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { back } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { background } from '../../runtime/work/run.ts';
import { useInterval } from '../../runtime/work/timers.ts';
import { CardWithoutConnection } from '../failures/CardWithoutConnection.tsx';
import { toSection } from '../toSection.ts';

const t = texts({
  'pl-PL': {
    title: 'Przerwa techniczna',
    message: 'Pracujemy nad aplikacją. Zajrzyj tu za chwilę.',
    close: 'Zamknij',
  },
  'en-001': {
    title: 'Down for maintenance',
    message: 'We are working on the app. Please check back in a moment.',
    close: 'Close',
  },
});

/** Holds the shopper while the back end takes a break, and goes on by itself when it is over. */
export function TechnicalBreakScreen({ Message }: { Message: string }) {
  // A ref, because it must outlast renders and needs to cause none.
  const hasLeft = useRef(false);
  useInterval(() => {
    if (Zivrana.MaintenancePage.value || hasLeft.current) return;
    // Set before leaving, so that a further tick does not start the way a second time.
    hasLeft.current = true;
    background('let go', () => toSection(HomeSection.Welcome));
  }, 1000);
  // The close icon leads back at any time, without waiting for the break to end.
  return (
    <Layout_Zivrana name={t.title} headerLeft={<Icon name="close" label={t.close} />} EventHeaderLeft={back}>
      <BlankSlate icon="clock" heading="h1" title={t.title} actions={<CardWithoutConnection />}>
        <p>{Message || Zivrana.MaintenancePageMessage.value || t.message}</p>
      </BlankSlate>
    </Layout_Zivrana>
  );
}
