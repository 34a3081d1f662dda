/*
 * Draws the notice about a version that no longer works, and leaves it once that no longer holds.
 * `compareVersions` is started on mounting, while an effect watches Zivrana.ApplicationIsOutdated
 * and goes to the home section when it is false. Meanwhile the shopper can get the new version,
 * where the phone's system allows it, or show the card.
 */
import { useSignalEffect } from '@preact/signals';
import { useEffect } from 'preact/hooks';
import { Layout_Zivrana } from '../../components/layouts/Layout_Zivrana.tsx';
import { BlankSlate } from '../../components/messages/BlankSlate.tsx';
import { HomeSection } from '../../model/HomeSection.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { openExternal } from '../../platform/app/openExternal.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { texts } from '../../runtime/values/texts.ts';
import { background } from '../../runtime/work/run.ts';
import { CardWithoutConnection } from '../failures/CardWithoutConnection.tsx';
import { compareVersions } from '../resume/CheckOutendet.ts';
import { canBeUpdated } from '../resume/versions.ts';
import { toSection } from '../toSection.ts';
import { GetApplicationURL } from './GetApplicationURL.ts';

/**
 * `system` takes the place of `message` where the phone can't take the new version.
 */
const t = texts({
  'pl-PL': {
    title: 'Zaktualizuj aplikację',
    message: 'Ta wersja aplikacji już nie działa. Pobierz nową, aby korzystać z ofert i usług.',
    download: 'Pobierz nową wersję',
    system:
      'Ta wersja aplikacji już nie działa, a nowa wymaga nowszego systemu. Zaktualizuj system telefonu. Karta działa dalej.',
  },
  'en-001': {
    title: 'Update the app',
    message: 'This version of the app no longer works. Get the new one to use offers and services.',
    download: 'Get the new version',
    system:
      'This version of the app no longer works, and the new one needs a newer system. Please update your phone’s system. Your card will still work.',
  },
});

/** Stands in for the home screen as long as the installed version may not be used. */
export function ApplicationIsOutdated() {
  // The notice stands without it, and a tap asks again.
  const address = useData(GetApplicationURL, { isOptional: true });
  // Counts as updatable until the answer is in, so the button disappears only on a definite false.
  const isUpdatable = useData(canBeUpdated).value ?? true;
  // The state may come from an older version, which the shopper has replaced meanwhile.
  useEffect(() => background('compareVersions', compareVersions), []);
  // Runs on mounting and again when the signal changes, so it also leaves if the flag is false
  // from the start.
  useSignalEffect(() => {
    if (!Zivrana.ApplicationIsOutdated.value) background('let go', () => toSection(HomeSection.Home));
  });
  const DownloadNewVersionOnClick = async () => {
    // Asks again only when the first request has brought no address. The value is read anew below,
    // after the wait.
    if (!address.value) await address.tryAgain();
    return openExternal(address.value ?? '');
  };
  // The card's button stands outside the condition, so it stays even where no update is possible.
  return (
    <Layout_Zivrana name={t.title}>
      <BlankSlate
        icon="download"
        heading="h1"
        title={t.title}
        actions={
          <>
            {isUpdatable && (
              <button
                type="button"
                class="btn btn-primary"
                disabled={address.pending.value}
                onClick={DownloadNewVersionOnClick}
              >
                {t.download}
              </button>
            )}
            <CardWithoutConnection />
          </>
        }
      >
        <p>{isUpdatable ? t.message : t.system}</p>
      </BlankSlate>
    </Layout_Zivrana>
  );
}
