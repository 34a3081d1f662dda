import { useSignal } from '@preact/signals';
import { texts } from '../../runtime/texts.ts';
import { logTap } from '../../shell/bars/logTap.ts';
import { MenuScreen } from '../MenuScreen.tsx';
import { openMore } from '../openSections.ts';

const t = texts({
  'pl-PL': { title: 'Powiadomienia', hint: 'O powiadomieniach decydują ustawienia telefonu.' },
  'en-001': { title: 'Notifications', hint: 'The phone’s settings decide about notifications.' },
});

/** No screen leads here. The choice is not kept: the phone has its own. */
export function SetNotifications() {
  const IsNotificationsOn = useSignal(false);
  const GoTopreviousScreenOnClick = () => {
    logTap('Back');
    return openMore();
  };
  return (
    <MenuScreen title={t.title} back={GoTopreviousScreenOnClick}>
      <label>
        <input
          type="checkbox"
          checked={IsNotificationsOn}
          onChange={({ currentTarget }) => (IsNotificationsOn.value = currentTarget.checked)}
        />
        {t.title}
      </label>
      <p class="hint">{t.hint}</p>
    </MenuScreen>
  );
}
