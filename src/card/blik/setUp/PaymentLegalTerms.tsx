import { Layout_Zivrana } from '../../../components/layouts/Layout_Zivrana.tsx';
import { InjectHTML } from '../../../components/receivedText/InjectHTML.tsx';
import { useData } from '../../../runtime/calls/useData.ts';
import { back } from '../../../runtime/navigation/navigation.ts';
import { texts } from '../../../runtime/values/texts.ts';
import { GetPaymentLegalTerms } from '../blikCalls.ts';

const t = texts({
  'pl-PL': { title: 'Regulamin płatności Tpay' },
  'en-001': { title: 'Regulations of Tpay payments' },
});

export function PaymentLegalTerms() {
  const terms = useData(GetPaymentLegalTerms);
  return (
    <Layout_Zivrana title={t.title} EventHeaderLeft={back}>
      <InjectHTML HTML={terms.value?.LegalDocument.TextContent} />
    </Layout_Zivrana>
  );
}
