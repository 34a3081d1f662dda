import { LocalCustomerActivityType } from '../../model/events/LocalCustomerActivityType.ts';
import { AddActivity } from '../../phoneData/activity/AddActivity.ts';
import { onLifeCycle } from '../../runtime/work/lifeCycle.ts';
import { later } from '../../runtime/work/run.ts';
import { ChecksMapStoreDateIfLoad } from '../../sync/stores/ChecksMapStoreDateIfLoad.ts';

const { action, contentUpdating, contentUpdated } = LocalCustomerActivityType;

/** Enters a download of new content in the activity log: once, although its progress is told many times. */
function logUpgrade(): void {
  const UpgradeProgressCallback = () => {
    stop();
    AddActivity({ Type: contentUpdating, Message: 'Start upgrade proccess', Action: 'OnUpgradeProgress' });
  };
  const stop = onLifeCycle('upgradeProgress', UpgradeProgressCallback);
}

function UpgradeLoadCompleteCallback(): void {
  AddActivity({ Type: contentUpdated, Message: 'End upgrade proccess', Action: 'OnLoadComplete' });
  later('ChecksMapStoreDateIfLoad', ChecksMapStoreDateIfLoad);
}

/** Waits for nothing, so that it does not hold the first screen up. */
export function OnApplicationReady(): void {
  logUpgrade();
  onLifeCycle('loadComplete', UpgradeLoadCompleteCallback);
  AddActivity({ Type: action, Message: 'Start application', Action: 'OnApplicationReady' });
}
