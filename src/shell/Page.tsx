import { useEffect } from 'preact/hooks';
import { logPageView } from '../common/analytics/logTap.ts';
import { Layout_Zivrana, type Layout_ZivranaProps } from '../components/layouts/Layout_Zivrana.tsx';
import { useBackKey } from '../runtime/navigation/backKey.ts';
import { back as toPrevious } from '../runtime/navigation/navigation.ts';
import type { Onward } from '../runtime/work/Way.ts';
import { CardInHeader } from './bars/CardInHeader.tsx';

interface PageHabits {
  /** The title under which the reports count a visit. */
  page_title?: string;
  /** For the arrow in the header, and for the phone's back key. */
  back?(): Onward;
  /** For the back key, where it differs. */
  backKey?(): Onward;
}

/** The habits of every page beside the main screen, in any layout. Gives the way back. */
export function usePage({ page_title, back = toPrevious, backKey = back }: PageHabits): () => Onward {
  useBackKey(backKey);
  useEffect(() => {
    if (page_title) logPageView(page_title);
  }, [page_title]);
  return back;
}

type PageProps = PageHabits & Omit<Layout_ZivranaProps, 'EventHeaderLeft'>;

/** A page with a title, a way back, and the card one tap away. */
export function Page({ page_title, back, backKey, headerRight = <CardInHeader />, ...layout }: PageProps) {
  const goBack = usePage({ page_title, back, backKey });
  return <Layout_Zivrana {...layout} headerRight={headerRight} EventHeaderLeft={goBack} />;
}
