import { AgainButton } from '../../components/messages/AgainButton.tsx';
import { BlankSlate } from '../../components/messages/BlankSlate.tsx';
import { FailureCause } from '../../components/messages/FailureCause.tsx';
import { texts } from '../../runtime/values/texts.ts';

const t = texts({
  'pl-PL': {
    title: 'Nie udało się otworzyć paragonu',
    back: 'Przejdź do e-paragonów',
  },
  'en-001': {
    title: 'The receipt could not be opened',
    back: 'Go to your e-receipts',
  },
});

interface ReceiptErrorProps {
  Again?(): unknown;
  Back?(): unknown;
}

/** Shown in place of a receipt that could not be loaded. */
export const ReceiptError = ({ Again, Back }: ReceiptErrorProps) => (
  <BlankSlate
    icon="error"
    title={t.title}
    isFailure
    actions={
      <>
        <AgainButton again={() => Again?.()} />
        <button type="button" class="btn" onClick={() => Back?.()}>
          {t.back}
        </button>
      </>
    }
  >
    <p>
      <FailureCause />
    </p>
  </BlankSlate>
);
