import { LocalCustomerActivityType } from '../../model/events/LocalCustomerActivityType.ts';
import { deviceFacts } from '../../platform/device.ts';
import { connectionType } from '../../platform/network.ts';
import { now } from '../../runtime/values/dateTime.ts';
import { later } from '../../runtime/work/run.ts';
import { activityVariables } from './activityVariables.ts';
import { LocalCustomerActivity, type LocalCustomerActivityRec } from './LocalCustomerActivity.ts';
import { sendLog, ValidateActivityStep } from './ValidateActivityStep.ts';

interface Activity
  extends Partial<Pick<LocalCustomerActivityRec, 'Data' | 'IsError' | 'Screen' | 'Widget' | 'Action'>> {
  Type: LocalCustomerActivityType;
  Message: string;
  CurrentActivityStep?: number;
  /** It tells of a step that may be over by now, and does not count as going back. */
  isLate?: boolean;
}

/** How many entries are kept. A log of years would not get through a slow connection. */
const mostEntries = 300;

/** Adds an entry to the activity log. It returns at once, and a failure is only reported. */
export function AddActivity(activity: Activity): void {
  const isInOrder = isStepInOrder(activity);
  later('AddActivity', () => store(activity, isInOrder));
}

/** Adds an entry, and ends when it is stored. */
export const SaveActivity = (activity: Activity) => store(activity, isStepInOrder(activity));

/** Whether the entry is no sign of a sign-in that went backwards. */
const isStepInOrder = ({ isLate = false, CurrentActivityStep = 0 }: Activity) =>
  isLate || ValidateActivityStep(CurrentActivityStep);

/** The entry is stored before the log is sent, so that it goes along. */
async function store(activity: Activity, isInOrder: boolean): Promise<boolean> {
  const { CurrentActivityStep = 0, isLate: _, ...entry } = activity;
  const { CollectActivity, SourceCodeVersion, ActivityOnBoradingGuid } = activityVariables;
  if (CollectActivity.value) {
    const clocks = {
      EventDateTime: now(),
      Timestamp: Date.now(),
      TimeFromStart: performance.now(),
      ConnectionType: connectionType(),
    };
    const device = await deviceFacts();
    const Id = await LocalCustomerActivity.create({
      ...entry,
      ...clocks,
      ActivityStep: CurrentActivityStep,
      MobileOperatingSystemId: device.operatingSystem,
      Platform: device.platform,
      UserAgent: navigator.userAgent,
      AppVersion: device.appVersion,
      SourceCodeVersion: SourceCodeVersion.value,
      OnBordingGuid: ActivityOnBoradingGuid.value,
    });
    await LocalCustomerActivity.delete(Id - mostEntries);
  }
  if (!isInOrder) await sendLog();
  return CollectActivity.value;
}

/** The shopper went back to this step: entries from here on are no sign of trouble. */
export async function SetStepBack(step: number): Promise<void> {
  activityVariables.CustomerActivityStep.value = step;
  await SaveActivity({
    Type: LocalCustomerActivityType.action,
    Message: 'Set current step',
    Action: 'SetStepBack',
    CurrentActivityStep: step,
  });
}

/** The sign-in is done, and its log is no longer needed. */
export async function ClearActivityStep(): Promise<void> {
  activityVariables.CustomerActivityStep.value = 0;
  activityVariables.ActivityStepIsValid.value = true;
  await LocalCustomerActivity.deleteAll();
}
