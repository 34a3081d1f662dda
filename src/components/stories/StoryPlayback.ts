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

class Playback {
  readonly #list: ReadonlySignal<Stories>;
  readonly #events: StoryEvents;
  /** The list whose seen stories have gone to its end. They go there when one of them has just been seen. */
  readonly #sorted = signal<Stories>();
  /** At which page each story was left. */
  readonly #reached = signal<Record<string, number>>({});
  /** As they stood when the player was opened: nothing changes places under the shopper's eyes. */
  readonly #playing = signal<Stories>([]);
  readonly #at = signal(0);

  constructor(OutputStoriesList: ReadonlySignal<Stories>, events: StoryEvents) {
    this.#list = OutputStoriesList;
    this.#events = events;
  }

  readonly strip = computed(() => {
    const stories = this.#list.value
      .filter(({ Items }) => Items.length)
      .map((story) => ({ story, isSeen: story.Seen || seenItems.value.includes(story.Id) }));
    const seenLast = () => stories.toSorted((one, other) => Number(one.isSeen) - Number(other.isSeen));
    return this.#sorted.value === this.#list.value ? seenLast() : stories;
  });

  /** The story on show between its neighbours, each with its page and its place; nothing while closed. */
  readonly faces = computed(() =>
    this.#playing.value
      .map((story, place) => ({ story, page: this.#pageOf(story), place }))
      .filter(({ place }) => Math.abs(place - this.#at.value) <= 1),
  );
  readonly at: ReadonlySignal<number> = this.#at;

  open(StoryId: string): void {
    this.#playing.value = this.strip.peek().map(({ story }) => story);
    const place = this.#playing.peek().findIndex(({ Id }) => Id === StoryId);
    this.#events.OnOpenEvent?.(StoryId, this.#playing.peek()[place]?.Name ?? '');
    this.#show(place);
  }

  close(): void {
    const StoryId = this.#playing.peek()[this.#at.peek()]?.Id;
    this.#playing.value = [];
    if (StoryId !== undefined) this.#events.OnCloseEvent?.(StoryId);
  }

  /** Goes to the next or the last page of the story, and beyond its ends to its neighbours. */
  go(by: 1 | -1): void {
    const story = this.#playing.peek()[this.#at.peek()];
    if (!story) return;
    const page = this.#pageOf(story) + by;
    const item = story.Items[page];
    if (item) {
      this.#reached.value = { ...this.#reached.peek(), [story.Id]: page };
      this.#events.OnNavigateItemEvent?.(story.Id, item.Id, story.Name, item.Link);
      return;
    }
    rememberSeen(story.Id);
    this.#sorted.value = this.#list.peek();
    this.turn(by);
  }

  /** Goes to the neighbour. After the last story the player closes. */
  turn(by: 1 | -1): void {
    const place = this.#at.peek() + by;
    if (place >= this.#playing.peek().length) this.close();
    else if (place >= 0) this.#show(place);
  }

  #pageOf({ Id, Items }: StoryStructure): number {
    // A newer list may have fewer pages.
    return Math.min(this.#reached.value[Id] ?? 0, Items.length - 1);
  }

  #show(place: number): void {
    this.#at.value = place;
    const story = this.#playing.peek()[place];
    if (story)
      this.#events.OnViewStoryEvent?.(story.Id, story.Name, story.Items[this.#pageOf(story)]?.Id ?? '');
  }
}

export type StoryPlaybackModel = Pick<Playback, 'strip' | 'faces' | 'at' | 'open' | 'close' | 'go' | 'turn'>;

/** Plays stories: which one is on show, at which of its pages, and in what order the others stand. */
export const StoryPlayback = createModel(
  (OutputStoriesList: ReadonlySignal<Stories>, events: StoryEvents): StoryPlaybackModel =>
    new Playback(OutputStoriesList, events),
);
