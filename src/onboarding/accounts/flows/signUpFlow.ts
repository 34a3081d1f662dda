import { computed, signal } from '@preact/signals-core';
import type { MapLocationStoreRec } from '../../../model/stores/MapLocationStoreRec.ts';
import { giveConsents } from '../../legal/acceptNewDocuments.ts';
import { MainFlow } from '../../MainFlow.ts';
import { signInAttempt } from '../../phone/signInAttempt.ts';
import { accountFlow, asLogged, type Host } from './accountFlow.ts';
import { createOnce } from './createOnce.ts';
import { answerBeforeLogin } from './invitationOnTheWayIn.ts';
import type { SignUpInputs } from './SignUpInputs.ts';

type CommonStep = 'SelectStore' | 'HouseHold' | 'Confirmation';

/** Where the ways to a new account differ. */
interface OwnPart<Step> {
  Widget: string;
  FirstStep: Step;
  /** The step that shows the store. */
  StoreStep: Step;
  /** Gives the new customer's id. */
  createAccount(StoreId: number, LegalDocumentIdList: number[]): Promise<{ CustomerId: number }>;
  /** The account is there, perhaps by an earlier try. */
  foundAccount?(LegalDocumentIdList: number[]): void;
  /** Tells the back end what the creation has not taken. */
  acceptTerms?(inputs: { AcceptedLegalDocumentIdList: number[]; CustomerId: number }): Promise<unknown>;
  sendDecision(inputs: {
    HouseholdMemberId: number;
    IsAccept: boolean;
    CustomerId: number;
  }): Promise<unknown>;
}

/** A way at whose end there is a new account: it has a store, and is created only when all is answered. */
export function signUpFlow<Step extends string>(host: Host<SignUpInputs>, own: OwnPart<Step>) {
  const flow = accountFlow<Step | CommonStep>(own.Widget, own.FirstStep);
  const { Step, log } = flow;
  const StoreId = signal(0);
  const StartAnimation = signal(false);
  const createAccount = createOnce();
  let CustomerId = 0;
  const hasWayBack = computed(() => {
    // The chooser of stores has an arrow of its own.
    const isWithoutArrow = Step.value === 'Confirmation' || Step.value === 'SelectStore';
    return !flow.IsWorking.value && !flow.IsDocSelected.value && !isWithoutArrow;
  });

  const complete = (IsAccept = false) =>
    flow.work(async () => {
      const { PhoneNumber, HouseholdMemberId } = host.current;
      // Before the account is there: the app may be closed while the answer is on its way.
      signInAttempt.Newcomer.value = PhoneNumber;
      signInAttempt.NewcomersStoreId.value = StoreId.peek();
      const AcceptedLegalDocumentIdList = [...flow.AcceptedLegalDocumentIdList.peek()];
      const created = await createAccount(PhoneNumber, () =>
        own.createAccount(StoreId.peek(), AcceptedLegalDocumentIdList),
      );
      if (created.isFound) own.foundAccount?.(AcceptedLegalDocumentIdList);
      ({ CustomerId } = created);
      const { acceptTerms } = own;
      if (acceptTerms)
        await giveConsents(AcceptedLegalDocumentIdList, () =>
          acceptTerms({ AcceptedLegalDocumentIdList, CustomerId }),
        );
      const decision = { HouseholdMemberId, IsAccept };
      if (HouseholdMemberId)
        await answerBeforeLogin(decision, () => own.sendDecision({ ...decision, CustomerId }));
      StartAnimation.value = false;
      Step.value = 'Confirmation';
    });

  const storeIsChosen = (): unknown => {
    // Without a store the app would have no offers to show.
    if (!StoreId.peek()) Step.value = 'SelectStore';
    else if (host.current.HouseholdMemberId) Step.value = 'HouseHold';
    else return complete();
  };

  const StoreInfoOnboardingWithButtonsChange = (StoreId2: number): void => {
    Step.value = 'SelectStore';
    const Action = 'StoreInfoOnboardingWithButtonsChange';
    log(Action, Action, String(StoreId2), 7);
  };

  const SelectStoreSelectedStore = (MapLocationStore: MapLocationStoreRec): unknown => {
    StoreId.value = MapLocationStore.StoreId;
    // Whatever fails from here on, nobody has to look for the store again.
    Step.value = own.StoreStep;
    log('SelectStoreSelectedStore', 'Selected store', asLogged(MapLocationStore), 7);
    return storeIsChosen();
  };

  return {
    ...flow,
    StoreId,
    StartAnimation,
    hasWayBack,
    storeIsChosen,
    StoreInfoOnboardingWithButtonsChange,
    SelectStoreSelectedStore,
    HouseHold_AcceptHouseHoldAnswer: (Answer: boolean) => {
      flow.logHouseholdAnswer(Answer);
      return complete(Answer);
    },
    startAnimation: () => {
      StartAnimation.value = true;
    },
    ConfirmationFinish: () => host.current.Finish(MainFlow.Login, CustomerId),
  };
}

export type SignUpFlow = ReturnType<typeof signUpFlow<string>> & {
  NextOnClick(): unknown;
  BackOnClick(): unknown;
};
