import type { Page } from '@playwright/test';
import { people } from '../backend/people.ts';
import { VQM_Login } from '../src/onboarding/login/VQM_Login.ts';

/** Lets the app start with one of the example people signed in, as if the sign-in had been yesterday. */
export async function signInAs(page: Page, firstName: string): Promise<void> {
  const PhoneNumber = people.find((person) => person.firstName === firstName)?.phoneNumber ?? '';
  await page.request.post('/back-end/sign-in', { data: { phoneNumber: PhoneNumber } });
  const answer = await page.request.post(`/screenservices/${VQM_Login.path}`, {
    data: { version: VQM_Login.version, inputs: { PhoneNumber, PinCode: '' } },
  });
  const { user } = await answer.json();
  await page.addInitScript((userId) => {
    // Not again after the app has signed out by itself.
    if (localStorage.getItem('Session.UserId')) return;
    localStorage.setItem('Session.UserId', String(userId));
    // Else a reload before the database is open would take the data for somebody else's.
    localStorage.setItem('Session.OwnerId', String(userId));
  }, user);
}
