import { HomeSection } from '../model/HomeSection.ts';
import { back } from '../runtime/navigation/navigation.ts';
import type { Onward } from '../runtime/work/Way.ts';
import { type FrameProps, ZivranaCustomLayout_pollit } from '../shell/bars/ZivranaCustomLayout_pollit.tsx';
import { usePage } from '../shell/Page.tsx';
import { toSection } from '../shell/toSection.ts';

interface ProductFrameProps extends FrameProps {
  /** The page's name in the reports. */
  page_title: string;
  /** The previous screen is the home section, so its item in the menu leads back. */
  isFromHome?: boolean;
  /** Called by the arrow in the header and by the phone's back key. */
  onBack(): Onward;
}

/** The frame of the pages around offers and products. */
export function ProductFrame({ page_title, isFromHome, onBack, ...frame }: ProductFrameProps) {
  usePage({ page_title, back: onBack });
  const openSection = (section: HomeSection) =>
    isFromHome && section === HomeSection.Home ? back() : toSection(section);
  return <ZivranaCustomLayout_pollit {...frame} EventHeaderLeft={onBack} OnClickBottomItem={openSection} />;
}
