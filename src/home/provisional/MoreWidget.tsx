/*
 * Fills the "More" section with the placeholder page and gives it a button to log out, so that
 * signing out is possible from here.
 */
import { HomeSection } from '../../model/HomeSection.ts';
import { texts } from '../../runtime/texts.ts';
import { logOut } from '../logOut.ts';
import { ComingSection } from './ComingSection.tsx';

const t = texts({
  'pl-PL': { title: 'Więcej', logout: 'Wyloguj się' },
  'en-001': { title: 'More', logout: 'Log out' },
});

/**
 * The props are spread last, which hands the bottom bar's handler on unchanged.
 */
export const MoreWidget = (props: { OnClickBottomItem(ItemNuber: HomeSection): unknown }) => (
  <ComingSection
    section={HomeSection.More}
    icon="more"
    title={t.title}
    actions={
      <button type="button" class="btn" onClick={logOut}>
        {t.logout}
      </button>
    }
    {...props}
  />
);
