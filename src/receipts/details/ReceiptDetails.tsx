import { useModel } from '@preact/signals';
import { useContext, useEffect } from 'preact/hooks';
import { logPageView } from '../../common/analytics/logTap.ts';
import { momentText } from '../../common/longDates.ts';
import { ContactUs } from '../../components/ContactUs.tsx';
import { ReceiptDetailsDTORec } from '../../model/receipts/ReceiptDetailsDTORec.ts';
import { useWaiting } from '../../runtime/calls/waiting.ts';
import { OwnPlace } from '../../runtime/navigation/OwnPlace.ts';
import { texts } from '../../runtime/values/texts.ts';
import { forPlace } from '../../runtime/work/run.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { type ReceiptKey, ReceiptOnShow, type ReceiptOnShowEvents } from './ReceiptOnShow.ts';
import { ReceiptProducts } from './ReceiptProducts.tsx';
import { ReceiptSums } from './ReceiptSums.tsx';
import { Savings } from './Savings.tsx';
import './receiptDetails.css';

const t = texts({
  'pl-PL': {
    complain: 'Zgłoś problem z paragonem',
    again: 'Zgłoszenie się nie wczytało. Spróbuj ponownie',
  },
  'en-001': {
    complain: 'Report a problem with this receipt',
    again: 'The report did not load. Try again',
  },
});

interface ReceiptDetailsProps extends ReceiptKey, ReceiptOnShowEvents {
  EventCustomerSupport?(
    ReceiptsId_out: string,
    ReceiptDetailsDTO: ReceiptDetailsDTORec,
    ItemsId_out: number,
    ItemType_Out: number,
  ): Onward;
}

/** One receipt: what was bought where, what it cost and what was saved. */
export function ReceiptDetails({ EventCustomerSupport, ...props }: ReceiptDetailsProps) {
  const { ReceiptsId, IsArchive, FiscalDateFromMainLIst } = props;
  const at = useContext(OwnPlace);
  const receipt = useModel(() => new ReceiptOnShow(props));
  const { details, supportLink, isTopicMissing, show } = receipt;
  useWaiting(at, () => (details.value ? undefined : 'awaited'));
  useEffect(() => logPageView('TransactionDetail'), []);
  useEffect(() => {
    void forPlace(at, () => show({ ReceiptsId, IsArchive, FiscalDateFromMainLIst }));
  }, [at, show, ReceiptsId, IsArchive, FiscalDateFromMainLIst]);

  const { ReceiptDetailsDTO, Store } = details.value ?? {};
  const CustomerSupportOnClick = async () => {
    if (isTopicMissing.peek())
      await receipt.askForSupportLink({ ReceiptsId, IsArchive, FiscalDateFromMainLIst });
    const { ItemId, ItemType } = supportLink.peek();
    return ItemId
      ? EventCustomerSupport?.(ReceiptsId, ReceiptDetailsDTO ?? ReceiptDetailsDTORec(), ItemId, ItemType)
      : undefined;
  };
  return (
    <div class="stack">
      <div>
        <b>{momentText(FiscalDateFromMainLIst)}</b>
        <p class="receipt-store">{[Store?.Street, Store?.City].filter(Boolean).join(', ')}</p>
      </div>
      {ReceiptDetailsDTO ? (
        <>
          {/* In an element of their own, because the strip has its own distance to the products. */}
          <div>
            <Savings Discount={ReceiptDetailsDTO.Discount} />
            <ReceiptProducts items={ReceiptDetailsDTO.PositionItems} />
          </div>
          <ReceiptSums {...ReceiptDetailsDTO} />
          {/* These come with the products: below a placeholder, they would move when it gives way. */}
          <button
            type="button"
            class="btn"
            disabled={!supportLink.value.ItemId && !isTopicMissing.value}
            onClick={CustomerSupportOnClick}
          >
            {isTopicMissing.value ? t.again : t.complain}
          </button>
          <hr />
          <ContactUs />
        </>
      ) : (
        <div class="skeleton receipt-products" />
      )}
    </div>
  );
}
