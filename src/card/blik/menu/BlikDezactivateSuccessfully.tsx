import { useEffect } from 'preact/hooks';
import { cardCopy } from '../../../phoneData/customer/cardCopy.ts';
import { texts } from '../../../runtime/values/texts.ts';
import { background } from '../../../runtime/work/run.ts';
import { toMore } from '../../../shell/toSection.ts';
import { OfflineDataSync_OnCustomerSync } from '../../../sync/sequences.ts';
import { BlikPage } from '../BlikPage.tsx';
import { BlikMenu } from './BlikMenu.tsx';

const t = texts({
  'pl-PL': {
    title: 'Deaktywacja płatności BLIK',
    heading: 'Płatności BLIK są wyłączone',
    text: 'Twoja karta działa przy kasie jak dotąd.',
    done: 'Gotowe',
  },
  'en-001': {
    title: 'Deactivate BLIK payments',
    heading: 'BLIK payments are off',
    text: 'Your card still works at the till.',
    done: 'Done',
  },
});

export function BlikDezactivateSuccessfully() {
  useEffect(() => background('customer after switching payments off', OfflineDataSync_OnCustomerSync), []);
  // When the shopper comes back to this screen later, payments may be on again.
  if (cardCopy.IsBlikFullSetUp.value) return <BlikMenu />;
  return (
    <BlikPage
      title={t.title}
      page_title="BlikDezactivateSuccessfully"
      back={() => toMore()}
      icon="check"
      heading={t.heading}
      actions={[{ label: t.done, act: toMore }]}
    >
      <p>{t.text}</p>
    </BlikPage>
  );
}
