import { jwtDecode } from 'jwt-decode';
import { integer, readFields, required } from '../../runtime/values/fields.ts';
import { record } from '../../runtime/values/record.ts';

const CustomerDataRec = record('CustomerDataRec', { Number: required(integer()) });

/** Reads the number that a challenge token sets. */
const readChallenge = (Token: string) =>
  readFields({ CustomerJson: required(CustomerDataRec) }, jwtDecode(Token), 'JWTTokenRec');

const solve = (challenge: number) => (challenge * 7 + 11) % 1_000_003;

/**
 * Answers the challenge that the back end sets before it sends a code by SMS. The back end finds the right
 * answer with this very function. An unreadable token is an error.
 */
export const qaD = (ChallangeToken: string): number =>
  solve(readChallenge(ChallangeToken).CustomerJson.Number);
