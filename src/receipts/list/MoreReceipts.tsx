import { FailureCause } from '../../components/messages/FailureCause.tsx';
import { texts } from '../../runtime/values/texts.ts';

const t = texts({
  'pl-PL': {
    older: 'Pokaż starsze paragony',
    again: 'Spróbuj ponownie',
    failed: 'Starsze paragony się nie wczytały.',
  },
  'en-001': {
    older: 'Show older receipts',
    again: 'Try again',
    failed: 'The older receipts did not load.',
  },
});

interface MoreReceiptsProps {
  IsDataLoading: boolean;
  hasFailed: boolean;
  SeeMoreOnClick(): unknown;
}

/** The button below the last receipt that loads older ones. */
export const MoreReceipts = ({ IsDataLoading, hasFailed, SeeMoreOnClick }: MoreReceiptsProps) => (
  <div class="stack">
    <p role="status">
      {hasFailed && (
        <>
          {t.failed} <FailureCause />
        </>
      )}
    </p>
    <button type="button" class="btn" aria-busy={IsDataLoading} onClick={() => SeeMoreOnClick()}>
      {hasFailed ? t.again : t.older}
    </button>
  </div>
);
