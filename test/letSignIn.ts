import type { BrowserContext } from '@playwright/test';
import { acceptCode } from '../backend/customers/signIn.ts';
import { openSession } from '../backend/sessions.ts';

declare global {
  /** Lets the phone sign in with a number, as after the right code from an SMS. */
  var acceptNumber: (phoneNumber: string) => Promise<void>;
}

/** The back end runs in this process, and knows the phone once it has been asked something. */
export const letSignIn = (context: BrowserContext) =>
  context.exposeFunction('acceptNumber', async (phoneNumber: string) => {
    const cookies = await context.cookies();
    const key = cookies.find(({ name }) => name === 'session')?.value;
    acceptCode(openSession(key).session, phoneNumber);
  });
