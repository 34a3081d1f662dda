/*
 * Gives short names to three kinds of report. Menu clicks and page views go to analytics alone,
 * while a tap becomes a customer event without an analytics event.
 */
import { CustomerEventsType } from '../../model/events/CustomerEventsType.ts';
import { AddAnalyticsLog } from './AddAnalyticsLog.ts';
import type { AnalyticsEvents } from './AnalyticsEvents.ts';
import { SaveEvent } from './SaveEvent.ts';

/**
 * Taken from the event table, so a new menu item is added there.
 */
type MenuItem = AnalyticsEvents['menu_click']['menu_item'];

export const logMenuClick = (menu_item: MenuItem) => AddAnalyticsLog('menu_click', { menu_item });

export const logPageView = (page_title: string) => AddAnalyticsLog('virtual_pageview', { page_title });

/** Enters a tap in the customer's history. */
export const logTap = (Message: string) =>
  SaveEvent({ CustomerEventTypeId: CustomerEventsType.userclicked, Message });
