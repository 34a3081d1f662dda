import { activityVariables } from './activityVariables.ts';

const { CollectActivity, SourceCodeVersion, ActivityOnBoradingGuid } = activityVariables;

export function RefreshActivityOnBoardingGuid(): void {
  ActivityOnBoradingGuid.value = crypto.randomUUID();
}

/** Whether the log is collected. Asking begins a new attempt to sign in. */
export function GetCollectActivity(): boolean {
  RefreshActivityOnBoardingGuid();
  return CollectActivity.value;
}

export function SetCollectActivity(Collect: boolean, CodeVersion: string): void {
  CollectActivity.value = Collect;
  SourceCodeVersion.value = CodeVersion;
}
