import { ZivranaStories } from '../../components/stories/ZivranaStories.tsx';
import { Language } from '../../model/configuration/Language.ts';
import type { StoryStructure } from '../../model/notifications/StoryStructure.ts';
import { isOnline } from '../../platform/network.ts';
import { signedInUser } from '../../runtime/calls/session.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { Zivrana } from '../../store/Zivrana.ts';
import { languageIsTold } from '../../sync/units/OfflineDataSync_ChangeLanguage.ts';
import { GetZuckStories } from './homeCalls.ts';
import { storyReports } from './storyReports.ts';

interface HomeStoriesProps {
  Type: string;
  IsJ4YResync: boolean;
}

/** The last answer, and whose it is. It stays while there is no connection, so that nothing on the page moves. */
let latest: { owner: string; stories: readonly StoryStructure[] } | undefined;

/** The stories of these days. Without an answer there are none, and the page does without. */
export function HomeStories({ Type, IsJ4YResync }: HomeStoriesProps) {
  const stories = useData(
    async () => {
      const owner = `${signedInUser.value} ${Zivrana.LanguageId.value}`;
      if (isOnline.value) {
        await languageIsTold();
        const { StoriesList } = await GetZuckStories({ Type, IsJ4YResync, IsStoriesSectionOpen: false });
        latest = { owner, stories: StoriesList };
      }
      return latest?.owner === owner ? latest.stories : undefined;
    },
    { isOptional: true },
  );
  if (!stories.value?.length)
    // Its room is kept while the answer is on its way, so that the offers below stay where they are.
    return stories.settled.value ? null : <div class="stories-awaited" />;
  return (
    <div class="stories-main-menu">
      <ZivranaStories
        OutputStoriesList={stories.value}
        LanguageName={Zivrana.LanguageId.value === Language.PL ? 'PL' : ''}
        {...storyReports}
      />
    </div>
  );
}
