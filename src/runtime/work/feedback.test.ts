import { expect, test } from 'vitest';
import { startErrand } from '../taps/errand.ts';
import { holdDisplay } from '../taps/whereabouts.ts';
import { closeFeedback, feedbackMessage, showFeedback } from './feedback.ts';

const shown = () => feedbackMessage.value?.text;

test('messages come one after another, and what nobody has asked for never over the card at the till', () => {
  showFeedback('new offers');
  showFeedback('a new leaflet');
  expect(shown()).toBe('new offers');
  const release = holdDisplay();
  expect(shown()).toBeUndefined();
  startErrand(() => showFeedback('no connection'));
  expect(shown()).toBe('no connection');
  closeFeedback();
  release();
  expect(shown()).toBe('new offers');
  closeFeedback();
  expect(shown()).toBe('a new leaflet');
});
