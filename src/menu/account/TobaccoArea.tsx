import { logTap } from '../../common/analytics/logTap.ts';
import { AgreedSwitch } from '../../components/forms/AgreedSwitch.tsx';
import { MainSyncUnit } from '../../model/configuration/MainSyncUnit.ts';
import { useHeld } from '../../runtime/calls/useHeld.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Page } from '../../shell/Page.tsx';
import { forgetTobaccoOffers, noteTobaccoAnswer } from '../../sync/answeredQuestions.ts';
import { TriggerOfflineDataSync } from '../../sync/queue/syncQueue.ts';
import { resetValidity } from '../../sync/queue/validities.ts';
import { GetTabaccoConsentEnabled, SetTobaccoConsent } from './accountCalls.ts';

const t = texts({
  'pl-PL': {
    title: 'Wyroby tytoniowe',
    consent: 'Pokazuj mi informacje marketingowe o wyrobach tytoniowych',
    hint: 'Tylko dla osób pełnoletnich. Oferty zmienią się od razu.',
  },
  'en-001': {
    title: 'Tobacco products',
    consent: 'Show me marketing information about tobacco products',
    hint: 'For adults only. Your offers will change straight away.',
  },
});

export function TobaccoArea() {
  const IsTabacoEnabled = useHeld(async () => (await GetTabaccoConsentEnabled()).IsTabaccoEnabled);
  const change = async (Consent: boolean) => {
    // Whoever closes the app before the answer is there must not be asked again.
    resetValidity('SyncValidityCustomSettings');
    await SetTobaccoConsent({ Consent });
    IsTabacoEnabled.value = Consent;
    logTap(Consent ? 'TobaccoMenuAccept' : 'TobaccoMenuReject');
    noteTobaccoAnswer();
    if (!Consent) await forgetTobaccoOffers();
    TriggerOfflineDataSync(MainSyncUnit.QORM);
    TriggerOfflineDataSync(MainSyncUnit.Carousel);
  };
  return (
    <Page ExtendedClass="menu-screen" title={t.title} page_title="Tobacco">
      <AgreedSwitch IsOn={IsTabacoEnabled.value} change={change}>
        {t.consent}
      </AgreedSwitch>
      <p class="hint">{t.hint}</p>
    </Page>
  );
}
