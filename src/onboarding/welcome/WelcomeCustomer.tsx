import { useSignal, useSignalEffect } from '@preact/signals';
import { useEffect } from 'preact/hooks';
import { CardAtStart } from '../../card/CardAtStart.tsx';
import { AddAnalyticsLog } from '../../common/analytics/AddAnalyticsLog.ts';
import { logPageView } from '../../common/analytics/logTap.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { texts } from '../../runtime/values/texts.ts';
import { background, tolerate } from '../../runtime/work/failures.ts';
import { SetDefaultLocalByParam } from '../../shell/start/setLanguage.ts';
import { GetLocalCustomer, type LocalCustomerRec } from '../../store/customer/LocalCustomer.ts';
import { signInFacts } from '../login/signInFacts.ts';
import { firstSynchronisation } from './firstSynchronisation.ts';

const t = texts({
  'pl-PL': {
    title: (name: string) => (name ? `Dzień dobry, ${name}` : 'Dzień dobry'),
    start: 'Zobacz swoje okazje',
    synchronising: 'Pobieramy Twoje okazje…',
  },
  'en-001': {
    title: (name: string) => (name ? `Welcome, ${name}` : 'Welcome'),
    start: 'See your offers',
    synchronising: 'Fetching your offers…',
  },
});

interface WelcomeCustomerProps {
  start(): unknown;
  showCard?(): unknown;
}

/** The card and the way to the offers are there at once; what is new arrives meanwhile. */
export function WelcomeCustomer({ start, showCard }: WelcomeCustomerProps) {
  const customer = useData(GetLocalCustomer, { isOptional: true });
  useSignalEffect(() => SetDefaultLocalByParam(customer.value?.Locale ?? ''));
  const isSynchronising = useSignal(true);
  useEffect(() => {
    void tolerate('first synchronisation', firstSynchronisation).then(() => {
      isSynchronising.value = false;
    });
  }, [isSynchronising]);

  const ButtonOnClick = () => {
    reportLogin(customer.peek());
    return start();
  };
  return (
    <>
      <h1 tabIndex={-1}>{t.title(customer.value?.Firstname ?? '')}</h1>
      {showCard && <CardAtStart onClick={showCard} />}
      <button type="button" class="btn btn-primary" onClick={ButtonOnClick}>
        {t.start}
      </button>
      <p class="welcome-progress" role="status">
        {isSynchronising.value && (
          <>
            <span class="spinner" />
            {t.synchronising}
          </>
        )}
      </p>
    </>
  );
}

function reportLogin(customer: LocalCustomerRec | undefined): void {
  logPageView('Home');
  background('login', async () => AddAnalyticsLog('login', await signInFacts(customer)));
}
