/** The kinds of customer events. The back end's event store knows them by these texts. */
export const CustomerEventsType = {
  userclicked: 'userclicked',
  view: 'view',
  errorScreen: 'errorScreen',
  inAppNotificationRead: 'inAppNotificationRead',
  offerChecked: 'offerChecked',
} as const;
export type CustomerEventsType = (typeof CustomerEventsType)[keyof typeof CustomerEventsType];
