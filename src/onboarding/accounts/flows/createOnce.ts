import { CommunicationException } from '../../../runtime/work/exceptions.ts';
import { CalculateNextStep } from '../../phone/phoneCalls.ts';

/** Has the account created, once however often it is tried. Gives the new customer's id. */
export function createOnce() {
  let CustomerId = 0;
  let hasTried = false;
  return async (PhoneNumber: string, create: () => Promise<{ CustomerId: number }>): Promise<number> => {
    // The answer to an earlier try may have been lost, with the account made all the same.
    if (!CustomerId && hasTried) ({ CustomerId } = await CalculateNextStep({ PhoneNumber }));
    hasTried = true;
    if (!CustomerId) ({ CustomerId } = await create());
    if (!CustomerId) throw new CommunicationException('the answer names no customer');
    return CustomerId;
  };
}
