import { logTap } from '../../common/analytics/logTap.ts';
import { AgreedSwitch } from '../../components/forms/AgreedSwitch.tsx';
import { useHeld } from '../../runtime/calls/useHeld.ts';
import { texts } from '../../runtime/values/texts.ts';
import { background } from '../../runtime/work/run.ts';
import { Page } from '../../shell/Page.tsx';
import { RefreshSyncValidityTobacco } from '../../sync/queue/refreshValidity.ts';
import { OfflineDataSyncProc_3_QORM } from '../../sync/units/OfflineDataSyncProc_3_QORM.ts';
import { OfflineDataSyncProc_7_Carousel } from '../../sync/units/OfflineDataSyncProc_7_Carousel.ts';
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
    hint: 'For adults only. The offers change at once.',
  },
});

export function TobaccoArea() {
  const IsTabacoEnabled = useHeld(async () => (await GetTabaccoConsentEnabled()).IsTabaccoEnabled);
  const change = async (Consent: boolean) => {
    await SetTobaccoConsent({ Consent });
    IsTabacoEnabled.value = Consent;
    RefreshSyncValidityTobacco();
    background('offers after a change of the tobacco consent', async () => {
      await OfflineDataSyncProc_7_Carousel();
      await OfflineDataSyncProc_3_QORM();
      logTap(IsTabacoEnabled.peek() ? 'TobaccoMenuAccept' : 'TobaccoMenuReject');
    });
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
