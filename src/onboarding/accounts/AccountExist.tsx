/*
 * Shows an existing customer the documents to accept or the invitation to a household, whichever
 * `ExistingAccountFlow` is at. The flow holds the step and takes the answers; the components here
 * only read its signals and draw them inside `StepFrame`.
 */
import { texts } from '../../runtime/values/texts.ts';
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
  const isAsking = !flow.isWorking.value && !flow.isReading.value;
  // Only the documents can be left by going back, and not while they load or an answer is being
  // saved. The invitation has no way back.
  const hasWayBack = isAsking && flow.step.value === KxAccountExist.Terms;
  return (
    <StepFrame BackOnClick={flow.BackOnClick} hasWayBack={hasWayBack} work={flow.isWorking.value && t.saving}>
      <Step {...inputs} flow={flow} />
    </StepFrame>
  );
}

function Step({
  flow,
  ...inputs
}: { flow: InstanceType<typeof ExistingAccountFlow> } & ExistingAccountInputs) {
  const { CustomerExternalId, HouseholdMemberId } = inputs;
  // Any step other than `Terms` shows the invitation.
  if (flow.step.value === KxAccountExist.Terms)
    return <ConsentsStep flow={flow} CustomerExternalGuid={CustomerExternalId} IsNeedToApprove />;
  return (
    <HouseHold_Accept
      HouseHoldMemberId={HouseholdMemberId}
      AcceptHouseHoldAnswer={flow.HouseHold_AcceptHouseHoldAnswer}
    />
  );
}
