/*
 * Decides what stands in the wallet's place: nothing, a skeleton, a button that fetches again, or
 * the wallet itself. `HomeWallet` judges by the toggle and the state of the fetch, and only then
 * is `Wallet` mounted, which reads the stored texts, balances and customer. `WalletStrip` draws
 * the widget from them and keeps whether the popup is open.
 */
import { useSignal } from '@preact/signals';
import type { LoyaltyContent } from '../../card/wallet/loyaltyContent.ts';
import { useLoyaltyWallet } from '../../card/wallet/useLoyaltyWallet.ts';
import { fetchWallet, missingWallet, walletFetch } from '../../card/wallet/walletFetch.ts';
import { logPageView } from '../../common/analytics/logTap.ts';
import { SaveEvent } from '../../common/analytics/SaveEvent.ts';
import { useFeatureToggle } from '../../common/toggles/useFeatureToggle.ts';
import { LA_Popup } from '../../components/wallet/LA_Popup.tsx';
import { LA_Widget } from '../../components/wallet/LA_Widget.tsx';
import type { LanguageText } from '../../components/wallet/walletAmount.ts';
import { FeatureToggle } from '../../model/configuration/FeatureToggle.ts';
import { CustomerEventsType } from '../../model/events/CustomerEventsType.ts';
import type { WalletStrRec } from '../../model/offers/loyaltyActionRecords.ts';
import { GetLocalCustomer } from '../../phoneData/customer/LocalCustomer.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { useTimeout } from '../../runtime/work/timers.ts';
import { WalletDetailsScreen } from '../../screens/card.ts';
import './homeSection.css';

/** The customer's loyalty wallet. Its room is kept while it loads, so that nothing moves. */
export function HomeWallet() {
  // Only a definite `false` ends here. While the toggle is still unknown the code goes on, so that
  // the skeleton or the retry button can appear.
  const isOn = useFeatureToggle(FeatureToggle.LoayltyAction);
  if (isOn === false) return null;
  const fetch = walletFetch();
  if (fetch === 'awaited') return <AwaitedWallet />;
  // Without a session only the new sign-in helps, for which the section asks above.
  if (fetch === 'missing') return Zivrana.ForceRelogin.value ? null : <MissingWallet />;
  // With nothing left to fetch, an unknown toggle draws nothing rather than a wallet that may be
  // switched off.
  return isOn ? <Wallet /> : null;
}

const AwaitedWallet = () => (
  <div class="wallet-container">
    <span class="wallet-texts">
      <span class="skeleton" />
      <span class="skeleton" />
    </span>
  </div>
);

/**
 * The whole strip is the button and has the same container class as the skeleton, so a tap
 * anywhere on it fetches again.
 */
const MissingWallet = () => (
  <button type="button" class="wallet-container" onClick={fetchWallet}>
    <span class="wallet-texts">
      <b class="title-name">{missingWallet.title}</b>
      <span>{missingWallet.retry}</span>
    </span>
  </button>
);

function Wallet() {
  // `shown` holds what is left beside the content, the balances and `LanguageText`, and goes to
  // the strip as it is.
  const { content, ...shown } = useLoyaltyWallet();
  const customer = useData(GetLocalCustomer, { isOptional: true });
  // The view is recorded after 400 ms and only if the texts are there at that moment. If they come
  // later, this timer has recorded nothing.
  useTimeout(() => {
    if (content.value)
      SaveEvent({ CustomerEventTypeId: CustomerEventsType.view, Message: 'WalletWidgetView' });
  }, 400);
  const { value: texts } = content;
  // The hooks stand above these returns, so that every render calls them in the same order.
  // Without texts the skeleton stays while they are pending; afterwards the wallet draws nothing.
  if (!texts) return content.pending.value ? <AwaitedWallet /> : null;
  // The widget greets the customer by name, so it waits for that.
  if (!customer.settled.value) return <AwaitedWallet />;
  return <WalletStrip texts={texts} Widget_UserName={customer.value?.Firstname ?? ''} {...shown} />;
}

interface WalletStripProps {
  texts: LoyaltyContent;
  Widget_UserName: string;
  balances: WalletStrRec;
  LanguageText: LanguageText;
}

function WalletStrip({ texts, Widget_UserName, balances, LanguageText }: WalletStripProps) {
  const { WidgetStr, PopupStr } = texts;
  const isOpen = useSignal(false);
  // Serves the widget and the popup's close button alike. Only the change from closed to open
  // counts as a page view.
  const toggleWallet = () => {
    isOpen.value = !isOpen.value;
    if (isOpen.value) logPageView('Zivranaloteria');
  };
  // The stored texts and `LA_Widget` spell this field differently. It is taken out under the one
  // name and passed on under the other; without that the widget would miss its second text.
  const { Widget_SecondaryText: Wifget_SecondaryText, ...widget } = WidgetStr;
  return (
    <>
      <LA_Widget
        WidgetStr={{ ...widget, Wifget_SecondaryText, Widget_UserName }}
        WalletStr={balances}
        LanguageText={LanguageText}
        OnClick={toggleWallet}
      />
      {isOpen.value && (
        <LA_Popup
          PopupStr={PopupStr}
          WalletStr={balances}
          LanguageText={LanguageText}
          CloseWallet={toggleWallet}
          DetailsClicked={() => to(WalletDetailsScreen, { BackDestination: 'Home' })}
        />
      )}
    </>
  );
}
