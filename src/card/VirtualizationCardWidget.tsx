import type { ReadonlySignal } from '@preact/signals';
import type { HomeSection } from '../model/HomeSection.ts';
import type { Onward } from '../runtime/work/Way.ts';
import { barTexts } from '../shell/bars/barTexts.ts';
import { ZivranaCustomLayout_close } from '../shell/bars/ZivranaCustomLayout_close.tsx';
import { ChosenCard } from './ChosenCard.tsx';

interface VirtualizationCardWidgetProps {
  /** `false` while the main screen shows another section. */
  isShown: ReadonlySignal<boolean>;
  OnClickBottomItem(ItemNuber: HomeSection): Onward;
}

/** The card as a section of the main screen, which also sets the display's brightness. */
export const VirtualizationCardWidget = ({ isShown, OnClickBottomItem }: VirtualizationCardWidgetProps) => (
  <ZivranaCustomLayout_close name={barTexts.card} OnClickBottomItem={OnClickBottomItem}>
    <ChosenCard isShown={isShown.value} IsFromSplash />
  </ZivranaCustomLayout_close>
);
