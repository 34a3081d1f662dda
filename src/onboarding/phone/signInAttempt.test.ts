import type { Signal } from '@preact/signals-core';
import { expect, test } from 'vitest';
import { startPhone } from '../../../test/startPhone.ts';
import { SaveActivity } from '../../phoneData/activity/AddActivity.ts';
import { LocalCustomerActivity } from '../../phoneData/activity/LocalCustomerActivity.ts';
import { DoLogout } from '../../shell/leaving/logOut.ts';
import { VQM_Onboarding_MCW } from '../VQM_Onboarding_MCW.ts';
import { signInAttempt } from './signInAttempt.ts';

test('a logout leaves the next person nothing of a sign-in, at whichever step it was cut off', async () => {
  await startPhone();
  // These belong to nobody.
  const { ChallangeToken: _, RecaptchaThemeId: __, ...answers } = VQM_Onboarding_MCW;
  const variables = Object.entries<Signal<unknown>>({ ...signInAttempt, ...answers });
  const values = () => Object.fromEntries(variables.map(([name, variable]) => [name, variable.peek()]));
  const atFirst = values();
  for (const [, variable] of variables)
    variable.value = typeof variable.peek() === 'string' ? '2001-02-03T04:05:06' : !variable.peek();
  await SaveActivity({ Type: 'action', Message: 'Phone typed', Data: '48500000001', CurrentActivityStep: 1 });
  await DoLogout();
  expect(values()).toEqual(atFirst);
  expect(await LocalCustomerActivity.rows()).toEqual([]);
});
