import { useSignal, useSignalEffect } from '@preact/signals';
import { useContext, useEffect, useLayoutEffect } from 'preact/hooks';
import { CardAtStart } from '../../card/CardAtStart.tsx';
import { AddAnalyticsLog } from '../../common/analytics/AddAnalyticsLog.ts';
import { logPageView } from '../../common/analytics/logTap.ts';
import { GetLocalCustomer } from '../../phoneData/customer/LocalCustomer.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { OwnPlace } from '../../runtime/navigation/OwnPlace.ts';
import { setLocale, texts } from '../../runtime/values/texts.ts';
import { background, forPlace, forShopper } from '../../runtime/work/run.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { bringNews } from '../../sync/bringNews.ts';
import { isLanguageUntold } from '../../sync/choices.ts';
import { signInFacts } from '../login/signInFacts.ts';
import { firstSynchronisation } from './firstSynchronisation.ts';
import { endEarlyWelcome } from './keptWelcome.ts';
import { WelcomePage } from './WelcomePage.tsx';

const t = texts({
  'pl-PL': { synchronising: 'Pobieramy Twoje okazje…' },
  'en-001': { synchronising: 'Getting your offers…' },
});

interface WelcomeCustomerProps {
  start(): Onward;
  showCard?(): Onward;
}

/** Shows the card and the way to the offers at once, and fetches the customer's data meanwhile. */
export function WelcomeCustomer({ start, showCard }: WelcomeCustomerProps) {
  const customer = useData(GetLocalCustomer, { isOptional: true });
  useSignalEffect(() => {
    // A language that was just chosen on this phone may not be in the customer's row yet.
    if (!isLanguageUntold()) setLocale(customer.value?.Locale ?? '');
  });
  const at = useContext(OwnPlace);
  const isSynchronising = useSignal(true);
  useEffect(() => {
    void forPlace(at, firstSynchronisation).then(() => {
      isSynchronising.value = false;
    });
  }, [isSynchronising, at]);

  const goOn = () => {
    reportLogin();
    return start();
  };
  useLayoutEffect(() => {
    const wish = endEarlyWelcome();
    if (wish === 'start') void forShopper(goOn);
    if (wish === 'card') void forShopper(() => showCard?.());
  }, []);
  return (
    <WelcomePage
      name={customer.value?.Firstname}
      card={showCard && <CardAtStart onClick={showCard} />}
      start={goOn}
    >
      {isSynchronising.value && (
        <>
          <span class="spinner" />
          {t.synchronising}
        </>
      )}
    </WelcomePage>
  );
}

function reportLogin(): void {
  logPageView('Home');
  background('login', async () => {
    // After the phone has lost its database, the customer's row has to be fetched first.
    if (!(await GetLocalCustomer())) await bringNews();
    AddAnalyticsLog('login', await signInFacts(await GetLocalCustomer()));
  });
}
