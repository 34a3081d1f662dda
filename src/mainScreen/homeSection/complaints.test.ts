import { expect, test } from 'vitest';
import { closeFeedback, feedbackMessage } from '../../runtime/work/feedback.ts';
import { complain, takeBackComplaint, takeBackEveryComplaint } from './complaints.ts';

const shown = () => feedbackMessage.value?.text ?? '';

test('an outage is told once, and again after a new try; what works again is not complained of', () => {
  complain('J4Y');
  complain('QORM');
  expect(shown()).toContain('dedykowanych ofert');
  closeFeedback();
  complain('J4Y');
  expect(shown()).toBe('');
  takeBackEveryComplaint();
  complain('J4Y');
  takeBackComplaint('QORM');
  expect(shown()).toContain('dedykowanych ofert');
  takeBackComplaint('J4Y');
  expect(shown()).toBe('');
  complain('QORM');
  expect(shown()).toContain('listy ofert');
});
