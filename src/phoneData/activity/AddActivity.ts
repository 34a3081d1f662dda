import { LocalCustomerActivityType } from '../../model/events/LocalCustomerActivityType.ts';
import { deviceFacts } from '../../platform/device.ts';
import { connectionType } from '../../platform/network.ts';
import { now } from '../../runtime/values/dateTime.ts';
import { later } from '../../runtime/work/run.ts';
import { activityVariables } from './activityVariables.ts';
import { LocalCustomerActivity, type LocalCustomerActivityRec } from './LocalCustomerActivity.ts';
import { sendTrail, ValidateActivityStep } from './ValidateActivityStep.ts';

interface Activity
  extends Partial<Pick<LocalCustomerActivityRec, 'Data' | 'IsError' | 'Screen' | 'Widget' | 'Action'>> {
  Type: LocalCustomerActivityType;
  Message: string;
  CurrentActivityStep?: number;
  /** It tells of a step that may be over by now: that is no way back. */
  isLate?: boolean;
}

/** Each new entry lets the oldest one go. A log of years would not get through a slow connection. */
const mostEntries = 300;

/** Enters something in the activity log. It returns at once, and its failure is nobody's. */
export function AddActivity(activity: Activity): void {
  const isOnTheWay = judge(activity);
  later('AddActivity', () => store(activity, isOnTheWay));
}

/** Enters something, and ends when it is stored. */
export const SaveActivity = (activity: Activity) => store(activity, judge(activity));

const judge = ({ isLate = false, CurrentActivityStep = 0 }: Activity) =>
  isLate || ValidateActivityStep(CurrentActivityStep);

/** Stores the entry first: an upload that it may start must not lose it. */
async function store(activity: Activity, isOnTheWay: boolean): Promise<boolean> {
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
      DeviceId: device.hardwareId,
      Platform: device.platform,
      UserAgent: navigator.userAgent,
      AppVersion: device.appVersion,
      SourceCodeVersion: SourceCodeVersion.value,
      OnBordingGuid: ActivityOnBoradingGuid.value,
    });
    await LocalCustomerActivity.delete(Id - mostEntries);
  }
  if (!isOnTheWay) await sendTrail();
  return CollectActivity.value;
}

/** The shopper went back to this step: entries from here on are no sign of trouble. */
export async function SetStepBack(NewStep: number): Promise<void> {
  activityVariables.CustomerActivityStep.value = NewStep;
  await SaveActivity({
    Type: LocalCustomerActivityType.action,
    Message: 'Set current step',
    Action: 'SetStepBack',
    CurrentActivityStep: NewStep,
  });
}

/** The sign-in is done: its trail is of no use any more. */
export async function ClearActivityStep(): Promise<void> {
  activityVariables.CustomerActivityStep.value = 0;
  activityVariables.ActivityStepIsValid.value = true;
  await LocalCustomerActivity.deleteAll();
}
