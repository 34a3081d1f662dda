/*
 * Draws a "coming soon" page with two ways out. The button returns to the previous screen, while
 * the bottom bar opens Home2 at the chosen section.
 */
import { HomeSection } from '../../model/HomeSection.ts';
import { navigate, previousScreen } from '../../runtime/navigation.ts';
import { texts } from '../../runtime/texts.ts';
import { Home2 } from '../screens.ts';
import { ComingSection } from './ComingSection.tsx';

const t = texts({
  'pl-PL': { title: 'Już niedługo', back: 'Wróć' },
  'en-001': { title: 'Coming soon', back: 'Go back' },
});

/**
 * The bar passes on a section number, which becomes the input ShowSectionNumber of Home2.
 */
export const ComingScreen = () => (
  <ComingSection
    section={HomeSection.Welcome}
    icon="clock"
    title={t.title}
    actions={
      <button type="button" class="btn" onClick={previousScreen}>
        {t.back}
      </button>
    }
    OnClickBottomItem={(ShowSectionNumber) => navigate(Home2, { ShowSectionNumber })}
  />
);
