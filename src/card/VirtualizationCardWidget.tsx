import type { ReadonlySignal } from '@preact/signals';
import type { HomeSection } from '../model/HomeSection.ts';
import type { Onward } from '../runtime/work/Way.ts';
import { ZivranaCustomLayout_close } from '../shell/bars/ZivranaCustomLayout_close.tsx';
import { ChosenCard } from './ChosenCard.tsx';

interface VirtualizationCardWidgetProps {
  /** The main screen keeps the section when it shows another one. */
  isShown: ReadonlySignal<boolean>;
  OnClickBottomItem(ItemNuber: HomeSection): Onward;
}

/** The card as a section of the main screen, which also sees to the display's light. */
export const VirtualizationCardWidget = ({ isShown, OnClickBottomItem }: VirtualizationCardWidgetProps) => (
  <ZivranaCustomLayout_close OnClickBottomItem={OnClickBottomItem}>
    <ChosenCard isShown={isShown.value} IsFromSplash />
  </ZivranaCustomLayout_close>
);
