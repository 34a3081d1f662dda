import { AddActivity } from '../../phoneData/activity/AddActivity.ts';

type Activity = Parameters<typeof AddActivity>[0];

/** Notes in the activity log what the shopper does with the code, but never its digits. */
export const logCodeStep = (
  activity: Pick<Activity, 'Type' | 'Message' | 'Data' | 'Action' | 'isLate'>,
  step = 3,
) =>
  AddActivity({
    Screen: 'Onboarding',
    Widget: 'Registration_VerifyCode',
    CurrentActivityStep: step,
    ...activity,
  });
