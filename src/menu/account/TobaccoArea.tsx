/*
 * Shows the consent to tobacco marketing as a switch. The value is read through isTobaccoAgreed
 * and changed through changeTobaccoConsent, and the screen follows once the change is done.
 */
import { logTap } from '../../common/analytics/logTap.ts';
import { AgreedSwitch } from '../../components/forms/AgreedSwitch.tsx';
import { useHeld } from '../../runtime/calls/useHeld.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Page } from '../../shell/Page.tsx';
import { changeTobaccoConsent, isTobaccoAgreed } from './tobaccoConsent.ts';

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
  const isAgreed = useHeld(isTobaccoAgreed);
  // The order matters: if the change fails, neither the shown value nor the log is touched, so an
  // accept or reject in the events stands for a change that went through.
  const change = async (Consent: boolean) => {
    await changeTobaccoConsent(Consent);
    isAgreed.value = Consent;
    logTap(Consent ? 'TobaccoMenuAccept' : 'TobaccoMenuReject');
  };
  return (
    <Page ExtendedClass="menu-screen" title={t.title} page_title="Tobacco">
      <AgreedSwitch IsOn={isAgreed.value} change={change}>
        {t.consent}
      </AgreedSwitch>
      <p class="hint">{t.hint}</p>
    </Page>
  );
}
