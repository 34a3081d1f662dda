import { useComputed, useSignalEffect } from '@preact/signals';
import { TryAgain } from '../../components/messages/TryAgain.tsx';
import { ZivranaStories } from '../../components/stories/ZivranaStories.tsx';
import { Language } from '../../model/configuration/Language.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { isOnline } from '../../platform/network.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { currentDay } from '../../runtime/values/clock.ts';
import { texts } from '../../runtime/values/texts.ts';
import { CommunicationException } from '../../runtime/work/exceptions.ts';
import { firstFetch } from '../../sync/firstFetch.ts';
import { tellLanguage } from '../../sync/tellLanguage.ts';
import { GetZuckStories } from './homeCalls.ts';
import { pulls } from './pullDown.ts';
import { storyReports } from './storyReports.ts';

const t = texts({
  'pl-PL': { failed: 'Nie udało się pobrać relacji.' },
  'en-001': { failed: 'The stories could not be loaded.' },
});

interface HomeStoriesProps {
  Type: string;
  IsJ4YResync: boolean;
}

/** The stories of these days. */
export function HomeStories({ Type, IsJ4YResync }: HomeStoriesProps) {
  const answer = useData(
    async () => {
      // Read so that a new language asks again: the back end answers in the one that it was last told.
      Zivrana.LanguageId.value;
      // Others come every few days, and phones keep an app open for weeks.
      currentDay.value;
      pulls.value;
      if (!isOnline.value) throw new CommunicationException('no connection');
      await tellLanguage();
      return (await GetZuckStories({ Type, IsJ4YResync, IsStoriesSectionOpen: false })).StoriesList;
    },
    { isOptional: true, keep: 'stories' },
  );
  // Every call fails without a session, and on a new phone without a connection. Once the others work, the stories are
  // asked for again.
  const isCutOff = useComputed(
    () => Zivrana.ForceRelogin.value || firstFetch('SyncValidityCustomSettings') === 'missing',
  );
  useSignalEffect(() => {
    if (!isCutOff.value && answer.failed.peek()) answer.refresh();
  });
  const stories = answer.value;
  if (!stories?.length)
    // Room is kept until there is an answer, so that the offers below do not move. If everything is missing, the offers
    // already say so, or the request for a new sign-in.
    return stories || isCutOff.value ? null : (
      <div class="stories-awaited">
        {answer.settled.value && <TryAgain again={answer.tryAgain}>{t.failed}</TryAgain>}
      </div>
    );
  return (
    <div class="stories-main-menu">
      <ZivranaStories
        OutputStoriesList={stories}
        LanguageName={Zivrana.LanguageId.value === Language.PL ? 'PL' : ''}
        {...storyReports}
      />
    </div>
  );
}
