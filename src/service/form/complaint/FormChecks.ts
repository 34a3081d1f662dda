import { computed, createModel, signal } from '@preact/signals-core';
import { texts } from '../../../runtime/values/texts.ts';
import { FeedbackMessage_Type, showFeedback } from '../../../runtime/work/feedback.ts';
import { firstStep, secondStep } from '../fields/formInputs.ts';
import type { Complaint } from './Complaint.ts';
import type { FormSources } from './FormSources.ts';
import { problemOf } from './problemOf.ts';

const t = texts({
  'pl-PL': { store: 'Wybierz sklep' },
  'en-001': { store: 'Shop field is required' },
});

/** What each step of the form asks for, and whether it can be left. */
export const FormChecks = createModel(
  (complaint: InstanceType<typeof Complaint>, sources: InstanceType<typeof FormSources>) => {
    /** The last check found no store where one is mandatory. Only the next check can change that. */
    const StoreIsNotValid = signal(false);
    const isFirstChecked = signal(false);
    const isSecondChecked = signal(false);
    const inputsOf = (step: typeof firstStep) =>
      computed(() => {
        const visibility = sources.FormItemsVisibility.value;
        return visibility ? step(visibility, complaint.ComplaintForm.value) : [];
      });
    const first = inputsOf(firstStep);
    const second = inputsOf(secondStep);
    const isRight = (inputs: typeof first) =>
      inputs.peek().every((input) => !problemOf(input, complaint.ComplaintForm.peek()));

    /** Returns whether the customer may go on to the second step. */
    const checkFirst = (): boolean => {
      isFirstChecked.value = true;
      const store = sources.FormItemsVisibility.peek()?.StoreName;
      if (store?.IsVisible && store.IsMandatory && !complaint.ComplaintForm.peek().StoreCode) {
        StoreIsNotValid.value = true;
        showFeedback(t.store, FeedbackMessage_Type.Error);
        return false;
      }
      if (!isRight(first)) return false;
      StoreIsNotValid.value = false;
      return true;
    };

    /** Returns whether the complaint can be sent. */
    const checkSecond = (): boolean => {
      isSecondChecked.value = true;
      return isRight(second);
    };
    return { StoreIsNotValid, isFirstChecked, isSecondChecked, first, second, checkFirst, checkSecond };
  },
);
