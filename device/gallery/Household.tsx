/*
 * Shows the household's rows and the lottery's blocks with made-up people: a host, a guest who is
 * a member, and a guest with only a number.
 */
import { Guest } from '../../src/household/Guest.tsx';
import { Invite } from '../../src/household/Invite.tsx';
import { Member } from '../../src/household/Member.tsx';
import { Banner } from '../../src/lottery/Banner.tsx';
import { ResultsOfDraw } from '../../src/lottery/ResultsOfDraw.tsx';
import { GuestRec, MemberRec } from '../../src/model/customer/householdRecords.ts';

const nothing = () => undefined;
/**
 * Each guest is said to be still there, and deleting does nothing, so the rows stay.
 */
const guestEvents = { isStillThere: async () => true, OnDelete: nothing };
/**
 * Spread into the member's record, where IsHost is added.
 */
const ewa = { Name: 'Ewa', PhoneNr: '48500000003' };

export const Household = () => (
  <main class="stack">
    <h1>Household</h1>
    <Invite invite={nothing} />
    <ul>
      <Member Member={MemberRec({ ...ewa, IsHost: true })} />
      <Guest Guest={GuestRec({ Name: 'Piotr', PhoneNr: '48500000004', IsMember: true })} {...guestEvents} />
      <Guest Guest={GuestRec({ PhoneNr: '48500000005' })} {...guestEvents} />
    </ul>
    <Banner EventGoToLottery={nothing} />
    <div class="stack" lang="pl">
      <ResultsOfDraw />
    </div>
  </main>
);
