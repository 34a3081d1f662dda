import { signal } from '@preact/signals-core';
import { beforeEach, expect, test } from 'vitest';
import { StoryItemStructue, StoryStructure } from '../../model/notifications/StoryStructure.ts';
import { forgetAllVariables } from '../../runtime/values/clientVariables.ts';
import { type StoryEvents, StoryPlayback } from './StoryPlayback.ts';

const story = (Id: string, pages: number, Seen = false) =>
  StoryStructure({
    Id,
    Name: `story ${Id}`,
    Seen,
    Items: Array.from({ length: pages }, (_, at) =>
      StoryItemStructue({ Id: `${Id}${at + 1}`, Link: `https://shop.example/${Id}${at + 1}` }),
    ),
  });

function openStrip(...stories: StoryStructure[]) {
  const list = signal<readonly StoryStructure[]>(stories);
  const heard: unknown[][] = [];
  const hear =
    (event: string) =>
    (...details: unknown[]) =>
      heard.push([event, ...details]);
  const events: Required<StoryEvents> = {
    OnOpenEvent: hear('open'),
    OnViewStoryEvent: hear('view'),
    OnNavigateItemEvent: hear('navigate'),
    OnCloseEvent: hear('close'),
  };
  const playback = new StoryPlayback(list, events);
  const strip = () =>
    playback.strip.value.map(({ story: { Id }, isSeen }) => (isSeen ? `(${Id})` : Id)).join(' ');
  return { list, playback, heard, strip };
}

beforeEach(() => forgetAllVariables());

test('tells what is on show, from the first page to the end of the last story', () => {
  const { playback, heard } = openStrip(story('1', 2), story('2', 1));
  playback.open('1');
  playback.go(1);
  playback.go(1);
  playback.go(1);
  expect(heard).toEqual([
    ['open', '1', 'story 1'],
    ['view', '1', 'story 1', '11'],
    ['navigate', '1', '12', 'story 1', 'https://shop.example/12'],
    ['view', '2', 'story 2', '21'],
    ['close', '2'],
  ]);
  expect(playback.faces.value).toEqual([]);
});

test('opens a story again at the page where it was left', () => {
  const { playback, heard } = openStrip(story('1', 3));
  playback.open('1');
  playback.go(1);
  playback.close();
  playback.open('1');
  expect(heard.at(-1)).toEqual(['view', '1', 'story 1', '12']);
});

test('a story that was watched to its end starts over, and nothing comes before the first page of the first story', () => {
  const { playback, heard, strip } = openStrip(story('1', 2));
  playback.open('1');
  playback.go(-1);
  expect(strip()).toBe('1');
  playback.go(1);
  playback.go(1);
  playback.open('1');
  expect(heard.at(-1)).toEqual(['view', '1', 'story 1', '11']);
});

test('a seen story goes to the end, and is still seen after a restart; one that did not come stays new', () => {
  const { playback, list, strip } = openStrip(story('1', 1), story('2', 1, true), story('3', 1));
  expect(strip()).toBe('1 (2) 3');
  playback.noteLoad('1', false);
  playback.open('1');
  playback.go(1);
  expect(strip()).toBe('1 3 (2)');
  playback.noteLoad('1', true);
  playback.open('1');
  playback.go(1);
  expect(strip()).toBe('3 (1) (2)');
  list.value = [story('1', 1), story('4', 1)];
  expect(strip()).toBe('(1) 4');
});

test('a refreshed list shows exactly what it holds, also when a story has lost pages', () => {
  const { playback, list, heard, strip } = openStrip(story('1', 3), story('2', 1));
  playback.open('1');
  playback.go(1);
  playback.go(1);
  playback.close();
  list.value = [story('1', 2), story('5', 0)];
  expect(strip()).toBe('1');
  playback.open('1');
  expect(heard.at(-1)).toEqual(['view', '1', 'story 1', '12']);
});
