import { logPageView } from '../../common/analytics/logTap.ts';
import { navigate } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { FAQCategoryList } from '../../screens/menu.ts';
import { Tutorial } from '../../screens/onboarding.ts';
import { BOKMenu } from '../../screens/service.ts';
import { openMore } from '../../shell/openSections.ts';
import { Page } from '../../shell/Page.tsx';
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

function BackOnClick(): unknown {
  logPageView('More');
  return openMore();
}

export function Help() {
  return (
    <Page title={t.title} page_title="Help" back={BackOnClick}>
      <ul class="list">
        <MenuEntry
          icon="help"
          label={t.faq}
          Message="FAQ Category list"
          open={() => navigate(FAQCategoryList, { BackDestinatnion: 'Help' })}
        />
        <MenuEntry
          icon="play"
          label={t.tutorial}
          hint={t.tutorialHint}
          Message="Tutorial"
          open={() => navigate(Tutorial, { TutorialId: 0, IsOpenFromMenu: true, BackDestination: 'Help' })}
        />
        <MenuEntry
          icon="chat"
          label={t.service}
          hint={t.serviceHint}
          Message="BOK Menu"
          open={() => navigate(BOKMenu, { BackDestination: 'Help' })}
        />
      </ul>
    </Page>
  );
}
