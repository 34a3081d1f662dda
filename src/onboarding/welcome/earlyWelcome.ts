/*
 * The first script of all, which stands in the page itself. Before anything else has loaded it shows a customer
 * the welcome section with the card, as the app has left it for this moment.
 */
import './findKey.ts';
import { isSignedIn, ownerOfData, signedInUser } from '../../runtime/calls/session.ts';
import { decipher } from '../../store/customer/cardNumberCipher.ts';
import { keptWelcome, type Wish } from './keptWelcome.ts';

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

const nextFrame = () => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));

async function show(): Promise<void> {
  const isOwn = isSignedIn() && ownerOfData.value === signedInUser.value;
  if (!isOwn || !keptWelcome.Page.value || location.pathname !== '/') return;
  const page = await decipher(keptWelcome.Page.value);
  if (isOver) return;
  place.innerHTML = page;
  document.body.append(place);
  await nextFrame();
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
