import { SaveActivityCustomerLogs } from '../src/phoneData/activity/ActivitiFlushData.ts';
import type { CustomerActivityLogRec } from '../src/phoneData/activity/LocalCustomerActivity.ts';
import { answer } from './answer.ts';
import { remembered } from './remembered.ts';

const entriesKept = 1000;

/** The trails of failed sign-ins, for whoever looks into them. */
export const activityLog = remembered<CustomerActivityLogRec[]>('activityLog', () => []);

answer(SaveActivityCustomerLogs, ({ CustomerActivityLogs }) => {
  activityLog.value = [...activityLog.value, ...CustomerActivityLogs].slice(-entriesKept);
  return { IsSuccess: true };
});
