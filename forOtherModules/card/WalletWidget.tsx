import { logTap } from '../../src/common/analytics/logTap.ts';
import { walletAmount } from '../../src/components/wallet/walletAmount.ts';
import { currentLocale } from '../../src/runtime/values/texts.ts';
import type { Onward } from '../../src/runtime/work/Way.ts';

interface WalletWidgetProps {
  CustomerName?: string;
  CustomerWalletAmount?: number;
  UserClicked?(): Onward;
}

/** The balance of a wallet, as a button. */
export function WalletWidget({ CustomerName, CustomerWalletAmount = 0, UserClicked }: WalletWidgetProps) {
  const language = currentLocale.value === 'pl-PL' ? 'PL' : 'EN';
  const onClick = () => {
    logTap('WalletWidgetClick');
    return UserClicked?.();
  };
  return (
    <button type="button" class="btn" onClick={onClick}>
      {CustomerName} <b>{walletAmount(String(CustomerWalletAmount), language, false)}</b>
    </button>
  );
}
