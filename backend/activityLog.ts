import { SaveActivityCustomerLogs } from '../src/phoneData/activity/ActivitiFlushData.ts';
import type { CustomerActivityLogRec } from '../src/phoneData/activity/LocalCustomerActivity.ts';
import { answer } from './answer.ts';
import { remembered } from './remembered.ts';

const entriesKept = 1000;

/** The activity logs of failed sign-ins, for finding out what went wrong. */
export const activityLog = remembered<CustomerActivityLogRec[]>('activityLog', () => []);

answer(SaveActivityCustomerLogs, ({ CustomerActivityLogs }) => {
  activityLog.value = [...activityLog.value, ...CustomerActivityLogs].slice(-entriesKept);
  return { IsSuccess: true };
});
