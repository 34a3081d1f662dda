import type { Onward } from '../../../runtime/work/Way.ts';
import type { MainFlow } from '../../MainFlow.ts';

export interface SignUpInputs {
  PhoneNumber: string;
  Locale: string;
  /** The code from the SMS. Only the call that creates the account gets it. */
  PinCode: string;
  /** A household's invitation that waits for an answer; 0 for none. */
  HouseholdMemberId: number;
  Finish(NextStep: MainFlow, CustomerId: number): unknown;
  Back(NextStep: MainFlow): unknown;
  KXCardEvent(): Onward;
}
