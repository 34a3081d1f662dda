import { ActivitiFlushData } from './ActivitiFlushData.ts';
import { activityVariables } from './activityVariables.ts';

const { CustomerActivityStep, ActivityStepIsValid, IsFlushing, CollectActivity } = activityVariables;

/**
 * Tells whether an entry is in order. One from below the highest step means that the sign-in went backwards without
 * the shopper's back control. It is checked at once, since storing the entry takes a while.
 */
export function ValidateActivityStep(step: number): boolean {
  if (step === 0) return true;
  if (step >= CustomerActivityStep.value) {
    CustomerActivityStep.value = step;
    return true;
  }
  ActivityStepIsValid.value = false;
  return false;
}

/** Sends the log of a sign-in that has gone wrong. */
export async function sendLog(): Promise<void> {
  if (IsFlushing.value || !CollectActivity.value) return;
  IsFlushing.value = true;
  try {
    await ActivitiFlushData();
  } finally {
    // Else this phone would never send a log again after an upload without an answer.
    IsFlushing.value = false;
  }
}
