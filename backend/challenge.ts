import { createHmac, randomBytes, randomInt } from 'node:crypto';
import { qaD } from '../src/onboarding/phone/qaD.ts';
import { remembered } from './remembered.ts';

// Longer than it takes from opening the sign-in to asking for the code.
const secondsToAnswer = 30 * 60;

const key = remembered('challengeKey', () => randomBytes(32).toString('base64url'));

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');
const sign = (content: string) => createHmac('sha256', key.value).update(content).digest('base64url');
const secondsNow = () => Math.floor(Date.now() / 1000);

/** A token that the app has to answer before a code is sent by SMS. */
export function makeChallenge(): string {
  const claims = {
    CustomerJson: { Number: randomInt(1, 1_000_000) },
    exp: secondsNow() + secondsToAnswer,
  };
  const content = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
  return `${content}.${sign(content)}`;
}

/** Whether the token is our own, still good, and rightly answered. */
export function checkChallenge(token: string, answer: number): boolean {
  const [header, claims = '', signature, ...rest] = token.split('.');
  if (rest.length || signature !== sign(`${header}.${claims}`)) return false;
  const { exp } = JSON.parse(Buffer.from(claims, 'base64url').toString());
  return secondsNow() < exp && answer === qaD(token);
}
