import { effect } from '@preact/signals-core';
import { cardCopy } from '../../phoneData/customer/cardCopy.ts';
import { safePlace } from '../../platform/files/safePlace.ts';
import { signedInUser } from '../../runtime/calls/session.ts';
import { customersKeys } from '../../runtime/values/quickCopy.ts';
import { currentLocale } from '../../runtime/values/texts.ts';
import { later } from '../../runtime/work/run.ts';

/** The phone may clear the page's storage. With these copies the card still works, and the customer is known. */
const session = 'Session.UserId';
const names = [
  session,
  'Session.OwnerId',
  'Language.Locale',
  'Zivrana.LanguageId',
  ...Object.keys(cardCopy).map((name) => `${customersKeys}Card.${name}`),
];

/** Brings back what was cleared. The page then begins anew, since it has read its storage already. */
export async function restoreSafeCopies(): Promise<void> {
  if (localStorage.getItem(session)) return;
  const place = await safePlace();
  const kept = await Promise.all(names.map(async (name) => [name, await place?.read(name)] as const));
  // There was no signed-in customer.
  if (!kept.some(([name, text]) => name === session && Number(text))) return;
  for (const [name, text] of kept) if (text) localStorage.setItem(name, text);
  location.reload();
  await new Promise(() => {});
}

async function makeSafeCopies(): Promise<void> {
  const place = await safePlace();
  for (const name of names) await place?.write(name, localStorage.getItem(name) ?? '');
}

/** Copies whenever the customer, the language or the card changes. */
export const keepSafeCopies = () =>
  effect(() => {
    for (const variable of [signedInUser, currentLocale, ...Object.values(cardCopy)]) variable.value;
    later('makeSafeCopies', makeSafeCopies);
  });
