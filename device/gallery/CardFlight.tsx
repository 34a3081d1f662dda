/*
 * Plays the card animation on demand. The button sets StartAnimation, and the animation answers
 * through RedirectTo, which here changes the button's label instead of leading to another page.
 */
import { useSignal } from '@preact/signals';
import { CardAnimation } from '../../src/components/cardAnimation/CardAnimation.tsx';
import { LayoutBlank } from '../../src/components/layouts/LayoutBlank.tsx';
import { texts } from '../../src/runtime/values/texts.ts';

const t = texts({
  'pl-PL': { title: 'Twoja karta jest gotowa', start: 'Zaczynamy', done: 'Gotowe' },
  'en-001': { title: 'Your card is ready', start: 'Let’s start', done: 'Done' },
});

export function CardFlight() {
  // Never goes back to false, so a second press changes nothing; a replay needs a new mount.
  const isStarted = useSignal(false);
  const isDone = useSignal(false);
  return (
    <LayoutBlank>
      <div class="stack">
        <h1>{t.title}</h1>
        <CardAnimation StartAnimation={isStarted.value} RedirectTo={() => (isDone.value = true)} />
        <button type="button" class="btn btn-primary" onClick={() => (isStarted.value = true)}>
          {isDone.value ? t.done : t.start}
        </button>
      </div>
    </LayoutBlank>
  );
}
