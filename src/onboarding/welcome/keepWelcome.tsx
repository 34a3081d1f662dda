import { effect } from '@preact/signals-core';
import { render, type VNode } from 'preact';
import { CardFace } from '../../card/CardFace.tsx';
import { CardNumber } from '../../card/code/CardNumber.tsx';
import { readStored } from '../../card/code/deciphered.ts';
import { KeptPicture } from '../../card/code/KeptPicture.tsx';
import { FirstPageCard } from '../../card/FirstPageCard.tsx';
import { cardCopy } from '../../phoneData/customer/cardCopy.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { encipher } from '../../platform/cipher.ts';
import { currentLocale } from '../../runtime/values/texts.ts';
import { background } from '../../runtime/work/run.ts';
import { keptWelcome } from './keptWelcome.ts';
import { WelcomePage } from './WelcomePage.tsx';

interface CardProps {
  digits: string;
  picture: string;
}

const nothing = () => undefined;

const FirstPage = ({ digits, picture }: CardProps) => (
  <div class="layout layout-blank layout-background-yellow welcome">
    <main class="content">
      <WelcomePage
        start={nothing}
        card={
          <FirstPageCard digits={digits} onClick={nothing}>
            <div class="card-code">
              <KeptPicture picture={picture} />
              <div class="qr-code" />
            </div>
          </FirstPageCard>
        }
      />
    </main>
  </div>
);

/**
 * The card's page, which `earlyWelcome.ts` shows after a tap on the card. It moves the code here from the first page,
 * and everything stands where the app will draw it.
 */
const CardPage = ({ digits }: Pick<CardProps, 'digits'>) => (
  <div class="layout">
    <header class="header">
      <div class="zivrana-header" />
    </header>
    <main class="content">
      <div class="virt-card">
        <CardFace>
          <div class="card-code" />
          <CardNumber digits={digits} />
        </CardFace>
      </div>
    </main>
  </div>
);

function markupOf(page: VNode): string {
  const place = document.createElement('div');
  render(page, place);
  const markup = place.innerHTML;
  render(null, place);
  return markup;
}

const markupFor = (card: CardProps) =>
  `${markupOf(<FirstPage {...card} />)}<template>${markupOf(<CardPage {...card} />)}</template>`;

/** Stores the welcome section for the next start, each time that the card or the language changes. */
export function keepWelcome(): void {
  effect(() => {
    const stored = [cardCopy.CardNumber.value, Zivrana.QRImage.value];
    currentLocale.value;
    background('keep the welcome section', async () => {
      const [digits, picture] = await Promise.all(stored.map(readStored));
      const page = digits && picture ? await encipher(markupFor({ digits, picture })) : '';
      // Meanwhile it may have become another customer's card.
      if (cardCopy.CardNumber.peek() === stored[0]) keptWelcome.Page.value = page;
    });
  });
}
