import { jwtDecode } from 'jwt-decode';
import { integer, readFields } from '../../runtime/values/fields.ts';
import { record } from '../../runtime/values/record.ts';

const CustomerDataRec = record('CustomerDataRec', { Number: integer() });

/** Reads the number that a challenge token sets. */
function readChallenge(Token: string): number {
  const { CustomerJson } = readFields({ CustomerJson: CustomerDataRec }, jwtDecode(Token), 'JWTTokenRec');
  if (!CustomerJson.Number) throw new Error('the token sets no challenge');
  return CustomerJson.Number;
}

const solve = (challenge: number) => (challenge * 7 + 11) % 1_000_003;

/**
 * Answers the challenge that the back end sets before it sends a code by SMS. The back end finds the right
 * answer with this very function. An unreadable token is an error.
 */
export const qaD = (ChallangeToken: string): number => solve(readChallenge(ChallangeToken));
