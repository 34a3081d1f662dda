import { useModel } from '@preact/signals';
import { useEffect } from 'preact/hooks';
import { logPageView } from '../common/analytics/logTap.ts';
import { ScreenErrorType } from '../model/events/ScreenErrorType.ts';
import { HomeSection } from '../model/HomeSection.ts';
import type { ServiceResponseRec } from '../model/ServiceResponseRec.ts';
import { to } from '../runtime/navigation/navigation.ts';
import { useComingBack } from '../runtime/navigation/useComingBack.ts';
import { useKept } from '../runtime/navigation/useKept.ts';
import { texts } from '../runtime/values/texts.ts';
import type { Onward } from '../runtime/work/Way.ts';
import { Form } from '../screens/service.ts';
import { ErrorScreen } from '../screens/shell.ts';
import { ZivranaCustomLayout_pollit } from '../shell/bars/ZivranaCustomLayout_pollit.tsx';
import { requireConnection } from '../sync/requireConnection.ts';
import { ReceiptDetails } from './details/ReceiptDetails.tsx';
import { ReceiptError } from './details/ReceiptError.tsx';
import { ReceiptMainList } from './list/ReceiptMainList.tsx';
import { ReceiptPages, type ReceiptsSoFar } from './list/ReceiptPages.ts';
import { OpenReceipt } from './OpenReceipt.ts';
import { ReceiptPopup } from './ReceiptPopup.tsx';

const t = texts({ 'pl-PL': { title: 'Paragony' }, 'en-001': { title: 'Receipts' } });

interface RecepitListWidgetProps {
  /** Where the header's back control leads. */
  BackDestination: 'Home' | 'Help';
  OnClickBottomItem?(SelectedSection: HomeSection): Onward;
  SectionLoaded?(): unknown;
}

const ReceiptMainListErrorHandler = ({ Message }: ServiceResponseRec) => {
  const ScreenErrorTypeId = ScreenErrorType.HistoryTransactions;
  return to(ErrorScreen, {
    ScreenErrorTypeId,
    ExceptionMessage: Message,
    ErrorType: ScreenErrorTypeId,
  });
};

/** The main screen's section of electronic receipts. */
export function RecepitListWidget(props: RecepitListWidgetProps) {
  const { BackDestination, OnClickBottomItem, SectionLoaded } = props;
  const opened = useModel(() => new OpenReceipt());
  const list = useKept<ReceiptsSoFar | undefined>('receipts', undefined);
  const pages = useModel(() => new ReceiptPages(ReceiptMainListErrorHandler, list));
  useEffect(() => {
    logPageView('Transactions');
    SectionLoaded?.();
  }, []);

  const EventHeaderLeft = () => {
    const section = BackDestination === 'Help' ? 'More' : 'Home';
    logPageView(section);
    return OnClickBottomItem?.(HomeSection[section]);
  };
  const receipt = opened.receipt.value;
  // Tries again when the customer comes back to a receipt that had failed.
  useComingBack(() => receipt && opened.IsDetailsError.peek() && opened.open(receipt));
  return (
    <ZivranaCustomLayout_pollit
      title={t.title}
      ActiveItem={HomeSection.Transaction}
      EventHeaderLeft={EventHeaderLeft}
      OnClickBottomItem={OnClickBottomItem}
      OnPullToRefresh={pages.refresh}
    >
      <div aria-busy={pages.IsDataLoading.value}>
        <ReceiptMainList pages={pages} ClickItem={opened.open} />
      </div>
      {receipt && (
        <ReceiptPopup
          onDownload={opened.IsDetailsError.value ? undefined : opened.DownloadReceiptsPdfClick}
          onClose={opened.close}
        >
          {opened.IsDetailsError.value ? (
            <ReceiptError Again={() => opened.open(receipt)} Back={opened.close} />
          ) : (
            <ReceiptDetails
              {...receipt}
              ErrorHandler={opened.ReceiptDetailsErrorHandler}
              EventCustomerSupport={(ReceiptsId, _receipt, ItemId) => {
                // Without a connection the form cannot open, so the receipt stays.
                requireConnection();
                return to(Form, { ItemId, ReceiptsId, IsArchive: receipt.IsArchive });
              }}
            />
          )}
        </ReceiptPopup>
      )}
    </ZivranaCustomLayout_pollit>
  );
}
