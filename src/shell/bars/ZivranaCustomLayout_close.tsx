import { Layout_Zivrana2 } from '../../components/layouts/Layout_Zivrana2.tsx';
import { BottomBar_close } from './BottomBar_close.tsx';
import type { MainMenuProps } from './SectionItem.tsx';
import { useStoreAndBell } from './useStoreAndBell.ts';
import type { FrameProps } from './ZivranaCustomLayout_pollit.tsx';

/** The frame of the loyalty card: as the other pages', with a menu whose middle closes the card. */
export const ZivranaCustomLayout_close = (props: FrameProps & MainMenuProps) => (
  <Layout_Zivrana2 {...props} {...useStoreAndBell()} bottom={<BottomBar_close {...props} />} />
);
