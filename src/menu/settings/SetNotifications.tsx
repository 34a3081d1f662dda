import { useSignal } from '@preact/signals';
import { logTap } from '../../common/analytics/logTap.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Page } from '../../shell/Page.tsx';
import { toMore } from '../../shell/toSection.ts';

const t = texts({
  'pl-PL': {
    title: 'Powiadomienia',
    name: 'Ustawienia powiadomień',
    hint: 'O powiadomieniach decydują ustawienia telefonu.',
  },
  'en-001': {
    title: 'Notifications',
    name: 'Notification settings',
    hint: 'You can manage notifications in your phone’s settings.',
  },
});

/** No screen leads here. The choice is not kept: the phone has its own. */
export function SetNotifications() {
  const isOn = useSignal(false);
  const goBack = () => {
    logTap('Back');
    return toMore();
  };
  return (
    <Page ExtendedClass="menu-screen" title={t.title} name={t.name} back={goBack}>
      <label>
        <input
          type="checkbox"
          checked={isOn}
          onChange={({ currentTarget }) => (isOn.value = currentTarget.checked)}
        />
        {t.title}
      </label>
      <p class="hint">{t.hint}</p>
    </Page>
  );
}
