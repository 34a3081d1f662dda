import { useComputed, useSignalEffect } from '@preact/signals';
import { TryAgain } from '../../components/messages/TryAgain.tsx';
import { ZivranaStories } from '../../components/stories/ZivranaStories.tsx';
import { Language } from '../../model/configuration/Language.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { isOnline } from '../../platform/network.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { texts } from '../../runtime/values/texts.ts';
import { CommunicationException } from '../../runtime/work/exceptions.ts';
import { isLanguageUntold } from '../../sync/choices.ts';
import { firstFetch } from '../../sync/firstFetch.ts';
import { tellLanguage } from '../../sync/units/OfflineDataSync_ChangeLanguage.ts';
import { GetZuckStories } from './homeCalls.ts';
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
  const isLanguageTold = useComputed(() => !isLanguageUntold());
  const answer = useData(
    async () => {
      // They come in the language that the back end knows: asked for again whenever it has heard of another one.
      isLanguageTold.value;
      Zivrana.LanguageId.value;
      if (!isOnline.value) throw new CommunicationException('no connection');
      await tellLanguage();
      return (await GetZuckStories({ Type, IsJ4YResync, IsStoriesSectionOpen: false })).StoriesList;
    },
    { isOptional: true, keep: 'stories' },
  );
  // A newcomer's first calls fail together, and are made up for together.
  const isCutOff = useComputed(() => firstFetch('SyncValidityCustomSettings') === 'missing');
  useSignalEffect(() => {
    if (!isCutOff.value && answer.failed.peek()) answer.refresh();
  });
  const stories = answer.value;
  if (!stories?.length)
    // Their room is kept until there is an answer, so that the offers below stay where they are. Whoever lacks everything
    // reads that only once.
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
