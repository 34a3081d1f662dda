/*
 * Turns what happens in the stories into customer events and analytics logs. Opening and tapping
 * go through logTap, while views of a story or page are saved as view events beside a
 * stories_details log. The handlers share the link of the page last moved to, so
 * OnNavigateItemEvent has to run before OnButtonClick for a tap to carry the right page.
 */
import { AddAnalyticsLog } from '../../common/analytics/AddAnalyticsLog.ts';
import { logTap } from '../../common/analytics/logTap.ts';
import { SaveEvent } from '../../common/analytics/SaveEvent.ts';
import { CustomerEventsType } from '../../model/events/CustomerEventsType.ts';
import type { StoryStructure } from '../../model/notifications/StoryStructure.ts';

// The evaluation splits these texts again, so every blank counts.
const message = (...parts: string[]) => `Story ${parts.join('   ')}`;

const logView = (Message: string) => SaveEvent({ CustomerEventTypeId: CustomerEventsType.view, Message });

/** The address that the page on show links to. */
let currentLink = '';

/** What is reported about the stories. */
export const storyReports = {
  OnOpenEvent: (StoryId: string, StoryName: string) => logTap(message(StoryId, StoryName)),

  OnViewStoryEvent: (StoryId: string, StoryName: string) => {
    AddAnalyticsLog('stories_details', { stories_id: StoryId, stories_section: StoryName });
    logView(message(StoryId, StoryName, '1'));
  },

  OnNavigateItemEvent: (StoryId: string, ItemId: string, StoryName: string, StorySlide: string) => {
    currentLink = StorySlide;
    AddAnalyticsLog('stories_details', {
      stories_id: StoryId,
      stories_name: `${StorySlide}_${ItemId}`,
      stories_section: StoryName,
    });
    logView(message(StoryId, StoryName, ItemId));
  },

  OnButtonClick: (Log: string, { Id, Name }: StoryStructure, Link: string) => {
    // Other links, such as tel:123, are reported by the tap below alone.
    if (Link.startsWith('https://'))
      AddAnalyticsLog('stories_selected', {
        url: Link.replace('https://', ''),
        stories_id: `Story${Id}`,
        stories_name: currentLink,
        stories_section: `Story ${Id} ${Name} `,
      });
    logTap(Log);
  },
};
