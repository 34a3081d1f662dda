import type { Page } from '@playwright/test';
import { people } from '../backend/people.ts';
import { languageOf } from '../src/model/configuration/Language.ts';
import { VQM_Login } from '../src/onboarding/login/VQM_Login.ts';
import { customersKeys } from '../src/runtime/values/quickCopy.ts';

/** Lets the app start with one of the example people signed in, as if the sign-in had been yesterday. */
export async function signInAs(page: Page, firstName: string): Promise<void> {
  const person = people.find((one) => one.firstName === firstName);
  const PhoneNumber = person?.phoneNumber ?? '';
  const locale = person?.locale ?? 'pl-PL';
  await page.request.post('/back-end/sign-in', { data: { phoneNumber: PhoneNumber } });
  const answer = await page.request.post(`/screenservices/${VQM_Login.path}`, {
    data: { version: VQM_Login.version, inputs: { PhoneNumber, PinCode: '' } },
  });
  const { user } = await answer.json();
  const stored = {
    'Session.UserId': user,
    // Else a reload before the database is open would take the data for somebody else's.
    'Session.OwnerId': user,
    [`${customersKeys}VQM_Onboarding_MCW.OwnPhoneNumber`]: PhoneNumber,
    'Language.Locale': locale,
    'Zivrana.LanguageId': languageOf(locale),
  };
  await page.addInitScript((values) => {
    // Not again after the app has signed out by itself.
    if (localStorage.getItem('Session.UserId')) return;
    for (const [name, value] of Object.entries(values)) localStorage.setItem(name, JSON.stringify(value));
  }, stored);
}
