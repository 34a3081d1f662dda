import { computed, createModel, type ReadonlySignal, signal } from '@preact/signals-core';
import type { StoryStructure } from '../../model/notifications/StoryStructure.ts';
import { rememberSeen, seenItems } from './seenStories.ts';

export interface StoryEvents {
  OnOpenEvent?(StoryId: string, Name: string): unknown;
  /** A story has come on show; `ItemId` is the page at which it begins. */
  OnViewStoryEvent?(StoryId: string, StoryName: string, ItemId: string): unknown;
  /** Another page of the same story; `StorySlide` is where its link leads. */
  OnNavigateItemEvent?(StoryId: string, ItemId: string, StoryName: string, StorySlide: string): unknown;
  OnCloseEvent?(StoryId: string): unknown;
}

type Stories = readonly StoryStructure[];

/** Plays stories: knows which one is on show, at which of its pages, and the order of all of them. */
export const StoryPlayback = createModel(
  (OutputStoriesList: ReadonlySignal<Stories>, events: StoryEvents) => {
    /** The list whose seen stories stand at its end. They move there once a story of it has been seen. */
    const sorted = signal<Stories>();
    /** The page at which each story was left. */
    const reached = signal<Record<string, number>>({});
    /** The stories that were watched to their end. They start over when the player opens again. */
    const ended = new Set<string>();
    /** The stories whose last picture or film did not come. Nobody has seen them. */
    const lost = new Set<string>();
    /** The stories in the order in which they stood when the player was opened, so that none moves while it is open. */
    const playing = signal<Stories>([]);
    const at = signal(0);

    // In a newer list, the story may have fewer pages.
    const pageOf = ({ Id, Items }: StoryStructure) => Math.min(reached.value[Id] ?? 0, Items.length - 1);

    const strip = computed(() => {
      const stories = OutputStoriesList.value
        .filter(({ Items }) => Items.length)
        .map((story) => ({ story, isSeen: story.Seen || seenItems.value.includes(story.Id) }));
      const seenLast = () => stories.toSorted((one, other) => Number(one.isSeen) - Number(other.isSeen));
      return sorted.value === OutputStoriesList.value ? seenLast() : stories;
    });

    /** The story on show between its neighbours, each with its page and its place; nothing while closed. */
    const faces = computed(() =>
      playing.value
        .map((story, place) => ({ story, page: pageOf(story), place }))
        .filter(({ place }) => Math.abs(place - at.value) <= 1),
    );

    const show = (place: number) => {
      at.value = place;
      const story = playing.peek()[place];
      if (story) events.OnViewStoryEvent?.(story.Id, story.Name, story.Items[pageOf(story)]?.Id ?? '');
    };

    const open = (StoryId: string) => {
      reached.value = Object.fromEntries(Object.entries(reached.peek()).filter(([Id]) => !ended.has(Id)));
      ended.clear();
      playing.value = strip.peek().map(({ story }) => story);
      const place = playing.peek().findIndex(({ Id }) => Id === StoryId);
      events.OnOpenEvent?.(StoryId, playing.peek()[place]?.Name ?? '');
      show(place);
    };

    const close = () => {
      const StoryId = playing.peek()[at.peek()]?.Id;
      playing.value = [];
      if (StoryId !== undefined) events.OnCloseEvent?.(StoryId);
    };

    /** Goes to the neighbour. After the last story the player closes. */
    const turn = (by: 1 | -1) => {
      const place = at.peek() + by;
      if (place >= playing.peek().length) close();
      else if (place >= 0) show(place);
    };

    /** Goes to the next page of the story or the one before, and from its first and last page to its neighbours. */
    const go = (by: 1 | -1) => {
      const story = playing.peek()[at.peek()];
      if (!story) return;
      const page = pageOf(story) + by;
      const item = story.Items[page];
      if (item) {
        reached.value = { ...reached.peek(), [story.Id]: page };
        events.OnNavigateItemEvent?.(story.Id, item.Id, story.Name, item.Link);
        return;
      }
      // Before the very first page there is nothing.
      if (by < 0 && at.peek() === 0) return;
      if (by > 0) ended.add(story.Id);
      if (!lost.has(story.Id)) rememberSeen(story.Id);
      sorted.value = OutputStoriesList.peek();
      turn(by);
    };

    const noteLoad = (StoryId: string, hasCome: boolean) =>
      void (hasCome ? lost.delete(StoryId) : lost.add(StoryId));

    return { strip, faces, at, open, close, go, turn, noteLoad };
  },
);
export type StoryPlaybackModel = InstanceType<typeof StoryPlayback>;
