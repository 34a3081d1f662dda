import { AddActivity } from '../../phoneData/activity/AddActivity.ts';
import { trace } from '../../runtime/work/trace.ts';
import { VQM_Onboarding_MCW } from '../VQM_Onboarding_MCW.ts';
import { GenerateJWT_Challenge, QIn2 } from './phoneCalls.ts';
import { qaD } from './qaD.ts';
import { refuseMarked } from './refuseMarked.ts';

const { ChallangeToken } = VQM_Onboarding_MCW;

export function SetChallangeToken(token: string): void {
  ChallangeToken.value = token;
}

/** Gets another challenge. The one before may have run out while the shopper was waiting for a code. */
export async function renewChallenge(): Promise<void> {
  const { Token } = await GenerateJWT_Challenge();
  if (Token) SetChallangeToken(Token);
}

/** Gets a challenge if there is none: the screen may have opened without a connection. */
export const haveChallenge = async () => ChallangeToken.peek() || renewChallenge();

/** The answer to the back end's challenge; 0, which the back end refuses, when the challenge is unreadable. */
export function CalculationChallange(): number {
  try {
    return qaD(ChallangeToken.peek());
  } catch (failure) {
    trace('CalculationChallange', 'the challenge is unreadable', failure);
    AddActivity({
      Type: 'sendSMS',
      Message: 'Calculation Challenge Token error',
      IsError: true,
      Screen: 'Onboarding',
      Widget: 'Module: VQM_Onboarding_MCW',
      Action: 'CalculationChallange',
      CurrentActivityStep: 2,
    });
    return 0;
  }
}

/** Asks the back end to send a code to the number. */
export async function QIn(PhoneNumber: string, RecaToken: string) {
  const { ErrorMessage, IsQIn, IsBlocked, BlockedInMinutes } = await QIn2({
    mI_: PhoneNumber,
    Nung: CalculationChallange(),
    ChallengToken: ChallangeToken.peek(),
    RecaToken,
  });
  refuseMarked(ErrorMessage);
  return { IsQIn, IsBlocked, BlockedMinutes: BlockedInMinutes };
}
