import { signal } from '@preact/signals-core';
import { LocalCustomerActivityType } from '../../../model/events/LocalCustomerActivityType.ts';
import { AddActivity, SetStepBack } from '../../../phoneData/activity/AddActivity.ts';
import { yesOrNo } from '../../../runtime/values/yesOrNo.ts';
import { OneAtATime } from '../../../runtime/work/OneAtATime.ts';
import { background } from '../../../runtime/work/run.ts';

/** As the activity log takes records and lists. */
export const asLogged = (value: object) => JSON.stringify(value).replaceAll('"', "'");

/** What a flow is given by its host, as it is now. */
export interface Host<Inputs> {
  current: Inputs;
}

const logOf =
  (Widget: string) =>
  (Action: string, Message: string, Data = '', CurrentActivityStep = 0): void =>
    AddActivity({
      Type: LocalCustomerActivityType.action,
      Message,
      Data,
      Action,
      CurrentActivityStep,
      Screen: 'Onboarding',
      Widget,
    });

/** What the ways to an account have in common: steps, consents, and work that takes the back end. */
export function accountFlow<Step extends string | number>(Widget: string, firstStep: Step) {
  const log = logOf(Widget);
  const step = signal<Step>(firstStep);
  const canContinue = signal(false);
  const isReading = signal(false);
  const accepted = signal<readonly number[]>([]);
  const working = new OneAtATime();
  const logWorking = (isWorking: boolean) =>
    log('SetIsWorking', 'Set spinner: is working ', yesOrNo(isWorking));

  return {
    log,
    step,
    canContinue,
    isReading,
    isWorking: working.isRunning,
    accepted,

    LegalCanContinue: (LegalDocumentIdList: readonly number[], CanContinue: boolean): void => {
      accepted.value = LegalDocumentIdList;
      canContinue.value = CanContinue;
      log('LegalCanContinue', 'Accepted legal documents ', asLogged(LegalDocumentIdList), 5);
    },

    LegalDocumentsDocSelected: (IsSelected: boolean): void => {
      isReading.value = IsSelected;
      log('LegalDocumentsDocSelected', 'Legal document selected ', yesOrNo(IsSelected), 5);
    },

    logHouseholdAnswer: (Answer: boolean) =>
      log('HouseHold_AcceptHouseHoldAnswer', `Household answer: ${yesOrNo(Answer)}`, '', 10),

    /** Does one thing at a time. When it fails, the shopper is still at the step that it began on. */
    work: (task: () => Promise<void>): Promise<void> =>
      working.run<void>(async () => {
        logWorking(true);
        await task().finally(() => logWorking(false));
      }),

    /** The step to go back from; undefined while the back end is at work. */
    leaveStep: (): Step | undefined => {
      const left = working.isRunning.peek() ? undefined : step.peek();
      log('BackOnClick', `Step: ${left ?? ''}`);
      return left;
    },

    recordStepBack: (NewStep: number) => background('SetStepBack', () => SetStepBack(NewStep)),
  };
}
