import { untracked } from '@preact/signals';
import { useRef } from 'preact/hooks';
import { Spoken } from '../../components/messages/Spoken.tsx';
import { useData } from '../../runtime/calls/useData.ts';
import { useComingBack } from '../../runtime/navigation/useComingBack.ts';
import { texts } from '../../runtime/values/texts.ts';
import { background } from '../../runtime/work/run.ts';
import type { ReceiptKey } from '../details/ReceiptOnShow.ts';
import { MoreReceipts } from './MoreReceipts.tsx';
import { ReceiptListEmpty } from './ReceiptListEmpty.tsx';
import { ReceiptMonth } from './ReceiptMonth.tsx';
import type { ReceiptPages } from './ReceiptPages.ts';
import { ReceiptsSkeleton } from './ReceiptsSkeleton.tsx';
import './receiptList.css';
import { useScrollEnd } from './useScrollEnd.ts';

interface ReceiptMainListProps {
  pages: InstanceType<typeof ReceiptPages>;
  ClickItem?(receipt: ReceiptKey): unknown;
}

const t = texts({
  'pl-PL': { shown: (receipts: number) => `Paragony na liście: ${receipts}` },
  'en-001': { shown: (receipts) => `Receipts on the list: ${receipts}` },
});

/** The customer's electronic receipts by month, the newest first. */
export function ReceiptMainList({ pages, ClickItem }: ReceiptMainListProps) {
  const { ReceiptsList, isComplete, hasFailed, IsDataLoading } = pages;
  const end = useRef<HTMLDivElement>(null);
  useData(() => untracked(pages.start), { keep: 'has receipts' });
  useComingBack(() => pages.ReceiptsList.peek() && background('new receipts', pages.refresh));
  useScrollEnd(end, pages.OnScrollEnding);

  if (!ReceiptsList.value) return <ReceiptsSkeleton />;
  return (
    <div class="receipt-list">
      {ReceiptsList.value.map((month) => (
        <ReceiptMonth key={month.MonthName} {...month} ClickItem={ClickItem} />
      ))}
      {!ReceiptsList.value.length && <ReceiptListEmpty isComplete={isComplete.value} />}
      <Spoken>{t.shown(ReceiptsList.value.flatMap(({ List }) => List).length)}</Spoken>
      <div ref={end}>
        {!isComplete.value && (
          <MoreReceipts
            IsDataLoading={IsDataLoading.value}
            hasFailed={hasFailed.value}
            SeeMoreOnClick={pages.NextPage}
          />
        )}
      </div>
    </div>
  );
}
