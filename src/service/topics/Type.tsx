import { useEffect } from 'preact/hooks';
import { AddAnalyticsLog } from '../../common/analytics/AddAnalyticsLog.ts';
import { logPageView } from '../../common/analytics/logTap.ts';
import { ContactUs } from '../../components/ContactUs.tsx';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { to, upTo } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Help } from '../../screens/menu.ts';
import { BOKMenu, Category, YourSubmissions } from '../../screens/service.ts';
import { Page } from '../../shell/Page.tsx';
import { backToMore } from './backToMore.ts';
import { Items } from './Items.tsx';
import { toForm } from './toForm.ts';
import { ItemDeepness } from './topicRecords.ts';
import { UnsentComplaints } from './UnsentComplaints.tsx';

interface Inputs {
  BackDestination: string;
  BackDestination2: string;
}

const t = texts({
  'pl-PL': { title: 'Nowe zgłoszenie', topic: 'Czego dotyczy sprawa?', talk: 'Wolisz porozmawiać?' },
  'en-001': { title: 'New submission', topic: 'What is it about?', talk: 'Would you rather talk to us?' },
});

/** The topics that one can write about, and the numbers of customer service. */
export function Type({ BackDestination, BackDestination2 }: Inputs) {
  useEffect(() => {
    AddAnalyticsLog('contact_form', { contact_form: 'True' });
    logPageView('Type');
  }, []);
  const BackOnClick = () => {
    if (BackDestination === 'Help') return upTo(Help);
    if (BackDestination === 'YourSubmissions') return upTo(YourSubmissions, { From: 1 });
    if (BackDestination !== 'BOKMenu') return backToMore();
    const further = BackDestination2 === 'Help' ? 'Help' : 'More';
    return upTo(BOKMenu, { BackDestination: further });
  };
  return (
    <Page title={t.title} back={BackOnClick}>
      <div class="stack">
        <UnsentComplaints />
        <h2>{t.topic}</h2>
        <Items
          ParentItemsId={0}
          Language={Zivrana.LanguageId.value}
          EventGoToTopicList={(ItemId, depth) =>
            depth === ItemDeepness.Form ? toForm(ItemId) : to(Category, { ItemId })
          }
        >
          <h2>{t.talk}</h2>
          <ContactUs />
        </Items>
      </div>
    </Page>
  );
}
