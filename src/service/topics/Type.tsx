/*
 * Starts a new submission by offering the first level of topics, with unsent complaints above and
 * the contact numbers below. A chosen topic opens the form directly or leads on to `Category`,
 * depending on its depth. The contact part is passed to `Items` as children, which keeps it
 * available when the topics cannot be loaded.
 */
import { useEffect } from 'preact/hooks';
import { AddAnalyticsLog } from '../../common/analytics/AddAnalyticsLog.ts';
import { logPageView } from '../../common/analytics/logTap.ts';
import { ContactUs } from '../../components/ContactUs.tsx';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { to, upTo } from '../../runtime/navigation/navigation.ts';
import type { ValuesOf } from '../../runtime/values/fields.ts';
import { texts } from '../../runtime/values/texts.ts';
import { BOKMenu, Category, type Type as own, YourSubmissions } from '../../screens/service.ts';
import { Page } from '../../shell/Page.tsx';
import { wayBackTo } from '../../shell/wayBackTo.ts';
import { Items } from './Items.tsx';
import { toForm } from './toForm.ts';
import { ItemDeepness } from './topicRecords.ts';
import { UnsentComplaints } from './UnsentComplaints.tsx';

const t = texts({
  'pl-PL': { title: 'Nowe zgłoszenie', topic: 'Czego dotyczy sprawa?', talk: 'Wolisz porozmawiać?' },
  'en-001': { title: 'New submission', topic: 'What is it about?', talk: 'Would you rather talk to us?' },
});

/** The topics that one can write about, and the numbers of customer service. */
export function Type({ BackDestination, BackDestination2 }: ValuesOf<typeof own.inputs>) {
  // The empty dependency list logs the visit once per mount, not on each render or change of
  // language.
  useEffect(() => {
    AddAnalyticsLog('contact_form', { contact_form: 'True' });
    logPageView('Type');
  }, []);
  // Two origins need inputs of their own to be opened again: the menu gets back the
  // `BackDestination2` that it sent along, and the list gets `From: 1`. Other values are left to
  // `wayBackTo`.
  const BackOnClick = () => {
    if (BackDestination === 'BOKMenu') return upTo(BOKMenu, { BackDestination: BackDestination2 });
    if (BackDestination === 'YourSubmissions') return upTo(YourSubmissions, { From: 1 });
    return wayBackTo(BackDestination);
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
