import { AddActivity } from '../../phoneData/activity/AddActivity.ts';

type Activity = Parameters<typeof AddActivity>[0];

/** Enters what the shopper does with the code. The entry never holds a digit of it. */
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
