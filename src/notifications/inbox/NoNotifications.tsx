/*
 * Fills the inbox when it has no rows, according to the state of the first fetch. The fetch prop
 * was read together with the rows and decides what is drawn, whereas notificationsFetch reads the
 * state anew for useWaiting and for isMissing. A falsy state means that there is nothing to wait
 * for, so the inbox is really empty.
 */
import { useContext } from 'preact/hooks';
import { AgainButton } from '../../components/messages/AgainButton.tsx';
import { BlankSlate } from '../../components/messages/BlankSlate.tsx';
import { useWaiting } from '../../runtime/calls/waiting.ts';
import { OwnPlace } from '../../runtime/navigation/OwnPlace.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Fetching, fetchOnDemand } from '../../sync/Fetching.tsx';
import { type Fetch, firstFetch } from '../../sync/firstFetch.ts';

const t = texts({
  'pl-PL': {
    none: 'Nie masz powiadomień',
    soon: 'Tu znajdziesz wiadomości o okazjach, przepisach i swoich sklepach.',
    missing: 'Nie udało się pobrać powiadomień',
  },
  'en-001': {
    none: 'You have no notifications',
    soon: 'You’ll find news about offers, recipes and your stores here.',
    missing: 'Your notifications could not be loaded',
  },
});

/** The state of the first notifications: they come with the settings. */
export const notificationsFetch = () => firstFetch('SyncValidityCustomSettings');

/**
 * Passed on as a function, so that Fetching and fetchOnDemand can ask for the present state
 * instead of the one at rendering.
 */
const isMissing = () => Boolean(notificationsFetch());

/** Stands in an empty inbox: the notifications are on their way, or did not come, or there are none. */
export function NoNotifications({ fetch }: { fetch: Fetch }) {
  useWaiting(useContext(OwnPlace), notificationsFetch);
  if (!fetch)
    return (
      <BlankSlate icon="bell" title={t.none}>
        <p>{t.soon}</p>
      </BlankSlate>
    );
  // Fetching stands here both while the rows are awaited and after they failed to come. The
  // message and its retry button appear just in the second case.
  return (
    <>
      <Fetching isMissing={isMissing} />
      {fetch === 'missing' && (
        <BlankSlate
          icon="bell"
          title={t.missing}
          isFailure
          actions={<AgainButton again={() => fetchOnDemand(isMissing)} />}
        />
      )}
    </>
  );
}
