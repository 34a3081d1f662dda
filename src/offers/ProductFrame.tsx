import { HomeSection } from '../model/HomeSection.ts';
import { previousScreen } from '../runtime/navigation/navigation.ts';
import { type FrameProps, ZivranaCustomLayout_pollit } from '../shell/bars/ZivranaCustomLayout_pollit.tsx';
import { openSection } from '../shell/openSections.ts';
import { usePage } from '../shell/Page.tsx';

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
  usePage({ page_title, back: onBack });
  const OnClickBottomItem = (ShowSectionNumber: HomeSection) =>
    isFromHome && ShowSectionNumber === HomeSection.Home ? previousScreen() : openSection(ShowSectionNumber);
  return (
    <ZivranaCustomLayout_pollit {...frame} EventHeaderLeft={onBack} OnClickBottomItem={OnClickBottomItem} />
  );
}
