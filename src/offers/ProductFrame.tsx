import { HomeSection } from '../model/HomeSection.ts';
import { back } from '../runtime/navigation/navigation.ts';
import type { Onward } from '../runtime/work/Way.ts';
import { type FrameProps, ZivranaCustomLayout_pollit } from '../shell/bars/ZivranaCustomLayout_pollit.tsx';
import { usePage } from '../shell/Page.tsx';
import { toSection } from '../shell/toSection.ts';

interface ProductFrameProps extends FrameProps {
  /** What the reports call the page. */
  page_title: string;
  /** The previous screen is the home section: its item in the menu leads back there. */
  isFromHome?: boolean;
  /** What the arrow in the header does, and the phone's back key. */
  onBack(): Onward;
}

/** The frame of the pages around offers and products. */
export function ProductFrame({ page_title, isFromHome, onBack, ...frame }: ProductFrameProps) {
  usePage({ page_title, back: onBack });
  const OnClickBottomItem = (ShowSectionNumber: HomeSection) =>
    isFromHome && ShowSectionNumber === HomeSection.Home ? back() : toSection(ShowSectionNumber);
  return (
    <ZivranaCustomLayout_pollit {...frame} EventHeaderLeft={onBack} OnClickBottomItem={OnClickBottomItem} />
  );
}
