/*
 * Puts the question of a household's invitation and hands the answer to the caller as a boolean.
 * The member is loaded first, only to name who sends the invitation; saving the answer is left to
 * `AcceptHouseHoldAnswer`.
 */
import { StepHeading } from '../../components/messages/StepHeading.tsx';
import { householdTexts } from '../../household/householdTexts.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { texts } from '../../runtime/values/texts.ts';
import { GetHouseholdMemberById } from './flows/signUpCalls.ts';

const t = texts({
  'pl-PL': {
    title: 'Chcesz zbierać razem?',
    from: (name: string) => `Zaprasza Cię ${name}.`,
    accept: 'Dołącz',
    reject: 'Nie, dziękuję',
  },
  'en-001': {
    title: 'Join a household?',
    from: (name) => `${name} has invited you.`,
    accept: 'Join',
    reject: 'No, thank you',
  },
});

interface HouseHold_AcceptProps {
  HouseHoldMemberId: number;
  AcceptHouseHoldAnswer(Answer: boolean): unknown;
}

/** Asks whether the shopper joins the household that has invited them. */
export function HouseHold_Accept({ HouseHoldMemberId, AcceptHouseHoldAnswer }: HouseHold_AcceptProps) {
  // The question can be answered without the name too.
  const member = useData(() => GetHouseholdMemberById({ HouseHoldMemberId }), { isOptional: true });
  // Waits for either an answer or a failure. Without the check for a failure, the spinner would
  // stay for good after a failed call, and the question could not be answered.
  if (member.value === undefined && !member.failed.value) return <span class="spinner" />;
  // Undefined after a failure or for an empty list. The line with the name is then left out.
  const name = member.value?.List[0]?.Customer.FirstName;
  return (
    <>
      <StepHeading>{t.title}</StepHeading>
      {name && <p>{t.from(name)}</p>}
      <p>{householdTexts.joining}</p>
      <button type="button" class="btn btn-primary" onClick={() => AcceptHouseHoldAnswer(true)}>
        {t.accept}
      </button>
      <button type="button" class="btn" onClick={() => AcceptHouseHoldAnswer(false)}>
        {t.reject}
      </button>
    </>
  );
}
