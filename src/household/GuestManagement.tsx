import type { GuestRec } from '../model/customer/householdRecords.ts';
import { useHeld } from '../runtime/calls/useHeld.ts';
import { texts } from '../runtime/values/texts.ts';
import { Guest } from './Guest.tsx';
import { Header } from './Header.tsx';
import { GetGuests } from './householdCalls.ts';

const t = texts({
  'pl-PL': {
    title: 'Twoje gospodarstwo',
    text: 'Zakupy wszystkich, którzy przyjęli zaproszenie, trafiają na Twoje konto.',
    added: 'Zbierają z Tobą',
    invited: 'Czekają na odpowiedź',
    invite: 'Zaproś kolejną osobę',
    full: 'W gospodarstwie nie ma już wolnych miejsc.',
  },
  'en-001': {
    title: 'Your household',
    text: 'The shopping of everybody who has accepted counts for your account.',
    added: 'Collect with you',
    invited: 'Have not answered yet',
    invite: 'Invite somebody else',
    full: 'There is no room left in this household.',
  },
});

interface GuestManagementProps {
  /** The host wants to invite somebody else. */
  Invite(): unknown;
  /** A guest has been removed, and the lists are up to date again. */
  GeustOnDelete(): unknown;
}

/** The household as its host sees it. */
export function GuestManagement({ Invite, GeustOnDelete }: GuestManagementProps) {
  const guests = useHeld(GetGuests);
  const GuestOnDelete = async () => {
    guests.value = await GetGuests();
    await GeustOnDelete();
  };
  const { AddedGuestList = [], InvitedGuestList = [], InviteEnabled = false } = guests.value ?? {};
  return (
    <div class="stack">
      <Header Text={t.title} />
      <p>{t.text}</p>
      <GuestList title={t.added} guests={AddedGuestList} OnDelete={GuestOnDelete} />
      <GuestList title={t.invited} guests={InvitedGuestList} OnDelete={GuestOnDelete} />
      {guests.value && !InviteEnabled && <p class="hint">{t.full}</p>}
      <button type="button" class="btn btn-primary" disabled={!InviteEnabled} onClick={Invite}>
        {t.invite}
      </button>
    </div>
  );
}

interface GuestListProps {
  title: string;
  guests: readonly GuestRec[];
  OnDelete(): unknown;
}

const GuestList = ({ title, guests, OnDelete }: GuestListProps) =>
  guests.length > 0 && (
    <section>
      <h3>{title}</h3>
      <ul>
        {guests.map((guest) => (
          <Guest key={guest.HouseholdMemberId} Guest={guest} OnDelete={OnDelete} />
        ))}
      </ul>
    </section>
  );
