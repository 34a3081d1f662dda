/*
 * Checks, by the text on show after each step, when a failure is announced and when its words are
 * taken back. Both tests share one set of announced units, so each ends with it empty.
 */
import { expect, test } from 'vitest';
import { closeFeedback, feedbackMessage } from '../../runtime/work/feedback.ts';
import { complain, takeBackComplaint, takeBackEveryComplaint } from './complaints.ts';

const shown = () => feedbackMessage.value?.text ?? '';

test('a failure is told once, and again after a new try; what works again is not complained of', () => {
  complain('J4Y');
  expect(shown()).toContain('dedykowanych ofert');
  closeFeedback();
  complain('J4Y');
  expect(shown()).toBe('');
  takeBackEveryComplaint();
  complain('J4Y');
  complain('QORM');
  takeBackComplaint('J4Y');
  expect(shown()).toContain('listy ofert');
  takeBackComplaint('QORM');
  expect(shown()).toBe('');
});

test('words that two units share stay until both work again', () => {
  complain('Carousel');
  complain('Loyality');
  takeBackComplaint('Carousel');
  // The comma tells the general text from the one about user data.
  expect(shown()).toContain('zaktualizować danych,');
  takeBackComplaint('Loyality');
  expect(shown()).toBe('');
});
