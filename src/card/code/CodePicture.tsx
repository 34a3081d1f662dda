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
  /** Stores the picture, and shows it at the next start until the code is drawn. */
  isKept?: boolean;
}

/** The card's code. Until it is drawn, the picture that was stored the last time is shown. */
export function CodePicture({ text, isKept }: CodePictureProps) {
  const isDrawn = useSignal(false);
  const kept = useKeptPicture(isKept);
  const onDrawn = (WidgetId: string) => {
    isDrawn.value = true;
    // Only a code without a payment is stored: with one, it differs each time.
    if (isKept && text === knownText(cardCopy.CardNumber.peek()))
      background('keep the picture', () => keepPicture(WidgetId));
  };
  return (
    <div class="card-code">
      {!isDrawn.value && kept.value && <KeptPicture picture={kept.value} />}
      <GeneratePdf417Code Expression={text} OnEndingGenerate={onDrawn} />
    </div>
  );
}

/** The picture reveals the card's number, so it is stored enciphered as well. */
async function keepPicture(WidgetId: string): Promise<void> {
  const code = document.getElementById(WidgetId)?.querySelector('canvas');
  if (!code || (Zivrana.QRImage.peek() && !hasOtherSize(code))) return;
  const number = cardCopy.CardNumber.peek();
  const picture = await OfferAdd(pictureOf(code));
  // Meanwhile another customer may have signed in.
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

/** WebP without loss takes a fifth of PNG. Browsers that cannot write it answer with PNG. */
const pictureOf = (code: HTMLCanvasElement): string => code.toDataURL('image/webp', 1).split(',')[1] ?? '';

/** Whether the stored picture has another size than the code has now, such as one from an older version of the app. */
function hasOtherSize(code: HTMLCanvasElement): boolean {
  const picture = code.closest('.card-code')?.querySelector('img');
  return !!picture && Math.abs(picture.naturalWidth - code.width / devicePixelRatio) > 1;
}
