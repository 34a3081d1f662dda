import { to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { FAQCategoryList } from '../../screens/menu.ts';
import { Tutorial } from '../../screens/onboarding.ts';
import { BOKMenu } from '../../screens/service.ts';
import { Page } from '../../shell/Page.tsx';
import { wayBackTo } from '../../shell/wayBackTo.ts';
import { MenuEntry } from '../MenuEntry.tsx';

const t = texts({
  'pl-PL': {
    title: 'Pomoc',
    faq: 'Pytania i odpowiedzi',
    tutorial: 'Samouczek',
    tutorialHint: 'Co potrafi aplikacja',
    service: 'Obsługa klienta',
    serviceHint: 'Napisz do nas lub zadzwoń',
  },
  'en-001': {
    title: 'Help',
    faq: 'Questions and answers',
    tutorial: 'Tutorial',
    tutorialHint: 'What the app can do',
    service: 'Customer service',
    serviceHint: 'Write to us or call',
  },
});

export function Help() {
  return (
    <Page title={t.title} page_title="Help" back={() => wayBackTo('More')}>
      <ul class="list">
        <MenuEntry
          icon="help"
          label={t.faq}
          Message="FAQ Category list"
          open={() => to(FAQCategoryList, { BackDestinatnion: 'Help' })}
        />
        <MenuEntry
          icon="play"
          label={t.tutorial}
          hint={t.tutorialHint}
          Message="Tutorial"
          open={() => to(Tutorial, { TutorialId: 0, IsOpenFromMenu: true, BackDestination: 'Help' })}
        />
        <MenuEntry
          icon="chat"
          label={t.service}
          hint={t.serviceHint}
          Message="BOK Menu"
          open={() => to(BOKMenu, { BackDestination: 'Help' })}
        />
      </ul>
    </Page>
  );
}
