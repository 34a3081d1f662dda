/*
 * Static text with one button, drawn by Household for a customer who is neither host nor member.
 * It keeps no state and fetches nothing; the button calls the callback it is given, which opens
 * the form for a phone number. The last paragraph points to the start screen, because a received
 * invitation is answered there and not here.
 */
import { BlankSlate } from '../components/messages/BlankSlate.tsx';
import { texts } from '../runtime/values/texts.ts';

const t = texts({
  'pl-PL': {
    title: 'Zbierajcie razem',
    text: 'Każdy zachowuje swoją kartę, a zakupy wszystkich liczą się na Twoim koncie.',
    how: 'Zaproś bliską osobę po numerze telefonu. Zaproszenie zobaczy w swojej aplikacji.',
    invited: 'Ktoś zaprosił Ciebie? Zaproszenie czeka w zakładce Start.',
    invite: 'Zaproś bliską osobę',
  },
  'en-001': {
    title: 'Collect together',
    text: 'Everyone keeps their own card, and all your shopping counts towards your account.',
    how: 'Invite someone by phone number. They’ll see the invitation in their app.',
    invited: 'Has someone invited you? You’ll find the invitation under Home.',
    invite: 'Invite someone',
  },
});

/** Explains what a household is, and offers to invite someone. Whoever was invited may look here for the invitation. */
export const Invite = ({ invite }: { invite(): unknown }) => (
  <BlankSlate
    icon="household"
    title={t.title}
    actions={
      <button type="button" class="btn btn-primary" onClick={invite}>
        {t.invite}
      </button>
    }
  >
    <p>{t.text}</p>
    <p>{t.how}</p>
    <p>{t.invited}</p>
  </BlankSlate>
);
