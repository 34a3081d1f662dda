import { expect, test } from 'vitest';
import { closeFeedback, feedbackMessage, showFeedback, showNews, takeBackNews } from './feedback.ts';
import { holdDisplay } from './whereabouts.ts';

const shown = () => feedbackMessage.value?.text;

test('news wait for each other, for an answer to the shopper, and for the card at the till', () => {
  showNews('new offers');
  showNews('the offers are late');
  showNews('a new leaflet');
  expect(shown()).toBe('new offers');
  showFeedback('saved');
  expect(shown()).toBe('saved');
  const release = holdDisplay();
  expect(shown()).toBeUndefined();
  showFeedback('no connection', undefined, true);
  expect(shown()).toBe('no connection');
  closeFeedback();
  release();
  takeBackNews('the offers are late');
  expect(shown()).toBe('new offers');
  closeFeedback();
  expect(shown()).toBe('a new leaflet');
  closeFeedback();
});

test('the same failure is told once, but each push message shows, also under the same title', () => {
  const [first, second] = [() => undefined, () => undefined];
  showNews('the offers are late');
  showNews('the offers are late');
  showNews('new offers', undefined, first);
  showNews('new offers', undefined, second);
  closeFeedback();
  expect(feedbackMessage.value?.open).toBe(first);
  closeFeedback();
  expect(feedbackMessage.value?.open).toBe(second);
  closeFeedback();
  expect(shown()).toBeUndefined();
});
