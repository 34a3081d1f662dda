import { StepHeading } from '../../components/messages/StepHeading.tsx';
import { useData } from '../../runtime/calls/useData.ts';
import { texts } from '../../runtime/values/texts.ts';
import { GetHouseholdMemberById } from './flows/signUpCalls.ts';

const t = texts({
  'pl-PL': {
    title: 'Dołączysz do gospodarstwa domowego?',
    text: (name: string) =>
      `${name ? `Zaprasza Cię ${name}. ` : ''}To jedna karta dla całego domu. Możesz odejść w każdej chwili.`,
    accept: 'Dołącz',
    reject: 'Nie, dziękuję',
  },
  'en-001': {
    title: 'Join a household?',
    text: (name: string) =>
      `${name ? `${name} has invited you. ` : ''}You’ll share one card with everyone at home. You can leave at any time.`,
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
  if (member.value === undefined && !member.failed.value) return <span class="spinner" />;
  return (
    <>
      <StepHeading>{t.title}</StepHeading>
      <p>{t.text(member.value?.List[0]?.Customer.FirstName ?? '')}</p>
      <button type="button" class="btn btn-primary" onClick={() => AcceptHouseHoldAnswer(true)}>
        {t.accept}
      </button>
      <button type="button" class="btn" onClick={() => AcceptHouseHoldAnswer(false)}>
        {t.reject}
      </button>
    </>
  );
}
