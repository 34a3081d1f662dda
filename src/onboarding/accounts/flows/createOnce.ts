import { change } from '../../../runtime/calls/change.ts';
import { CommunicationException } from '../../../runtime/work/exceptions.ts';
import { CalculateNextStep } from '../../phone/phoneCalls.ts';

interface Account {
  CustomerId: number;
  /** An earlier try may have made it, with the answers of that time. */
  isFound: boolean;
}

/** Has the account created, once however often it is tried. */
export function createOnce() {
  let account: Account | undefined;
  let hasTried = false;
  return async (PhoneNumber: string, create: () => Promise<{ CustomerId: number }>): Promise<Account> => {
    const find = async () => {
      const { CustomerId } = await CalculateNextStep({ PhoneNumber });
      return CustomerId !== 0 && { CustomerId, isFound: true };
    };
    const make = async () => {
      // Nobody gets a second account because the answer to the first try was lost.
      const found = hasTried && (await find());
      if (found) return found;
      hasTried = true;
      const { CustomerId } = await create();
      if (!CustomerId) throw new CommunicationException('the answer names no customer');
      return { CustomerId, isFound: false };
    };
    account ??= await change<Account>({ make, find });
    return account;
  };
}
