import type { ComponentChildren } from 'preact';
import { useEffect } from 'preact/hooks';
import { logPageView } from '../common/analytics/logTap.ts';
import { useBackKey } from '../runtime/navigation/backKey.ts';
import { previousScreen } from '../runtime/navigation/navigation.ts';
import { OfflineDataSyncEvents } from '../sync/OfflineDataSyncEvents.tsx';
import { Layout_Zivrana } from '../theme/layouts/Layout_Zivrana.tsx';
import './menu.css';

interface MenuScreenProps {
  title: string;
  /** Under this title, the reports count a visit. */
  page_title?: string;
  /** What the arrow in the header and the phone's back key do. */
  back?(): unknown;
  children?: ComponentChildren;
  /** Stays in place below the content. */
  bottom?: ComponentChildren;
}

/** The frame of every screen behind the menu. */
export function MenuScreen(props: MenuScreenProps) {
  const { title, page_title, back = previousScreen, children, bottom } = props;
  useBackKey(back);
  useEffect(() => {
    if (page_title) logPageView(page_title);
  }, []);
  return (
    <Layout_Zivrana ExtendedClass="menu-screen" title={title} EventHeaderLeft={back} bottom={bottom}>
      <OfflineDataSyncEvents />
      {children}
    </Layout_Zivrana>
  );
}
