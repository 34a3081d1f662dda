import { texts } from '../../runtime/values/texts.ts';
import { Busy } from '../Busy.tsx';
import { ConsentsStep } from './ConsentsStep.tsx';
import { ExistingAccountFlow, type ExistingAccountInputs } from './flows/ExistingAccountFlow.ts';
import { KxAccountExist } from './flows/KxAccountExist.ts';
import { useAccountFlow } from './flows/unfinishedAccount.ts';
import { HouseHold_Accept } from './HouseHold_Accept.tsx';
import { StepFrame } from './StepFrame.tsx';

const t = texts({
  'pl-PL': { saving: 'Zapisujemy Twoją odpowiedź…' },
  'en-001': { saving: 'Saving your answer…' },
});

/** Asks a customer for what has to be answered before the login. */
export function AccountExist(inputs: ExistingAccountInputs) {
  const flow = useAccountFlow(ExistingAccountFlow, inputs);
  const isAsking = !flow.IsWorking.value && !flow.IsDocSelected.value;
  const hasWayBack = isAsking && flow.Step.value === KxAccountExist.Terms;
  return (
    <StepFrame BackOnClick={flow.BackOnClick} hasWayBack={hasWayBack}>
      {flow.IsWorking.value ? <Busy>{t.saving}</Busy> : <Step flow={flow} />}
    </StepFrame>
  );
}

function Step({ flow }: { flow: ExistingAccountFlow }) {
  const { CustomerExternalId, HouseholdMemberId } = flow.inputs;
  if (flow.Step.value === KxAccountExist.Terms)
    return <ConsentsStep flow={flow} CustomerExternalGuid={CustomerExternalId} IsNeedToApprove />;
  return (
    <HouseHold_Accept
      HouseHoldMemberId={HouseholdMemberId}
      AcceptHouseHoldAnswer={flow.HouseHold_AcceptHouseHoldAnswer}
    />
  );
}
