import { moneyText } from '../../common/amountText.ts';
import { DateToLongDayAndMonthText } from '../../common/longDates.ts';
import { texts } from '../../runtime/values/texts.ts';
import { StoreInfoLine } from '../../stores/StoreInfoLine.tsx';
import type { ReceiptKey } from '../details/ReceiptOnShow.ts';
import './receiptList.css';
import type { ItemReceiptRec, ReceiptMonthGroupRec } from './receiptListRecords.ts';

const t = texts({ 'pl-PL': { saved: 'Oszczędność' }, 'en-001': { saved: 'Saved' } });

interface Events {
  ClickItem?(receipt: ReceiptKey): unknown;
}

/** A month's receipts under its name. */
export const ReceiptMonth = ({ MonthName, TotalPromo, List, ClickItem }: ReceiptMonthGroupRec & Events) => (
  <section class="receipt-month">
    <h2>{MonthName}</h2>
    <p hidden>
      {t.saved} {moneyText(TotalPromo)}
    </p>
    <ul class="list">
      {List.map((receipt) => (
        <ReceiptRow key={receipt.Id} {...receipt} ClickItem={ClickItem} />
      ))}
    </ul>
  </section>
);

function ReceiptRow({ Id, IsArchive, DateTimeText, Store, Amount, ClickItem }: ItemReceiptRec & Events) {
  const OnClick = () => ClickItem?.({ ReceiptsId: Id, IsArchive, FiscalDateFromMainLIst: DateTimeText });
  const [day = '', time] = DateTimeText.split(' ');
  return (
    <li>
      <button type="button" onClick={OnClick}>
        <span class="receipt-row">
          <b>
            {DateToLongDayAndMonthText(day)}, {time}
          </b>
          <b>{moneyText(Amount)}</b>
          <small>
            <StoreInfoLine StoreNumber={Number(Store)} />
          </small>
        </span>
      </button>
    </li>
  );
}
