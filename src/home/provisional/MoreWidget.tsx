import { HomeSection } from '../../model/HomeSection.ts';
import { navigate } from '../../runtime/navigation.ts';
import { texts } from '../../runtime/texts.ts';
import { DoLogout } from '../../shell/leaving/DoLogout.ts';
import { Home2 } from '../screens.ts';
import { ComingSection } from './ComingSection.tsx';

const t = texts({
  'pl-PL': { title: 'Więcej', logout: 'Wyloguj się' },
  'en-001': { title: 'More', logout: 'Log out' },
});

async function LogoutOnClick(): Promise<void> {
  await DoLogout();
  await navigate(Home2, { ShowSectionNumber: HomeSection.Welcome });
}

export const MoreWidget = (props: { OnClickBottomItem(ItemNuber: HomeSection): unknown }) => (
  <ComingSection
    section={HomeSection.More}
    icon="more"
    title={t.title}
    actions={
      <button type="button" class="btn" onClick={LogoutOnClick}>
        {t.logout}
      </button>
    }
    {...props}
  />
);
