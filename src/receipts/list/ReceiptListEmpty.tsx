import { BlankSlate } from '../../components/messages/BlankSlate.tsx';
import { texts } from '../../runtime/values/texts.ts';

const t = texts({
  'pl-PL': {
    none: 'Nie masz jeszcze paragonów',
    how: 'Pokaż kartę przy kasie, a paragon znajdziesz tutaj.',
    noNew: 'Nie masz nowych paragonów',
    old: 'Starsze mogą być w archiwum.',
  },
  'en-001': {
    none: 'You have no receipts yet',
    how: 'Show your card at the till and you’ll find your receipt here.',
    noNew: 'You have no new receipts',
    old: 'Older ones may be in the archive.',
  },
});

/** Shown when the list is empty. Until the archive has been loaded, it speaks of new receipts only. */
export const ReceiptListEmpty = ({ isComplete }: { isComplete: boolean }) => (
  <BlankSlate icon="receipts" title={isComplete ? t.none : t.noNew}>
    <p>{isComplete ? t.how : t.old}</p>
  </BlankSlate>
);
