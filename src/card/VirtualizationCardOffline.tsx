import { useLayoutEffect } from 'preact/hooks';
import { LayoutBlank } from '../components/layouts/LayoutBlank.tsx';
import { back } from '../runtime/navigation/navigation.ts';
import { texts } from '../runtime/values/texts.ts';
import { holdDisplay } from '../runtime/work/whereabouts.ts';
import { barTexts } from '../shell/bars/barTexts.ts';
import { ChosenCard } from './ChosenCard.tsx';

const t = texts({ 'pl-PL': { close: 'Zamknij' }, 'en-001': { close: 'Close' } });

/** The card without anything around it, for pages without a menu, and for failures of the app or its connection. */
export function VirtualizationCardOffline({ EnableCloseButton }: { EnableCloseButton: boolean }) {
  useLayoutEffect(holdDisplay, []);
  return (
    <LayoutBlank name={barTexts.card}>
      <div class="card-alone">
        <ChosenCard />
        {EnableCloseButton && (
          <button type="button" class="btn" onClick={back}>
            {t.close}
          </button>
        )}
      </div>
    </LayoutBlank>
  );
}
