import { useSignal } from '@preact/signals';
import { GeneratePdf417Code } from '../../components/cardCode/GeneratePdf417Code.tsx';
import { cardCopy } from '../../store/customer/cardCopy.ts';
import { Zivrana } from '../../store/Zivrana.ts';

interface CodePictureProps {
  text: string;
  /** Its picture stands in for it at the next start. */
  isKept?: boolean;
}

/** The card's code. Until it is drawn, the picture that was kept of it the last time stands in its place. */
export function CodePicture({ text, isKept }: CodePictureProps) {
  const isDrawn = useSignal(false);
  const GeneratePdf417CodeOnEndingGenerate = (WidgetId: string) => {
    isDrawn.value = true;
    // A code that also pays is another one each time.
    if (isKept && !cardCopy.IsBlikFullSetUp.peek()) Zivrana.QRImage.value ||= pictureOf(WidgetId);
  };
  const kept = isKept && Zivrana.QRImage.value;
  return (
    <div class="card-code">
      {!isDrawn.value && kept && (
        // As many pixels of the display as it was drawn with: only these have sharp edges.
        <img srcset={`data:image/png;base64,${kept} ${devicePixelRatio}x`} alt="" />
      )}
      <GeneratePdf417Code Expression={text} OnEndingGenerate={GeneratePdf417CodeOnEndingGenerate} />
    </div>
  );
}

/** Small enough to be kept as text: black and white, and no larger than it is shown. */
const pictureOf = (WidgetId: string): string =>
  document.getElementById(WidgetId)?.querySelector('canvas')?.toDataURL().split(',')[1] ?? '';
