/*
 * Checks the texts that storyReports leaves in the customer events and the fields it hands to the
 * phone's analytics collector. The reports are written in the background of the calls, so the
 * tests wait until the rows turn up in LocalCustomerEvent.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { startPhone } from '../../../test/startPhone.ts';
import { storyLog } from '../../components/stories/storyLog.ts';
import { StoryStructure } from '../../model/notifications/StoryStructure.ts';
import { LocalCustomerEvent } from '../../phoneData/events/LocalCustomerEvent.ts';
import { storyReports } from './storyReports.ts';

const reported = vi.fn();
globalThis.simulatedPhone = { facilities: { AnalyticsCollector: { logEvent: reported } } };

const messages = async () => (await LocalCustomerEvent.rows()).map(({ Message }) => Message);

beforeEach(() => startPhone());
afterEach(() => vi.unstubAllGlobals());

// The parts are joined by three blanks. Opening a story gives two parts, viewing it adds a fixed
// 1, and moving to a page adds that page's id, here 122.
test('stories are reported in the exact words that the evaluation splits', async () => {
  storyReports.OnOpenEvent('12', 'Nowy tydzień');
  storyReports.OnViewStoryEvent('12', 'Nowy tydzień');
  storyReports.OnNavigateItemEvent('12', '122', 'Nowy tydzień', 'https://shop.example/a');
  await vi.waitFor(async () =>
    expect(await messages()).toEqual([
      'Story 12   Nowy tydzień',
      'Story 12   Nowy tydzień   1',
      'Story 12   Nowy tydzień   122',
    ]),
  );
});

// Both links are logged as taps, but the one with tel: must not become a stories_selected event.
test('a tapped link is reported with its address if that is a web page', async () => {
  // Sets the link that later appears as stories_name, because OnButtonClick takes it from the last
  // page moved to.
  storyReports.OnNavigateItemEvent('12', '122', 'Nowy tydzień', 'https://shop.example/a');
  vi.stubGlobal('navigator', { userAgent: 'Android' });
  const story = StoryStructure({ Id: '12', Name: 'Nowy tydzień' });
  for (const link of ['https://shop.example/a?b=1', 'tel:123'])
    storyReports.OnButtonClick(storyLog(story, link), story, link);
  await vi.waitFor(async () => expect(await messages()).toContain('Story 12 Nowy tydzień external:tel:123'));
  // Moving to a page is reported as stories_details, so the other names are filtered out before
  // comparing.
  expect(reported.mock.calls.filter(([name]) => name === 'stories_selected')).toEqual([
    [
      'stories_selected',
      {
        url: 'shop.example/a?b=1',
        stories_id: 'Story12',
        stories_name: 'https://shop.example/a',
        stories_section: 'Story 12 Nowy tydzień ',
      },
    ],
  ]);
});
