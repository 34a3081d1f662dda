import { type Signal, signal } from '@preact/signals-core';
import { LocalCustomerActivityType } from '../../../model/events/LocalCustomerActivityType.ts';
import { CommunicationException } from '../../../runtime/work/exceptions.ts';
import { tolerate } from '../../../runtime/work/failures.ts';
import { OneAtATime } from '../../../runtime/work/OneAtATime.ts';
import { AddActivity, SetStepBack } from '../../../store/activity/AddActivity.ts';

export const yesOrNo = (fact: boolean) => (fact ? 'True' : 'False');

/** As the activity log takes records and lists. */
export const asLogged = (value: object) => JSON.stringify(value).replaceAll('"', "'");

/** What the ways to an account have in common: consents, an invitation, and work that takes the back end. */
export abstract class AccountFlow<Step extends string | number, Inputs> {
  inputs: Inputs;
  isInterrupted = false;
  readonly Step: Signal<Step>;
  readonly #work = new OneAtATime();
  readonly IsWorking = this.#work.isRunning;
  readonly EnableButton = signal(false);
  readonly IsDocSelected = signal(false);
  readonly AcceptedLegalDocumentIdList = signal<readonly number[]>([]);
  protected HouseholdAnswer = false;
  readonly #Widget: string;

  constructor(Widget: string, FirstStep: Step, inputs: Inputs) {
    this.#Widget = Widget;
    this.Step = signal(FirstStep);
    this.inputs = inputs;
  }

  abstract NextOnClick: () => unknown;
  protected abstract fail(Message: string): unknown;

  protected log(Action: string, Message: string, Data = '', CurrentActivityStep = 0): void {
    const { action: Type } = LocalCustomerActivityType;
    AddActivity({
      Type,
      Message,
      Data,
      Action,
      CurrentActivityStep,
      Screen: 'Onboarding',
      Widget: this.#Widget,
    });
  }

  LegalCanContinue = (LegalDocumentIdList: readonly number[], CanContinue: boolean): void => {
    this.AcceptedLegalDocumentIdList.value = LegalDocumentIdList;
    this.EnableButton.value = CanContinue;
    this.log('LegalCanContinue', 'Accepted legal documents ', asLogged(LegalDocumentIdList), 5);
  };

  LegalDocumentsDocSelected = (IsSelected: boolean): void => {
    this.IsDocSelected.value = IsSelected;
    this.log('LegalDocumentsDocSelected', 'Legal document selected ', yesOrNo(IsSelected), 5);
  };

  HouseHold_AcceptHouseHoldAnswer = (Answer: boolean): unknown => {
    this.HouseholdAnswer = Answer;
    this.log('HouseHold_AcceptHouseHoldAnswer', `Household answer: ${yesOrNo(Answer)}`, '', 10);
    return this.NextOnClick();
  };

  /** Does one thing at a time. When it fails, the shopper comes back to the step that it began on. */
  protected work = (task: () => Promise<void>): Promise<void> =>
    this.#work.run<void>(async () => {
      this.#logWorking(true);
      try {
        await task();
      } catch (failure) {
        // What the back end has refused, it would refuse again: then it takes another code.
        this.isInterrupted = failure instanceof CommunicationException;
        await this.fail((failure as Error).message);
      } finally {
        this.#logWorking(false);
      }
    });

  #logWorking(isWorking: boolean): void {
    this.log('SetIsWorking', 'Set spinner: is working ', yesOrNo(isWorking));
  }

  /** The step to go back from; undefined while the back end is at work. */
  protected leaveStep(): Step | undefined {
    const Step = this.IsWorking.peek() ? undefined : this.Step.peek();
    this.log('BackOnClick', `Step: ${Step ?? ''}`);
    return Step;
  }

  protected recordStepBack = (NewStep: number) => tolerate('SetStepBack', () => SetStepBack(NewStep));
}
