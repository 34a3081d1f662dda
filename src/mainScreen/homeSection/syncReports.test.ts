/*
 * Checks the queue of failure reports against a slow back end and a failing one. Only Date is
 * faked, so the test itself decides when the pause after a failure is over.
 */
import { expect, test, vi } from 'vitest';
import { journal } from '../../../backend/journal.ts';
import { holdCall, switchCall } from '../../../backend/switches.ts';
import { signIn } from '../../../test/signIn.ts';
import { startPhone } from '../../../test/startPhone.ts';
import { VQM_Error } from './homeCalls.ts';
import { reportSyncError, sendReports } from './syncReports.ts';

test('every failure is reported once, also while a report is on its way or the back end is down', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  await startPhone();
  await signIn();
  const heard = () =>
    journal(VQM_Error)
      .filter(({ status }) => status === 200)
      .map(({ request }) => (request as { inputs: { Message: string } }).inputs.Message.split(': ')[1]);

  // The first report is held on its way while the next two join the queue. The running loop picks
  // them up.
  const answer = holdCall(VQM_Error);
  for (const unit of ['J4Y', 'QORM', 'Carousel']) reportSyncError(unit, 'no room');
  answer();
  await vi.waitFor(() => expect(heard()).toEqual(['J4Y', 'QORM', 'Carousel']));

  switchCall(VQM_Error, { status: 500 });
  // Four failures make two entries, as unit and reason repeat. The first attempt fails and ends
  // the loop, so the journal grows from three calls to four.
  for (const unit of ['J4Y', 'QORM', 'J4Y', 'QORM']) reportSyncError(unit, 'status 500');
  await vi.waitFor(() => expect(journal(VQM_Error)).toHaveLength(4));
  switchCall(VQM_Error);
  await sendReports();
  expect(journal(VQM_Error), 'it is spared for a while').toHaveLength(4);
  vi.setSystemTime(Date.now() + 10_000);
  await sendReports();
  // The first three were heard before the failure; the two kept ones follow in their old order.
  expect(heard().slice(3)).toEqual(['J4Y', 'QORM']);
  vi.useRealTimers();
});
