import { ActivitiFlushData } from './ActivitiFlushData.ts';
import { activityVariables } from './activityVariables.ts';

const { CustomerActivityStep, ActivityStepIsValid, IsFlushing, CollectActivity } = activityVariables;

/**
 * An entry from below the highest step means that the sign-in went backwards without the shopper's back
 * control: then the log is sent, for whoever looks into failed sign-ins.
 */
export async function ValidateActivityStep(CurrentStep: number): Promise<boolean> {
  if (CurrentStep === 0) return true;
  if (CurrentStep >= CustomerActivityStep.value) {
    CustomerActivityStep.value = CurrentStep;
    return true;
  }
  ActivityStepIsValid.value = false;
  if (IsFlushing.value || !CollectActivity.value) return false;
  IsFlushing.value = true;
  try {
    await ActivitiFlushData();
  } finally {
    // Else one upload without an answer would be this phone's last.
    IsFlushing.value = false;
  }
  return false;
}
