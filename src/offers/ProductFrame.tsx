import { useEffect } from 'preact/hooks';
import { logPageView } from '../common/analytics/logTap.ts';
import { HomeSection } from '../model/HomeSection.ts';
import { useBackKey } from '../runtime/navigation/backKey.ts';
import { navigate, previousScreen } from '../runtime/navigation/navigation.ts';
import { Home2 } from '../screens/home.ts';
import { type FrameProps, ZivranaCustomLayout_pollit } from '../shell/bars/ZivranaCustomLayout_pollit.tsx';

interface ProductFrameProps extends FrameProps {
  /** What the reports call the page. */
  page_title: string;
  /** The previous screen is the home section: its item in the menu leads back there. */
  isFromHome: boolean;
  /** What the arrow in the header does, and the phone's back key. */
  onBack(): unknown;
}

/** The frame of the pages around offers and products. */
export function ProductFrame({ page_title, isFromHome, onBack, ...frame }: ProductFrameProps) {
  useEffect(() => logPageView(page_title), [page_title]);
  useBackKey(onBack);
  const OnClickBottomItem = (ShowSectionNumber: HomeSection) =>
    isFromHome && ShowSectionNumber === HomeSection.Home
      ? previousScreen()
      : navigate(Home2, { ShowSectionNumber });
  return (
    <ZivranaCustomLayout_pollit {...frame} EventHeaderLeft={onBack} OnClickBottomItem={OnClickBottomItem} />
  );
}
