import { VQM_Onboarding_MCW } from './VQM_Onboarding_MCW.ts';

/** Whether the home section still asks for the chosen store to be confirmed. */
export const ShowConfirmationStore = () => VQM_Onboarding_MCW.ConfirmationStore.value;

export function SetShowConfirmationStore(isToBeAsked: boolean): void {
  VQM_Onboarding_MCW.ConfirmationStore.value = isToBeAsked;
}
