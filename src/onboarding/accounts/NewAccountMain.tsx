/*
 * Draws the steps of a new account: consents, personal data, store, household and confirmation.
 * `NewAccountFlow` holds the current step and receives each answer, while `Step` picks the
 * component that belongs to it. `StepFrame` surrounds them all with the way back and the text
 * shown during work. The last step moves on without a tap, by a timer and the card animation.
 */
import { texts } from '../../runtime/values/texts.ts';
import { useTimeout } from '../../runtime/work/timers.ts';
import { ConsentsStep } from './ConsentsStep.tsx';
import { KxNewAccountFlow } from './flows/KxNewAccountFlow.ts';
import { NewAccountFlow } from './flows/NewAccountFlow.ts';
import type { SignUpInputs } from './flows/SignUpInputs.ts';
import { useAccountFlow } from './flows/unfinishedAccount.ts';
import { HouseHold_Accept } from './HouseHold_Accept.tsx';
import { NewAccount_Confirmation } from './NewAccount_Confirmation.tsx';
import { NewAccount_PesonalData_CC } from './NewAccount_PesonalData_CC.tsx';
import { StepFrame } from './StepFrame.tsx';
import { SelectStoreStep, StoreStep } from './StoreStep.tsx';

const t = texts({
  'pl-PL': { creating: 'Zakładamy Twoje konto…' },
  'en-001': { creating: 'Creating your account…' },
});

/** Leads a newcomer to an account, one question at a time. */
export function NewAccountMain(inputs: SignUpInputs) {
  const flow = useAccountFlow(NewAccountFlow, inputs);
  return (
    <StepFrame
      BackOnClick={flow.BackOnClick}
      // The account is there by then, and keeps the name that was typed.
      hasWayBack={flow.hasWayBack.value && flow.step.value !== KxNewAccountFlow.Confirmation}
      work={flow.isWorking.value && t.creating}
    >
      <Step {...inputs} flow={flow} />
    </StepFrame>
  );
}

/**
 * `flow` is taken out of the props, so that the rest can be passed on as plain sign-up inputs. A
 * newcomer has no customer id yet, hence the empty one for the consents.
 */
function Step({ flow, ...inputs }: { flow: InstanceType<typeof NewAccountFlow> } & SignUpInputs) {
  switch (flow.step.value) {
    case KxNewAccountFlow.Terms:
      return <ConsentsStep flow={flow} CustomerExternalGuid="" />;
    case KxNewAccountFlow.PersonalData:
      return (
        <NewAccount_PesonalData_CC
          PhoneNumber={inputs.PhoneNumber}
          DataChanged={flow.NewAccount_PesonalDataDataChanged}
        />
      );
    case KxNewAccountFlow.StoreInfo:
      return <StoreStep flow={flow} IsNewUser />;
    case KxNewAccountFlow.SelectStore:
      return <SelectStoreStep {...inputs} flow={flow} IsNewUser />;
    case KxNewAccountFlow.HouseHold:
      return (
        <HouseHold_Accept
          HouseHoldMemberId={inputs.HouseholdMemberId}
          AcceptHouseHoldAnswer={flow.HouseHold_AcceptHouseHoldAnswer}
        />
      );
    case KxNewAccountFlow.Confirmation:
      return <ConfirmationStep flow={flow} />;
  }
}

/**
 * How long the title stands still before the card starts to move.
 */
const timeToRead = 800;

/**
 * Unlike the card holder's confirmation, this one has no button. The timer calls `startAnimation`,
 * the view follows `isAnimated`, and the flow's finishing handler goes to the animation.
 */
function ConfirmationStep({ flow }: { flow: InstanceType<typeof NewAccountFlow> }) {
  useTimeout(flow.startAnimation, timeToRead);
  return (
    <NewAccount_Confirmation
      StatAnimation={flow.isAnimated.value}
      Finish={flow.NewAccount_ConfirmationFinish}
    />
  );
}
