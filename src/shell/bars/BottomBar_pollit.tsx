import { logMenuClick, logPageView, logTap } from '../../common/analytics/logTap.ts';
import { HomeSection } from '../../model/HomeSection.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { BottomBar_Zivrana_pollit } from '../../theme/bars/BottomBar_Zivrana.tsx';
import { barTexts as t } from './barTexts.ts';
import { CardButton } from './CardButton.tsx';
import { SectionItem } from './SectionItem.tsx';

export interface BottomBar_pollitProps {
  /** The section on show, which is marked. */
  ActiveItem?: HomeSection | -1;
  /** `ShowCard` is true only for the card's own button. */
  OnClickBottomItem?(ItemNuber: HomeSection, ShowCard: boolean): Onward;
}

/** The main menu. Its middle opens the loyalty card. */
export function BottomBar_pollit({ ActiveItem = -1, OnClickBottomItem }: BottomBar_pollitProps) {
  const open = (section: HomeSection) => OnClickBottomItem?.(section, false);
  const KXCardOnClick = () => {
    logMenuClick('kx_card');
    logPageView('KX Card');
    logTap('KXCard');
    return OnClickBottomItem?.(HomeSection.KXCard, true);
  };
  return (
    <BottomBar_Zivrana_pollit
      Left={<SectionItem section={HomeSection.Home} ActiveItem={ActiveItem} open={open} />}
      Center={<CardButton label={t.card} onClick={KXCardOnClick} />}
      CenterLabel={t.card}
      Right={
        <>
          <SectionItem section={HomeSection.Transaction} ActiveItem={ActiveItem} open={open} />
          <SectionItem section={HomeSection.More} ActiveItem={ActiveItem} open={open} />
        </>
      }
    />
  );
}
