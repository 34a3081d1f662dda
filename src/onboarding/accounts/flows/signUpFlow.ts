import { computed, signal } from '@preact/signals-core';
import type { MapLocationStoreRec } from '../../../model/stores/MapLocationStoreRec.ts';
import { giveConsents } from '../../legal/acceptNewDocuments.ts';
import { MainFlow } from '../../MainFlow.ts';
import { signInAttempt } from '../../phone/signInAttempt.ts';
import { accountFlow, asLogged } from './accountFlow.ts';
import { createOnce } from './createOnce.ts';
import { answerBeforeLogin } from './invitationOnTheWayIn.ts';
import type { SignUpInputs } from './SignUpInputs.ts';
import type { Host } from './unfinishedAccount.ts';

type CommonStep = 'SelectStore' | 'HouseHold' | 'Confirmation';

/** Where the flows of a newcomer and a card holder differ. */
interface OwnPart<Step> {
  Widget: string;
  firstStep: Step;
  /** The step that shows the store. */
  storeStep: Step;
  /** Returns the new customer's id. */
  createAccount(StoreId: number, LegalDocumentIdList: number[]): Promise<{ CustomerId: number }>;
  /** Called when an earlier try has created the account. */
  foundAccount?(LegalDocumentIdList: number[]): void;
  /** Sends the consents, where creating the account does not. */
  acceptTerms?(inputs: { AcceptedLegalDocumentIdList: number[]; CustomerId: number }): Promise<unknown>;
  sendDecision(inputs: {
    HouseholdMemberId: number;
    IsAccept: boolean;
    CustomerId: number;
  }): Promise<unknown>;
}

/** The way to a new account. It is created at the end, when there is a store and everything is answered. */
export function signUpFlow<Step extends string>(host: Host<SignUpInputs>, own: OwnPart<Step>) {
  const flow = accountFlow<Step | CommonStep>(own.Widget, own.firstStep);
  const { step, log } = flow;
  const storeId = signal(0);
  const isAnimated = signal(false);
  const createAccount = createOnce();
  let CustomerId = 0;
  /** An invitation is answered once, also when the shopper comes back to the store. */
  let isInvitationAnswered = false;
  const hasInvitation = () => host.current.HouseholdMemberId !== 0 && !isInvitationAnswered;
  // The store chooser has its own arrow.
  const hasWayBack = computed(
    () => !flow.isWorking.value && !flow.isReading.value && step.value !== 'SelectStore',
  );

  const complete = (IsAccept = false) =>
    flow.work(async () => {
      const { PhoneNumber, HouseholdMemberId } = host.current;
      // Stored before the call: the app may be closed while the answer is on its way.
      signInAttempt.Newcomer.value = PhoneNumber;
      signInAttempt.NewcomersStoreId.value = storeId.peek();
      const AcceptedLegalDocumentIdList = [...flow.accepted.peek()];
      const created = await createAccount(PhoneNumber, () =>
        own.createAccount(storeId.peek(), AcceptedLegalDocumentIdList),
      );
      if (created.isFound) own.foundAccount?.(AcceptedLegalDocumentIdList);
      ({ CustomerId } = created);
      const { acceptTerms } = own;
      if (acceptTerms)
        await giveConsents(AcceptedLegalDocumentIdList, () =>
          acceptTerms({ AcceptedLegalDocumentIdList, CustomerId }),
        );
      const decision = { HouseholdMemberId, IsAccept };
      if (hasInvitation()) {
        await answerBeforeLogin(decision, () => own.sendDecision({ ...decision, CustomerId }));
        isInvitationAnswered = true;
      }
      isAnimated.value = false;
      step.value = 'Confirmation';
    });

  const storeIsChosen = (): unknown => {
    // Without a store the app would have no offers to show.
    if (!storeId.peek()) step.value = 'SelectStore';
    else if (hasInvitation()) step.value = 'HouseHold';
    else return complete();
  };

  const StoreInfoOnboardingWithButtonsChange = (StoreId2: number): void => {
    step.value = 'SelectStore';
    const Action = 'StoreInfoOnboardingWithButtonsChange';
    log(Action, Action, String(StoreId2), 7);
  };

  const SelectStoreSelectedStore = (MapLocationStore: MapLocationStoreRec): unknown => {
    storeId.value = MapLocationStore.StoreId;
    // If anything fails from here on, the shopper need not look for the store again.
    step.value = own.storeStep;
    log('SelectStoreSelectedStore', 'Selected store', asLogged(MapLocationStore), 7);
    return storeIsChosen();
  };

  return {
    ...flow,
    storeId,
    isAnimated,
    hasWayBack,
    storeIsChosen,
    StoreInfoOnboardingWithButtonsChange,
    SelectStoreSelectedStore,
    HouseHold_AcceptHouseHoldAnswer: (Answer: boolean) => {
      flow.logHouseholdAnswer(Answer);
      return complete(Answer);
    },
    startAnimation: () => {
      isAnimated.value = true;
    },
    finish: () => host.current.Finish(MainFlow.Login, CustomerId),
  };
}

export type SignUpFlow = ReturnType<typeof signUpFlow<string>> & {
  NextOnClick(): unknown;
  BackOnClick(): unknown;
};
