import { useEffect } from 'preact/hooks';
import { SaveEvent } from '../../src/common/analytics/SaveEvent.ts';
import { CustomerEventsType } from '../../src/model/events/CustomerEventsType.ts';
import { texts } from '../../src/runtime/values/texts.ts';

const t = texts({ 'pl-PL': { wallet: 'Wirtualny portfel' }, 'en-001': { wallet: 'Virtual Wallet' } });

/** The heading of a wallet. It notes that it was seen. */
export function WalletDetails() {
  useEffect(() => SaveEvent({ CustomerEventTypeId: CustomerEventsType.view, Message: 'WalletDetails' }), []);
  return <h2>{t.wallet}</h2>;
}
