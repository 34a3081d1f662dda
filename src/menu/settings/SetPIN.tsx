import { useSignal } from '@preact/signals';
import { logTap } from '../../common/analytics/logTap.ts';
import { CustomAnimatedLabel } from '../../components/forms/CustomAnimatedLabel.tsx';
import { back } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Page } from '../../shell/Page.tsx';

const t = texts({
  'pl-PL': { title: 'Kod PIN', hint: 'Aplikacja nie potrzebuje jeszcze kodu, więc go nie zapisuje.' },
  'en-001': { title: 'PIN code', hint: 'The app does not need a code yet, so it will not save one.' },
});

/** No screen leads here, and nothing reads the code. It never goes into an event. */
export function SetPIN() {
  const typed = useSignal('');
  const goBack = () => {
    logTap('Back');
    return back();
  };
  return (
    <Page ExtendedClass="menu-screen" title={t.title} page_title="SetPIN" back={goBack}>
      <CustomAnimatedLabel Label={t.title}>
        <input
          type="password"
          inputMode="numeric"
          autocomplete="off"
          value={typed}
          onInput={({ currentTarget }) => (typed.value = currentTarget.value)}
        />
      </CustomAnimatedLabel>
      <p class="hint">{t.hint}</p>
    </Page>
  );
}
