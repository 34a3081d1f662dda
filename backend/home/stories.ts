/*
 * Builds the stories of the home screen from a fixed list, in the language asked for. storiesIn
 * numbers the stories, and pagesOf uses that number for the ids of their pages. Nothing is stored,
 * so being seen is a fixed trait of a story here.
 */
import type { Language } from '../../src/model/configuration/Language.ts';
import { StoryItemStructue, StoryStructure } from '../../src/model/notifications/StoryStructure.ts';
import { type Both, inLanguage } from '../inLanguage.ts';
import { pictureOf } from '../pictures/pictureOf.ts';

interface Story {
  name: Both;
  /** The pictures of its pages; what the first one shows stands for the story too. */
  pages: readonly string[];
  /** Where its last page leads. */
  link?: string;
  isSeen?: boolean;
  /** For how many seconds each page stays. */
  length?: number;
  /**
   * Adds one page in front of the pictures.
   */
  hasFilm?: boolean;
}

const stories: readonly Story[] = [
  { name: ['Nowy tydzień', 'A new week'], pages: ['vegetables', 'fish', 'bread'], link: 'gazetka' },
  { name: ['Na grill', 'Barbecue'], pages: ['grill', 'barbecue'], link: 'przepisy/grill', hasFilm: true },
  { name: ['Przepis', 'Recipe'], pages: ['recipe', 'market'], link: 'przepisy/tydzien', length: 7 },
  { name: ['Śniadanie', 'Breakfast'], pages: ['breakfast', 'coffeeBreak', 'yoghurts'] },
  { name: ['Mniej plastiku', 'Less plastic'], pages: ['planet'], link: 'planeta', isSeen: true },
  { name: ['Blisko Ciebie', 'Near you'], pages: ['newStore'] },
];

/**
 * The same for each page of each story.
 */
const published = '1767949200';

const read: Both = ['Czytaj więcej', 'Read more'];

function pagesOf(story: Story, Id: string, language: Language): StoryItemStructue[] {
  const film = story.hasFilm ? [StoryItemStructue({ Type: 'video', Src: pictureOf.film('grill') })] : [];
  const pictures = story.pages.map((name) =>
    StoryItemStructue({ Type: 'photo', Src: pictureOf.tallBanner(name, language) }),
  );
  const pages = [...film, ...pictures];
  // The second story has a film and two pictures, so its pages get the ids 21, 22 and 23. Only the
  // last page gets a link, and only if the story has one; on the others both link fields keep the
  // record's defaults.
  return pages.map((page, at) => ({
    ...page,
    Id: `${Id}${at + 1}`,
    Length: story.length ?? 0,
    Time: published,
    ...(story.link && at === pages.length - 1
      ? { Link: `https://zivmora.example/${story.link}`, LinkText: inLanguage(language, read) }
      : {}),
  }));
}

export const storiesIn = (language: Language): StoryStructure[] =>
  stories.map((story, at) => {
    // The id is the place in the list, starting at 1, so moving a story changes its id and those
    // of its pages.
    const Id = String(at + 1);
    return StoryStructure({
      Id,
      Name: inLanguage(language, story.name),
      Photo: pictureOf.roundBanner(story.pages[0] ?? ''),
      Seen: story.isSeen ?? false,
      Items: pagesOf(story, Id, language),
    });
  });
