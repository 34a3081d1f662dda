/*
 * Draws the loyalty wallet in one of four states: waiting, loaded, no campaign, or failed
 * download. The state of the first downloads decides whether stored content may be shown at all,
 * and the hook supplies that content with balances and language. At most one of the three blocks
 * in the body appears, because the page and the empty slate both need a finished fetch and exclude
 * each other.
 */
import { useContext, useEffect } from 'preact/hooks';
import { SaveEvent } from '../../common/analytics/SaveEvent.ts';
import { AgainButton } from '../../components/messages/AgainButton.tsx';
import { BlankSlate } from '../../components/messages/BlankSlate.tsx';
import { CustomerEventsType } from '../../model/events/CustomerEventsType.ts';
import { useWaiting } from '../../runtime/calls/waiting.ts';
import { OwnPlace } from '../../runtime/navigation/OwnPlace.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Page } from '../../shell/Page.tsx';
import { wayBackTo } from '../../shell/wayBackTo.ts';
import { firstFetch } from '../../sync/firstFetch.ts';
import { LA_Details } from './LA_Details.tsx';
import { useLoyaltyWallet } from './useLoyaltyWallet.ts';
import { fetchWallet, missingWallet, walletFetch } from './walletFetch.ts';

const t = texts({
  'pl-PL': { wallet: 'Portmonetka', none: 'Teraz nie ma żadnej akcji lojalnościowej' },
  'en-001': { wallet: 'Wallet', none: 'There is no loyalty campaign at the moment' },
});

/** The loyalty action's page, with what the customer has in both wallets. */
export function WalletDetailsScreen({ BackDestination }: { BackDestination: 'Home' | 'More' }) {
  const { content, balances, LanguageText } = useLoyaltyWallet();
  // The empty list makes this one view for each mounting, however often the screen is drawn again.
  useEffect(() => {
    SaveEvent({ CustomerEventTypeId: CustomerEventsType.view, Message: 'WalletPageView' });
  }, []);

  // Before the settings have come, it is not known whether there is a loyalty action.
  const fetch = walletFetch() ?? firstFetch('SyncValidityCustomSettings');
  useWaiting(useContext(OwnPlace), walletFetch);
  // Stored texts are held back while a download is outstanding or has failed, so they do not
  // appear beside balances that have not come yet.
  const page = fetch ? undefined : content.value?.PageStr;
  // The second half covers the time after the download in which the phone's own tables are still
  // being read. Without it the empty slate would show before the texts are there.
  const isAwaited = fetch === 'awaited' || !content.settled.value;
  const isEmpty = !fetch && !isAwaited && !page;
  // The title is false while waiting, then the action's own, or the plain word if that is empty or
  // there is no page.
  return (
    <Page
      title={!isAwaited && (page?.Page_Title || t.wallet)}
      page_title="WalletDetailsScreen"
      back={() => wayBackTo(BackDestination)}
    >
      {page && <LA_Details PageStr={page} WalletStr={balances} LanguageText={LanguageText} />}
      {isEmpty && <BlankSlate icon="wallet" title={t.none} />}
      {fetch === 'missing' && (
        <BlankSlate
          icon="wallet"
          title={missingWallet.title}
          isFailure
          actions={<AgainButton again={fetchWallet} />}
        />
      )}
    </Page>
  );
}
