import { useSignal, useSignalEffect } from '@preact/signals';
import { GeneratePdf417Code } from '../../components/cardCode/GeneratePdf417Code.tsx';
import { cardCopy } from '../../phoneData/customer/cardCopy.ts';
import { OfferAdd } from '../../phoneData/customer/cardNumberCipher.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { background } from '../../runtime/work/run.ts';
import { knownText, readStored } from './deciphered.ts';
import { KeptPicture } from './KeptPicture.tsx';

interface CodePictureProps {
  text: string;
  /** Its picture stands in for it at the next start. */
  isKept?: boolean;
}

/** The card's code. Until it is drawn, the picture that was kept of it the last time stands in its place. */
export function CodePicture({ text, isKept }: CodePictureProps) {
  const isDrawn = useSignal(false);
  const kept = useKeptPicture(isKept);
  const GeneratePdf417CodeOnEndingGenerate = (WidgetId: string) => {
    isDrawn.value = true;
    // A code that also pays is another one each time.
    if (isKept && text === knownText(cardCopy.CardNumber.peek()))
      background('keep the picture', () => keepPicture(WidgetId));
  };
  return (
    <div class="card-code">
      {!isDrawn.value && kept.value && <KeptPicture picture={kept.value} />}
      <GeneratePdf417Code Expression={text} OnEndingGenerate={GeneratePdf417CodeOnEndingGenerate} />
    </div>
  );
}

/** It shows the number as well as the digits do, so it is stored no more openly than they are. */
async function keepPicture(WidgetId: string): Promise<void> {
  const code = document.getElementById(WidgetId)?.querySelector('canvas');
  if (!code || (Zivrana.QRImage.peek() && !hasOtherSize(code))) return;
  const number = cardCopy.CardNumber.peek();
  const picture = await OfferAdd(pictureOf(code));
  // Meanwhile it may have become another customer's card.
  if (cardCopy.CardNumber.peek() === number) Zivrana.QRImage.value = picture;
}

function useKeptPicture(isKept = false) {
  const picture = useSignal(isKept ? knownText(Zivrana.QRImage.peek()) : '');
  useSignalEffect(() => {
    const stored = isKept ? Zivrana.QRImage.value : '';
    background('show the kept picture', async () => {
      const found = await readStored(stored);
      if (Zivrana.QRImage.peek() === stored) picture.value = found;
    });
  });
  return picture;
}

/** Small enough to be kept as text. Without any loss, WebP takes a fifth of PNG, which others give instead. */
const pictureOf = (code: HTMLCanvasElement): string => code.toDataURL('image/webp', 1).split(',')[1] ?? '';

/** Whether the picture that has stood in for the code was drawn for another room, such as that of an older version. */
function hasOtherSize(code: HTMLCanvasElement): boolean {
  const picture = code.closest('.card-code')?.querySelector('img');
  return !!picture && Math.abs(picture.naturalWidth - code.width / devicePixelRatio) > 1;
}
