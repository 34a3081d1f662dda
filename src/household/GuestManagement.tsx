/*
 * Shows the host who has joined and who has yet to answer, with a button for inviting more. Both
 * lists come from one GetGuests call and are held in a signal. A removal in a row comes back
 * through takeOffList, which corrects the held lists, has them fetched again and then tells the
 * parent.
 */
import type { ReadonlySignal } from '@preact/signals';
import type { GuestRec } from '../model/customer/householdRecords.ts';
import { useHeld } from '../runtime/calls/useHeld.ts';
import { texts } from '../runtime/values/texts.ts';
import { Guest } from './Guest.tsx';
import { Header } from './Header.tsx';
import { GetGuests } from './householdCalls.ts';

const t = texts({
  'pl-PL': {
    title: 'Twoi domownicy',
    text: 'Zakupy wszystkich, którzy przyjęli zaproszenie, liczą się na Twoim koncie.',
    added: 'Zbierają z Tobą',
    invited: 'Czekają na odpowiedź',
    invite: 'Zaproś kolejną osobę',
    full: 'Więcej osób nie może już dołączyć.',
  },
  'en-001': {
    title: 'Your household',
    text: 'Shopping by everyone who has accepted your invitation counts towards your account.',
    added: 'Collecting with you',
    invited: 'Waiting for an answer',
    invite: 'Invite someone else',
    full: 'Nobody else can join now.',
  },
});

interface GuestManagementProps {
  /** How many invitations have been sent from here. After each, the lists are fetched again. */
  invitations: ReadonlySignal<number>;
  /** The host wants to invite another guest. */
  Invite(): unknown;
  /** A guest has been removed. */
  GeustOnDelete(): unknown;
}

/** The household as its host sees it. */
export function GuestManagement({ invitations, Invite, GeustOnDelete }: GuestManagementProps) {
  const guests = useHeld(GetGuests, { inputs: [invitations.value] });
  // Until the first answer both lists are empty and the invite button is disabled. The hint that
  // nobody else can join also checks guests.value, or it would show during loading.
  const { AddedGuestList = [], InvitedGuestList = [], InviteEnabled = false } = guests.value ?? {};
  // The id is looked for in both lists, because a guest drawn as invited may have accepted in the
  // meantime.
  const takeOffList = ({ HouseholdMemberId }: GuestRec) => {
    const isLeft = (guest: GuestRec) => guest.HouseholdMemberId !== HouseholdMemberId;
    // Read at this moment, not taken from the render above: with two removals close together, the
    // second would otherwise put the first guest back.
    const latest = guests.peek();
    // The guest disappears even if the new lists cannot be fetched.
    if (latest)
      guests.value = {
        ...latest,
        AddedGuestList: latest.AddedGuestList.filter(isLeft),
        InvitedGuestList: latest.InvitedGuestList.filter(isLeft),
      };
    guests.refresh();
    return GeustOnDelete();
  };
  return (
    <div class="stack">
      <Header Text={t.title} />
      <p>{t.text}</p>
      <GuestList title={t.added} guests={AddedGuestList} OnDelete={takeOffList} />
      <GuestList title={t.invited} guests={InvitedGuestList} OnDelete={takeOffList} />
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
  OnDelete(removed: GuestRec): unknown;
}

/**
 * An empty list gives false, so its title is not drawn either. The key keeps a row's state, such
 * as an open question, with its own guest when another row goes.
 */
const GuestList = ({ title, guests, OnDelete }: GuestListProps) =>
  guests.length > 0 && (
    <section>
      <h3>{title}</h3>
      <ul>
        {guests.map((guest) => (
          <Guest key={guest.HouseholdMemberId} Guest={guest} OnDelete={() => OnDelete(guest)} />
        ))}
      </ul>
    </section>
  );
