import { render } from 'preact';
import { CardButton } from '../../card/CardButton.tsx';
import { decipher } from '../../card/code/deciphered.ts';
import { KeptPicture } from '../../card/code/KeptPicture.tsx';
import { isSignedIn, ownerOfData, signedInUser } from '../../runtime/calls/session.ts';
import { cardCopy } from '../../store/customer/cardCopy.ts';
import { Zivrana } from '../../store/Zivrana.ts';
import '../../components/cardCode/cardCode.css';
import '../../theme/layouts/layout.css';
import './earlyWelcome.css';
import './welcome.css';
import { WelcomePage } from './WelcomePage.tsx';

type Wish = 'card' | 'offers';

let place: HTMLElement | undefined;
let wish: Wish | undefined;
let isOver = false;

/** Whoever taps before the app is there gets what they have asked for as soon as it is. */
const wishFor = (wanted: Wish) => () => {
  wish = wanted;
  place?.querySelector('.btn-primary')?.setAttribute('aria-busy', String(wanted === 'offers'));
};

interface EarlyWelcomeProps {
  digits: string;
  picture: string;
}

const EarlyWelcome = ({ digits, picture }: EarlyWelcomeProps) => (
  <div class="layout layout-blank layout-background-yellow welcome">
    <main class="content">
      <WelcomePage
        start={wishFor('offers')}
        card={
          <CardButton digits={digits} onClick={wishFor('card')}>
            <div class="card-code">
              <KeptPicture picture={picture} />
              <div class="qr-code" />
            </div>
          </CardButton>
        }
      />
    </main>
  </div>
);

/** Shows a customer's welcome section with the card before anything else has loaded. Says whether it does. */
export async function showEarlyWelcome(): Promise<boolean> {
  const isOwn = isSignedIn() && ownerOfData.value === signedInUser.value;
  if (!isOwn || location.pathname !== '/') return false;
  const stored = [cardCopy.CardNumber.value, Zivrana.QRImage.value];
  const [digits, picture] = await Promise.all(stored.map(decipher));
  if (!digits || !picture || isOver) return false;
  place = document.body.appendChild(document.createElement('div'));
  place.className = 'early-welcome';
  render(<EarlyWelcome digits={digits} picture={picture} />, place);
  return true;
}

/** The app's own first screen stands. Gives what the shopper has asked for meanwhile. */
export function endEarlyWelcome(): Wish | undefined {
  isOver = true;
  place?.remove();
  place = undefined;
  const wished = wish;
  wish = undefined;
  return wished;
}
