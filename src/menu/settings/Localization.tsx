import { texts } from '../../runtime/values/texts.ts';
import { Page } from '../../shell/Page.tsx';
import {
  GetIsLocalizationPermissionRejected,
  SetIsLocalizationPermissionRejected,
} from '../../stores/data/location/permissionMemory.ts';

const t = texts({
  'pl-PL': {
    title: 'Lokalizacja',
    reject: 'Nie używaj mojej lokalizacji',
    hint: 'Mapa zacznie się wtedy przy Twoim sklepie, a nie tam, gdzie jesteś.',
  },
  'en-001': {
    title: 'Location',
    reject: 'Do not use my location',
    hint: 'The map will then start at your store, not where you are.',
  },
});

/** Whether the app may ask the phone where it is. The switch is on while it may not. */
export function Localization() {
  return (
    <Page ExtendedClass="menu-screen" title={t.title} page_title="Localization">
      <label>
        <span class="grow">{t.reject}</span>
        <input
          type="checkbox"
          class="switch"
          checked={GetIsLocalizationPermissionRejected()}
          onChange={({ currentTarget }) => SetIsLocalizationPermissionRejected(currentTarget.checked)}
        />
      </label>
      <p class="hint">{t.hint}</p>
    </Page>
  );
}
