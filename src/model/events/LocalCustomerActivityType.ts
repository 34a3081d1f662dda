/** The kinds of entries in the activity log. */
export const LocalCustomerActivityType = {
  action: 'action',
  contentUpdating: 'contentUpdating',
  contentUpdated: 'contentUpdated',
  offlineSynchronization: 'offlineSynchronization',
  goTo: 'goTo',
  customerData: 'customerData',
  sendSMS: 'sendSMS',
  receivedSMS: 'receivedSMS',
  typeSMSCode: 'typeSMSCode',
} as const;
export type LocalCustomerActivityType =
  (typeof LocalCustomerActivityType)[keyof typeof LocalCustomerActivityType];
