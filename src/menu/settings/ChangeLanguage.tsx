import { useModel } from '@preact/signals';
import type { LocaleRec } from '../../model/commonRecords.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { upTo } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Settings } from '../../screens/menu.ts';
import { Page } from '../../shell/Page.tsx';
import { LanguageChoice } from './LanguageChoice.ts';

const t = texts({
  'pl-PL': { title: 'Język', hint: 'Zmieni się cała aplikacja, razem z ofertami.' },
  'en-001': { title: 'Language', hint: 'This changes the whole app, including your offers.' },
});

export function ChangeLanguage() {
  const choice = useModel(() => new LanguageChoice());
  useData(choice.open, { isOptional: true });
  const choose = async (locale: LocaleRec) => {
    await choice.choose(locale);
    return upTo(Settings);
  };
  return (
    <Page ExtendedClass="menu-screen" title={t.title} page_title="ChangeLanguage">
      <p class="hint">{t.hint}</p>
      <fieldset class="languages" aria-label={t.title}>
        {choice.locales.value.map((locale) => (
          <label key={locale.Id}>
            {/* An arrow key would choose a language at once: in a group, and in Firefox also without one. */}
            <input
              type="radio"
              name={locale.Code}
              checked={locale.Code === choice.selected.value.Code}
              onKeyDown={(event) => event.key.startsWith('Arrow') && event.preventDefault()}
              onClick={() => choose(locale)}
            />
            <span lang={locale.Code}>{locale.Label}</span>
          </label>
        ))}
      </fieldset>
    </Page>
  );
}
