import { useEffect } from 'preact/hooks';
import { logPageView } from '../common/analytics/logTap.ts';
import { useBackKey } from '../runtime/navigation/backKey.ts';
import { back as goBack } from '../runtime/navigation/navigation.ts';
import type { Onward } from '../runtime/work/Way.ts';
import { Layout_Zivrana, type Layout_ZivranaProps } from '../theme/layouts/Layout_Zivrana.tsx';

interface PageHabits {
  /** Under this title, the reports count a visit. */
  page_title?: string;
  /** What the arrow in the header does, and the phone's back key. */
  back?(): Onward;
  /** What the back key does where that is not the same. */
  backKey?(): Onward;
}

/** What every page beside the main screen does, whichever layout it wears. Gives the way back. */
export function usePage({ page_title, back = goBack, backKey = back }: PageHabits): () => Onward {
  useBackKey(backKey);
  useEffect(() => {
    if (page_title) logPageView(page_title);
  }, [page_title]);
  return back;
}

type PageProps = PageHabits & Omit<Layout_ZivranaProps, 'EventHeaderLeft'>;

/** A page with a title and a way back. */
export function Page({ page_title, back, backKey, ...layout }: PageProps) {
  return <Layout_Zivrana {...layout} EventHeaderLeft={usePage({ page_title, back, backKey })} />;
}
