import type { ComponentChildren } from 'preact';
import { useEffect } from 'preact/hooks';
import { logPageView } from '../common/analytics/logTap.ts';
import { useBackKey } from '../runtime/navigation/backKey.ts';
import { previousScreen } from '../runtime/navigation/navigation.ts';
import { OfflineDataSyncEvents } from '../sync/OfflineDataSyncEvents.tsx';
import { Layout_Zivrana } from '../theme/layouts/Layout_Zivrana.tsx';

interface LotteryFrameProps {
  /** Under this title, the reports count a visit. */
  page_title: string;
  IsWhiteHeader?: boolean;
  /** What the arrow in the header does. */
  back?(): unknown;
  /** What the phone's back key does, where it is not the same. */
  pressBackKey?(): unknown;
  children: ComponentChildren;
}

/** The frame of the lottery's pages, which exist in Polish only. */
export function LotteryFrame(props: LotteryFrameProps) {
  const { page_title, IsWhiteHeader = false, back = previousScreen, pressBackKey = back, children } = props;
  useBackKey(pressBackKey);
  useEffect(() => logPageView(page_title), []);
  return (
    <Layout_Zivrana title="Zivranaloteria" IsWhiteHeader={IsWhiteHeader} EventHeaderLeft={back}>
      <OfflineDataSyncEvents />
      <div class="stack" lang="pl">
        {children}
      </div>
    </Layout_Zivrana>
  );
}
