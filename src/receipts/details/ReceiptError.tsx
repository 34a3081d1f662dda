import { texts } from '../../runtime/values/texts.ts';
import { AgainButton } from '../../theme/messages/AgainButton.tsx';
import { BlankSlate } from '../../theme/messages/BlankSlate.tsx';

const t = texts({
  'pl-PL': {
    title: 'Nie udało się otworzyć paragonu',
    text: 'Spróbuj ponownie za chwilę.',
    back: 'Przejdź do e-paragonów',
  },
  'en-001': {
    title: 'The receipt could not be opened',
    text: 'Please try again in a moment.',
    back: 'Go to your e-receipts',
  },
});

interface ReceiptErrorProps {
  Again?(): unknown;
  Back?(): unknown;
}

/** Stands for a receipt that cannot be shown. */
export const ReceiptError = ({ Again, Back }: ReceiptErrorProps) => (
  <BlankSlate
    icon="error"
    title={t.title}
    actions={
      <>
        <AgainButton again={() => Again?.()} />
        <button type="button" class="btn" onClick={() => Back?.()}>
          {t.back}
        </button>
      </>
    }
  >
    <p>{t.text}</p>
  </BlankSlate>
);
