import { signal, useComputed, useSignalEffect } from '@preact/signals';
import { ZivranaStories } from '../../components/stories/ZivranaStories.tsx';
import { Language } from '../../model/configuration/Language.ts';
import type { StoryStructure } from '../../model/notifications/StoryStructure.ts';
import { isOnline } from '../../platform/network.ts';
import { signedInUser } from '../../runtime/calls/session.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Zivrana } from '../../store/Zivrana.ts';
import { firstFetch } from '../../sync/firstFetch.ts';
import { tellLanguage } from '../../sync/units/OfflineDataSync_ChangeLanguage.ts';
import { TryAgain } from '../../theme/messages/TryAgain.tsx';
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

/** The last answer, and whose it is. It stays until there is another one, so that nothing on the page moves. */
const latest = signal<{ user: number; stories: readonly StoryStructure[] }>();

/** The stories of these days. */
export function HomeStories({ Type, IsJ4YResync }: HomeStoriesProps) {
  const answer = useData(
    async () => {
      const user = signedInUser.value;
      // They are asked for again in another language.
      Zivrana.LanguageId.value;
      if (!isOnline.value) return;
      await tellLanguage();
      const { StoriesList } = await GetZuckStories({ Type, IsJ4YResync, IsStoriesSectionOpen: false });
      latest.value = { user, stories: StoriesList };
    },
    { isOptional: true },
  );
  // A newcomer's first calls fail together, and are made up for together.
  const isCutOff = useComputed(() => firstFetch('SyncValidityCustomSettings') === 'missing');
  useSignalEffect(() => {
    if (!isCutOff.value && answer.failed.peek()) answer.refresh();
  });
  const stories = latest.value?.user === signedInUser.value ? latest.value.stories : undefined;
  if (!stories?.length)
    // Their room is kept until there is an answer, so that the offers below stay where they are. Whoever lacks everything
    // reads that only once.
    return stories || isCutOff.value ? null : (
      <div class="stories-awaited">
        {answer.settled.value && <TryAgain again={answer.refresh}>{t.failed}</TryAgain>}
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
