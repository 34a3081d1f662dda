import { LocalCustomerActivityType } from '../../model/events/LocalCustomerActivityType.ts';
import { deviceFacts } from '../../platform/device.ts';
import { connectionType } from '../../platform/network.ts';
import { now } from '../../runtime/values/dateTime.ts';
import { later } from '../../runtime/work/failures.ts';
import { activityVariables } from './activityVariables.ts';
import { LocalCustomerActivity, type LocalCustomerActivityRec } from './LocalCustomerActivity.ts';
import { ValidateActivityStep } from './ValidateActivityStep.ts';

interface Activity
  extends Partial<Pick<LocalCustomerActivityRec, 'Data' | 'IsError' | 'Screen' | 'Widget' | 'Action'>> {
  Type: LocalCustomerActivityType;
  Message: string;
  CurrentActivityStep?: number;
}

/** Each new entry lets the oldest one go. A log of years would not get through a slow connection. */
const mostEntries = 300;

/** Enters something in the activity log. It returns at once, and its failure is nobody's. */
export const AddActivity = (activity: Activity) => later('AddActivity', () => SaveActivity(activity));

/** Stores the entry first: an upload that it may start must not lose it. */
export async function SaveActivity({ CurrentActivityStep = 0, ...entry }: Activity): Promise<boolean> {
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
  await ValidateActivityStep(CurrentActivityStep);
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
