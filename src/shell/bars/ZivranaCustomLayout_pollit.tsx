import type { ZivranaHeaderProps } from '../../components/bars/ZivranaHeader.tsx';
import { Layout_Zivrana2, type Layout_Zivrana2Props } from '../../components/layouts/Layout_Zivrana2.tsx';
import { BottomBar_pollit } from './BottomBar_pollit.tsx';
import type { MainMenuProps } from './SectionItem.tsx';
import { useStoreAndBell } from './useStoreAndBell.ts';

/** What a page fills in: its content, its title and way back. */
export type FrameProps = Omit<Layout_Zivrana2Props, 'bottom' | keyof ZivranaHeaderProps>;

/** The frame of most pages beside the main screen: store bar and bell above, the main menu below. */
export const ZivranaCustomLayout_pollit = (props: FrameProps & MainMenuProps) => (
  <Layout_Zivrana2 {...props} {...useStoreAndBell()} bottom={<BottomBar_pollit {...props} />} />
);
