import { beforeEach, expect, test } from 'vitest';
import { VQM_Login } from '../../src/onboarding/login/VQM_Login.ts';
import { pIv } from '../../src/onboarding/phone/phoneCalls.ts';
import type { ServerCall } from '../../src/runtime/calls/serverCall.ts';
import { DataActionGetCustomer } from '../../src/shell/diagnostics/DataActionGetCustomer.ts';
import { LogoutUser } from '../../src/shell/leaving/leavingCalls.ts';
import { codeSentTo } from '../../test/codeSentTo.ts';
import { startPhone } from '../../test/startPhone.ts';
import { handleRequest } from '../answer.ts';
import { sendCode } from './codes.ts';

const PhoneNumber = '48500000001';

/** A phone of its own, with the key to its session. It misses an answer that `isLost`. */
function newPhone(sessionKey?: string) {
  const phone = {
    sessionKey,
    async ask({ path, version }: Pick<ServerCall, 'path' | 'version'>, { isLost = false } = {}) {
      const inputs = { PhoneNumber, InsertedPinCode: codeSentTo(PhoneNumber) };
      const answer = await handleRequest({ path, body: { version, inputs }, sessionKey: phone.sessionKey });
      if (!isLost) phone.sessionKey = answer.sessionKey ?? phone.sessionKey;
      return answer.body;
    },
  };
  return phone;
}

const accepted = { outputs: { IsSMSSent: true } };
const signedIn = { user: 1001, outputs: { NewCustomer: { Firstname: 'Anna' } } };

beforeEach(async () => {
  await startPhone();
  sendCode(PhoneNumber);
});

test('a code signs one phone in, also when it misses answers, and no other', async () => {
  const { ask } = newPhone();
  // Any call brings the first key, long before the code.
  await ask(LogoutUser);
  for (const call of [pIv, VQM_Login]) await ask(call, { isLost: true });
  expect(await ask(pIv)).toMatchObject(accepted);
  expect(await ask(VQM_Login)).toMatchObject(signedIn);
  const other = newPhone();
  expect(await other.ask(pIv)).not.toMatchObject(accepted);
  expect(await other.ask(VQM_Login)).toHaveProperty('error');
});

test('after a logout, no key that the phone ever had opens the account', async () => {
  const phone = newPhone();
  await phone.ask(pIv);
  const { sessionKey } = phone;
  await phone.ask(VQM_Login);
  await phone.ask(DataActionGetCustomer);
  await phone.ask(LogoutUser);
  for (const { ask } of [phone, newPhone(sessionKey)]) expect(await ask(VQM_Login)).toHaveProperty('error');
});
