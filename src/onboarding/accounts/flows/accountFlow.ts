import { signal } from '@preact/signals-core';
import { LocalCustomerActivityType } from '../../../model/events/LocalCustomerActivityType.ts';
import { AddActivity, SetStepBack } from '../../../phoneData/activity/AddActivity.ts';
import { yesOrNo } from '../../../runtime/values/yesOrNo.ts';
import { OneAtATime } from '../../../runtime/work/OneAtATime.ts';
import { background } from '../../../runtime/work/run.ts';
import { needCode } from './unfinishedAccount.ts';

/** A record or list as the activity log writes it. */
export const asLogged = (value: object) => JSON.stringify(value).replaceAll('"', "'");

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

/** What all flows to an account share: the step, the consents, and calls during which the step is busy. */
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

    /** Runs one task at a time. When it fails, the shopper is still at the same step. */
    work: (task: () => Promise<void>): Promise<void> =>
      working.run<void>(async () => {
        needCode();
        logWorking(true);
        await task().finally(() => logWorking(false));
      }),

    /**
     * Logs a press on the way back. Returns the present step, or undefined while a task runs: then nothing leads back.
     */
    leaveStep: (): Step | undefined => {
      const left = working.isRunning.peek() ? undefined : step.peek();
      log('BackOnClick', `Step: ${left ?? ''}`);
      return left;
    },

    recordStepBack: (NewStep: number) => background('SetStepBack', () => SetStepBack(NewStep)),
  };
}
