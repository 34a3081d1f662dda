import { change } from '../../../runtime/calls/change.ts';
import { CommunicationException } from '../../../runtime/work/exceptions.ts';
import { CalculateNextStep } from '../../phone/phoneCalls.ts';

interface Account {
  CustomerId: number;
  /** An earlier try has created it, with the answers of that time. */
  isFound: boolean;
}

/** Creates the account only once, however often the shopper tries. */
export function createOnce() {
  let account: Account | undefined;
  let hasTried = false;
  return async (PhoneNumber: string, create: () => Promise<{ CustomerId: number }>): Promise<Account> => {
    const find = async () => {
      const { CustomerId } = await CalculateNextStep({ PhoneNumber });
      return CustomerId !== 0 && { CustomerId, isFound: true };
    };
    const make = async () => {
      // The first try may have created the account although its answer was lost.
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
