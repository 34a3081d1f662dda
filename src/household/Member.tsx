import type { MemberRec } from '../model/customer/householdRecords.ts';
import { Member2 } from './Member2.tsx';
import { Owner } from './Owner.tsx';
import './household.css';

/** A member of the household, as the others see them. */
export const Member = ({ Member }: { Member: MemberRec }) => (
  <li class="row household-row">
    <Member2 Member={Member} />
    {Member.IsHost && (
      <span class="owner">
        <Owner />
      </span>
    )}
  </li>
);
