import type { HomeSection } from '../model/HomeSection.ts';
import { ZivranaCustomLayout_close } from '../shell/bars/ZivranaCustomLayout_close.tsx';
import { VirtCard2COPY } from './VirtCard2COPY.tsx';

interface VirtualizationCardWidgetProps {
  IsOffline?: boolean;
  /** The main screen keeps the section when it shows another one. */
  isShown: boolean;
  OnClickBottomItem(ItemNuber: HomeSection): unknown;
}

/** The card as a section of the main screen, which also sees to the display's light. */
export function VirtualizationCardWidget(props: VirtualizationCardWidgetProps) {
  const { IsOffline, isShown, OnClickBottomItem } = props;
  return (
    <ZivranaCustomLayout_close OnClickBottomItem={OnClickBottomItem}>
      <VirtCard2COPY IsOffline={IsOffline} isShown={isShown} IsFromSplash />
    </ZivranaCustomLayout_close>
  );
}
