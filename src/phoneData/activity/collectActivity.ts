import { activityVariables } from './activityVariables.ts';

const { CollectActivity, SourceCodeVersion, ActivityOnBoradingGuid } = activityVariables;

/** Whether the log is collected. Asking begins a new attempt to sign in. */
export function GetCollectActivity(): boolean {
  ActivityOnBoradingGuid.value = crypto.randomUUID();
  return CollectActivity.value;
}

export function SetCollectActivity(isCollected: boolean, codeVersion: string): void {
  CollectActivity.value = isCollected;
  SourceCodeVersion.value = codeVersion;
}
