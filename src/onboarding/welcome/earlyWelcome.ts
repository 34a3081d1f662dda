/*
 * The first script of all, which stands in the page itself. Before anything else has loaded it shows a customer
 * the welcome section with the card, as the app has left it for this moment.
 */

import { decipher } from '../../platform/cipher.ts';
import { cipherKey } from '../../platform/cipherKey.ts';
import { longInteger, text } from '../../runtime/values/fields.ts';
import { customersKeys, quickCopy } from '../../runtime/values/quickCopy.ts';
import type { Wish } from './keptWelcome.ts';

const place = document.createElement('div');
place.className = 'early-welcome';
let wish: Wish | undefined;
let isOver = false;

function showCard(): void {
  const page = place.querySelector('template')?.content;
  const code = place.querySelector('.card-code');
  if (!page || !code) return;
  page.querySelector('.card-code')?.replaceWith(code);
  place.replaceChildren(page);
}

/** Whoever taps before the app is there gets the card at once, and anything else as soon as it is. */
place.addEventListener('click', ({ target }) => {
  const button = (target as Element).closest('button');
  if (!button) return;
  wish = button.matches('.card-face') ? 'card' : 'offers';
  if (wish === 'card') showCard();
  else button.setAttribute('aria-busy', 'true');
});

const nextTask = () => new Promise((resolve) => setTimeout(resolve));
const nextFrame = () => new Promise(requestAnimationFrame);

async function show(): Promise<void> {
  // The phone takes longest to find the key, and looks for it while the page goes on.
  await Promise.race([cipherKey(), nextTask()]);
  const [user, owner] = ['UserId', 'OwnerId'].map((name) => quickCopy.read(`Session.${name}`, longInteger()));
  const kept = quickCopy.read(`${customersKeys}Welcome.Page`, text());
  if (!user || user !== owner || !kept || location.pathname !== '/') return;
  const page = await decipher(kept);
  if (isOver) return;
  place.innerHTML = page;
  document.body.append(place);
  await nextFrame();
  await nextTask();
}

globalThis.earlyWelcome = {
  // Without it the app itself shows the card, a little later.
  isPainted: show().catch(() => {}),
  end() {
    isOver = true;
    place.remove();
    const wished = wish;
    wish = undefined;
    return wished;
  },
};
