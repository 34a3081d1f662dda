import { activityVariables } from './activityVariables.ts';

const { CollectActivity, SourceCodeVersion, ActivityOnBoradingGuid } = activityVariables;

/** Begins a new attempt to sign in: each entry of the log names its own. */
export function RefreshActivityOnBoardingGuid(): void {
  ActivityOnBoradingGuid.value = crypto.randomUUID();
}

/** Whether the log is collected. Asking begins a new attempt to sign in. */
export function GetCollectActivity(): boolean {
  RefreshActivityOnBoardingGuid();
  return CollectActivity.value;
}

export function SetCollectActivity(isCollected: boolean, codeVersion: string): void {
  CollectActivity.value = isCollected;
  SourceCodeVersion.value = codeVersion;
}
