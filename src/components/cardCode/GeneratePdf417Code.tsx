import { useSignal } from '@preact/signals';
import { useContext, useEffect, useId, useRef } from 'preact/hooks';
import { OwnPlace } from '../../runtime/navigation/OwnPlace.ts';
import { useComingBack } from '../../runtime/navigation/useComingBack.ts';
import { texts } from '../../runtime/values/texts.ts';
import { forPlace } from '../../runtime/work/run.ts';
import './cardCode.css';

const t = texts({ 'pl-PL': { code: 'Kod do zeskanowania' }, 'en-001': { code: 'Code to scan' } });

interface GeneratePdf417CodeProps {
  /** The text in the code. An empty one leaves the last code on show. */
  Expression?: string;
  /** A code has been drawn. It stands in the element with this id. */
  OnEndingGenerate?(WidgetId: string): unknown;
}

/** Whether the code has the size of its room. While it is hidden, both sizes are 0. */
function fillsItsRoom(room: HTMLElement | null): boolean {
  const code = room?.querySelector('canvas');
  if (!room || !code) return true;
  const differences = [room.offsetWidth - code.offsetWidth, room.offsetHeight - code.offsetHeight];
  return differences.every((difference) => Math.abs(difference) <= 1);
}

/** The code that the till's scanner reads. */
export function GeneratePdf417Code({ Expression = '', OnEndingGenerate }: GeneratePdf417CodeProps) {
  const at = useContext(OwnPlace);
  const WidgetId = useId();
  const container = useRef<HTMLDivElement>(null);
  const isLoading = useSignal(true);
  const tries = useSignal(0);

  // Draws the code again when its text changes, or after another try.
  useEffect(() => {
    let isCurrent = true;
    const Generate = async () => {
      isLoading.value = true;
      if (Expression) {
        const { drawPdf417 } = await import('./drawPdf417.ts');
        if (!isCurrent || !container.current) return;
        drawPdf417(container.current, Expression);
      }
      isLoading.value = false;
      if (Expression) await OnEndingGenerate?.(WidgetId);
    };
    void forPlace(at, Generate);
    return () => {
      isCurrent = false;
    };
  }, [Expression, tries.value, at]);
  // Tries again when the shopper comes back, because `drawPdf417` may have failed to load.
  useComingBack(() => isLoading.peek() && tries.value++);
  // Draws it again when its room has changed, such as on a turned phone.
  useEffect(() => {
    const sizes = new ResizeObserver(() => !fillsItsRoom(container.current) && tries.value++);
    if (container.current) sizes.observe(container.current);
    return () => sizes.disconnect();
  }, []);

  return (
    <div class="qr-wrapper" aria-busy={isLoading.value}>
      <div class="qr-code" id={WidgetId} ref={container} role="img" aria-label={t.code} />
    </div>
  );
}
