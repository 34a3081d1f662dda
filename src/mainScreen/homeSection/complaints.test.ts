/*
 * Checks that one message stands for a run of failures, and which calls make room for the next.
 */
import { expect, test } from 'vitest';
import { closeFeedback, feedbackMessage } from '../../runtime/work/feedback.ts';
import { complain, takeBackComplaint, takeBackEveryComplaint } from './complaints.ts';

const shown = () => feedbackMessage.value?.text ?? '';

test('one failure speaks for all until the next try, and its message goes when the unit works again', () => {
  complain('J4Y');
  complain('QORM');
  expect(shown()).toContain('dedykowanych ofert');
  closeFeedback();
  // J4Y is still remembered as told after the shopper closed the message, so this failure stays
  // silent.
  complain('J4Y');
  expect(shown()).toBe('');
  takeBackEveryComplaint();
  complain('J4Y');
  // Another unit's recovery leaves the message alone.
  takeBackComplaint('QORM');
  expect(shown()).toContain('dedykowanych ofert');
  takeBackComplaint('J4Y');
  expect(shown()).toBe('');
  complain('QORM');
  expect(shown()).toContain('listy ofert');
});
