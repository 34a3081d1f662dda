import { ActivitiFlushData } from './ActivitiFlushData.ts';
import { activityVariables } from './activityVariables.ts';

const { CustomerActivityStep, ActivityStepIsValid, IsFlushing, CollectActivity } = activityVariables;

/**
 * An entry from below the highest step means that the sign-in went backwards without the shopper's back
 * control. It is judged at the moment that it tells of: storing it takes a while.
 */
export function ValidateActivityStep(CurrentStep: number): boolean {
  if (CurrentStep === 0) return true;
  if (CurrentStep >= CustomerActivityStep.value) {
    CustomerActivityStep.value = CurrentStep;
    return true;
  }
  ActivityStepIsValid.value = false;
  return false;
}

/** Sends the log of a sign-in that has gone wrong, for whoever looks into it. */
export async function sendTrail(): Promise<void> {
  if (IsFlushing.value || !CollectActivity.value) return;
  IsFlushing.value = true;
  try {
    await ActivitiFlushData();
  } finally {
    // Else one upload without an answer would be this phone's last.
    IsFlushing.value = false;
  }
}
