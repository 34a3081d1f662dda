/*
 * Draws two PDF417 codes, one of a short number and one of a long text, and lists the id that each
 * reports when it is drawn.
 */
import { useSignal } from '@preact/signals';
import { GeneratePdf417Code } from '../../src/components/cardCode/GeneratePdf417Code.tsx';
import { LayoutBlank } from '../../src/components/layouts/LayoutBlank.tsx';

const cardNumber = '2790012345678';
/**
 * The start takes 32 characters and the filler 6 times 33, which makes 230; the cut leaves exactly
 * 200.
 */
const payment = `1,${cardNumber},20270115T101530,${'aB3dE5fG7hJ9kL1mN2pQ4rS6tU8vW0xYz'.repeat(6)}`.slice(
  0,
  200,
);

export function CardCodes() {
  const drawn = useSignal('');
  const draw = (name: string) => (WidgetId: string) => {
    drawn.value += ` ${name}: ${WidgetId}`;
  };
  return (
    <LayoutBlank>
      <div class="stack">
        <h1>PDF417</h1>
        <GeneratePdf417Code Expression={cardNumber} OnEndingGenerate={draw('number')} />
        <GeneratePdf417Code Expression={payment} OnEndingGenerate={draw('payment')} />
        <output class="hint">{drawn}</output>
      </div>
    </LayoutBlank>
  );
}
