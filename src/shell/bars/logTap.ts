/*
 * Sends the bars' reports: menu clicks and page views through AddAnalyticsLog, taps through
 * SaveEvent.
 */
import { AddAnalyticsLog } from '../../common/analytics/AddAnalyticsLog.ts';
import type { AnalyticsEvents } from '../../common/analytics/AnalyticsEvents.ts';
import { SaveEvent } from '../../common/analytics/SaveEvent.ts';
import { CustomerEventsType } from '../../model/CustomerEventsType.ts';

/**
 * Taken from the event's own type, so a menu item that the event does not know fails to compile.
 */
type MenuItem = AnalyticsEvents['menu_click']['menu_item'];

export const logMenuClick = (menu_item: MenuItem) => AddAnalyticsLog('menu_click', { menu_item });

export const logPageView = (page_title: string) => AddAnalyticsLog('virtual_pageview', { page_title });

/** For the customer's own history. */
export const logTap = (Message: string) =>
  SaveEvent({ CustomerEventTypeId: CustomerEventsType.userclicked, Message });
