/*
 * Draws the steps by which a card holder gets an account: consents, store, household and
 * confirmation. `CardHolderFlow` holds the current step and says whether there is a way back and
 * whether work is going on. `Step` turns its step into a component and passes the flow's handlers
 * down, so an answer goes to the flow, and the next step comes back through its signal.
 */
import { texts } from '../../runtime/values/texts.ts';
import { AccountExist_Confirmation } from './AccountExist_Confirmation.tsx';
import { ConsentsStep } from './ConsentsStep.tsx';
import { CardHolderFlow, type CardHolderInputs } from './flows/CardHolderFlow.ts';
import { KxExistAccountFlow } from './flows/KxExistAccountFlow.ts';
import { useAccountFlow } from './flows/unfinishedAccount.ts';
import { HouseHold_Accept } from './HouseHold_Accept.tsx';
import { StepFrame } from './StepFrame.tsx';
import { SelectStoreStep, StoreStep } from './StoreStep.tsx';

const t = texts({
  'pl-PL': { joining: 'Łączymy kartę z telefonem…' },
  'en-001': { joining: 'Linking your card to your phone…' },
});

/** Leads the holder of a card to an account for it. */
export function AccountExistMain(inputs: CardHolderInputs) {
  const flow = useAccountFlow(CardHolderFlow, inputs);
  return (
    <StepFrame
      BackOnClick={flow.BackOnClick}
      hasWayBack={flow.hasWayBack.value}
      work={flow.isWorking.value && t.joining}
    >
      <Step {...inputs} flow={flow} />
    </StepFrame>
  );
}

function Step({ flow, ...inputs }: { flow: InstanceType<typeof CardHolderFlow> } & CardHolderInputs) {
  const { CustomerExternalId, HouseholdMemberId } = inputs;
  switch (flow.step.value) {
    case KxExistAccountFlow.Terms:
      return <ConsentsStep flow={flow} CustomerExternalGuid={CustomerExternalId} />;
    case KxExistAccountFlow.ChangeTerms:
      // Same component as for `Terms`, but it asks only for what this customer has not answered
      // yet, and takes the title for new documents.
      return <ConsentsStep flow={flow} CustomerExternalGuid={CustomerExternalId} IsNeedToApprove />;
    case KxExistAccountFlow.StoreAssignedAutomaticly:
      return <StoreStep flow={flow} IsNewUser={false} />;
    case KxExistAccountFlow.SelectStore:
      return <SelectStoreStep {...inputs} flow={flow} IsNewUser={false} />;
    case KxExistAccountFlow.HouseHold:
      return (
        <HouseHold_Accept
          HouseHoldMemberId={HouseholdMemberId}
          AcceptHouseHoldAnswer={flow.HouseHold_AcceptHouseHoldAnswer}
        />
      );
    case KxExistAccountFlow.Confirmation:
      return <ConfirmationStep flow={flow} />;
  }
}

/**
 * The button does not finish the flow by itself: it calls `startAnimation`, while `finish` is
 * handed to the card animation. It stays disabled until `canContinue` is true, and the
 * confirmation reports itself valid as soon as it is mounted.
 */
const ConfirmationStep = ({ flow }: { flow: InstanceType<typeof CardHolderFlow> }) => (
  <>
    <AccountExist_Confirmation
      StartAnimation={flow.isAnimated.value}
      IsValid={flow.AccountExist_ConfirmationIsValid}
      Finish={flow.finish}
    />
    <button
      type="button"
      class="btn btn-primary"
      disabled={!flow.canContinue.value}
      onClick={flow.startAnimation}
    >
      OK
    </button>
  </>
);
