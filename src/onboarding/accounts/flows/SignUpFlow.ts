import { signal } from '@preact/signals-core';
import type { MapLocationStoreRec } from '../../../model/stores/MapLocationStoreRec.ts';
import { CommunicationException } from '../../../runtime/work/exceptions.ts';
import { MainFlow } from '../../MainFlow.ts';
import { AccountFlow, asLogged } from './AccountFlow.ts';

export interface SignUpInputs {
  Locale: string;
  /** The code from the SMS. Only the call that creates the account gets it. */
  PinCode: string;
  /** A household's invitation that waits for an answer; 0 for none. */
  HouseholdMemberId: number;
  IsIos: boolean;
  Finish(NextStep: MainFlow, CustomerId: number): unknown;
  Back(NextStep: MainFlow): unknown;
  KXCardEvent(): unknown;
}

type CommonStep = 'SelectStore' | 'HouseHold' | 'Confirmation';

/** A way at whose end there is a new account: it has a store, and is created only when all is answered. */
export abstract class SignUpFlow<Step extends string, Inputs extends SignUpInputs> extends AccountFlow<
  Step | CommonStep,
  Inputs
> {
  readonly StoreId = signal(0);
  readonly StartAnimation = signal(false);
  #CustomerId = 0;

  /** The step that shows the store. */
  protected abstract readonly StoreStep: Step;
  /** Gives the new customer's id. */
  protected abstract createAccount(): Promise<{ CustomerId: number }>;
  /** Tells the back end what the shopper has answered, once the account is there. */
  protected abstract sendAnswers(CustomerId: number): Promise<void>;

  StoreInfoOnboardingWithButtonsChange = (StoreId2: number): void => {
    this.Step.value = 'SelectStore';
    const Action = 'StoreInfoOnboardingWithButtonsChange';
    this.log(Action, Action, String(StoreId2), 7);
  };

  SelectStoreSelectedStore = (MapLocationStore: MapLocationStoreRec): unknown => {
    this.StoreId.value = MapLocationStore.StoreId;
    // Whatever fails from here on, nobody has to look for the store again.
    this.Step.value = this.StoreStep;
    this.log('SelectStoreSelectedStore', 'Selected store', asLogged(MapLocationStore), 7);
    return this.NextOnClick();
  };

  KXCardEvent = (): unknown => {
    this.isInterrupted = true;
    return this.inputs.KXCardEvent();
  };

  protected storeIsChosen(): unknown {
    // Without a store the app would have no offers to show.
    if (!this.StoreId.peek()) this.Step.value = 'SelectStore';
    else if (this.inputs.HouseholdMemberId) this.Step.value = 'HouseHold';
    else return this.complete();
  }

  protected complete = (): Promise<void> =>
    this.work(async () => {
      // A second try must not create a second account.
      this.#CustomerId ||= (await this.createAccount()).CustomerId;
      if (!this.#CustomerId) throw new CommunicationException('the answer names no customer');
      await this.sendAnswers(this.#CustomerId);
      this.StartAnimation.value = false;
      this.Step.value = 'Confirmation';
    });

  startAnimation = (): void => {
    this.StartAnimation.value = true;
  };

  ConfirmationFinish = (): unknown => this.inputs.Finish(MainFlow.Login, this.#CustomerId);
}
