import { texts } from '../../runtime/texts.ts';
import { useTimeout } from '../../runtime/timers.ts';
import { Busy } from '../Busy.tsx';
import { ConsentsStep } from './ConsentsStep.tsx';
import { HouseHold_Accept } from './HouseHold_Accept.tsx';
import { KxNewAccountFlow } from './KxNewAccountFlow.ts';
import { NewAccount_Confirmation } from './NewAccount_Confirmation.tsx';
import { NewAccount_PesonalData_CC } from './NewAccount_PesonalData_CC.tsx';
import { NewAccountFlow, type NewAccountInputs } from './NewAccountFlow.ts';
import { StepFrame } from './StepFrame.tsx';
import { SelectStoreStep, StoreStep } from './StoreStep.tsx';
import { useAccountFlow } from './unfinishedAccount.ts';

const t = texts({
  'pl-PL': { creating: 'Zakładamy Twoje konto…' },
  'en-001': { creating: 'Creating your account…' },
});

/** Leads a newcomer to an account, one question at a time. */
export function NewAccountMain(inputs: NewAccountInputs) {
  const flow = useAccountFlow(NewAccountFlow, inputs);
  const isAsking = !flow.IsWorking.value && !flow.IsDocSelected.value;
  const hasWayBack = isAsking && flow.Step.value !== KxNewAccountFlow.Confirmation;
  return (
    <StepFrame BackOnClick={flow.BackOnClick} hasWayBack={hasWayBack}>
      {flow.IsWorking.value ? <Busy>{t.creating}</Busy> : <Step flow={flow} />}
    </StepFrame>
  );
}

function Step({ flow }: { flow: NewAccountFlow }) {
  switch (flow.Step.value) {
    case KxNewAccountFlow.Terms:
      return <ConsentsStep flow={flow} CustomerExternalGuid="" />;
    case KxNewAccountFlow.PersonalData:
      return (
        <NewAccount_PesonalData_CC
          PhoneNumber={flow.inputs.PhoneNumber}
          DataChanged={flow.NewAccount_PesonalDataDataChanged}
        />
      );
    case KxNewAccountFlow.StoreInfo:
      return <StoreStep flow={flow} IsNewUser />;
    case KxNewAccountFlow.SelectStore:
      return <SelectStoreStep flow={flow} IsNewUser />;
    case KxNewAccountFlow.HouseHold:
      return (
        <HouseHold_Accept
          HouseHoldMemberId={flow.inputs.HouseholdMemberId}
          AcceptHouseHoldAnswer={flow.HouseHold_AcceptHouseHoldAnswer}
        />
      );
    case KxNewAccountFlow.Confirmation:
      return <ConfirmationStep flow={flow} />;
  }
}

const timeToRead = 800;

function ConfirmationStep({ flow }: { flow: NewAccountFlow }) {
  useTimeout(flow.startAnimation, timeToRead);
  return (
    <NewAccount_Confirmation
      StatAnimation={flow.StartAnimation.value}
      Finish={flow.NewAccount_ConfirmationFinish}
    />
  );
}
