import type { ComponentChildren } from 'preact';
import { useEffect } from 'preact/hooks';
import { logPageView } from '../common/analytics/logTap.ts';
import { useBackKey } from '../runtime/navigation/backKey.ts';
import { previousScreen } from '../runtime/navigation/navigation.ts';
import { OfflineDataSyncEvents } from '../sync/OfflineDataSyncEvents.tsx';
import { Layout_Zivrana } from '../theme/layouts/Layout_Zivrana.tsx';

interface ServiceScreenProps {
  title: string;
  /** Under this title, the reports count a visit. */
  page_title?: string;
  /** What the arrow in the header does, and the phone's back key. */
  back?(): unknown;
  children: ComponentChildren;
  /** Stays in place below the content. */
  bottom?: ComponentChildren;
}

/** The frame of every screen of the customer service. */
export function ServiceScreen({ title, page_title, back, children, bottom }: ServiceScreenProps) {
  useBackKey(back ?? previousScreen);
  useEffect(() => {
    if (page_title) logPageView(page_title);
  }, []);
  return (
    <Layout_Zivrana title={title} EventHeaderLeft={back} bottom={bottom}>
      <OfflineDataSyncEvents />
      {children}
    </Layout_Zivrana>
  );
}
