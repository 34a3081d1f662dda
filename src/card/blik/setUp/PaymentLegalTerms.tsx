import { InjectHTML } from '../../../components/receivedText/InjectHTML.tsx';
import { previousScreen } from '../../../runtime/navigation.ts';
import { texts } from '../../../runtime/texts.ts';
import { useData } from '../../../runtime/useData.ts';
import { OfflineDataSyncEvents } from '../../../shell/sync/OfflineDataSyncEvents.tsx';
import { Layout_Zivrana } from '../../../theme/layouts/Layout_Zivrana.tsx';
import { GetPaymentLegalTerms } from '../blikCalls.ts';

const t = texts({
  'pl-PL': { title: 'Regulamin płatności Tpay' },
  'en-001': { title: 'Regulations of Tpay payments' },
});

export function PaymentLegalTerms() {
  const terms = useData(GetPaymentLegalTerms);
  return (
    <Layout_Zivrana title={t.title} EventHeaderLeft={previousScreen}>
      <OfflineDataSyncEvents />
      <InjectHTML HTML={terms.value?.LegalDocument.TextContent} />
    </Layout_Zivrana>
  );
}
