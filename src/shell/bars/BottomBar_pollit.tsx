import { logMenuClick, logPageView, logTap } from '../../common/analytics/logTap.ts';
import { BottomBar_Zivrana_pollit } from '../../components/bars/BottomBar_Zivrana.tsx';
import { HomeSection } from '../../model/HomeSection.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { barTexts as t } from './barTexts.ts';
import { EmblemButton } from './EmblemButton.tsx';
import { SectionItem } from './SectionItem.tsx';

export interface BottomBar_pollitProps {
  /** The section on show, which is marked. */
  ActiveItem?: HomeSection | -1;
  /** `ShowCard` is true only for the card's own button. */
  OnClickBottomItem?(ItemNuber: HomeSection, ShowCard: boolean): Onward;
}

/** The main menu. Its middle opens the loyalty card. */
export function BottomBar_pollit({ ActiveItem = -1, OnClickBottomItem }: BottomBar_pollitProps) {
  const HomeOnClick = () => {
    logMenuClick('home');
    logPageView('Home');
    logTap('Home');
    return OnClickBottomItem?.(HomeSection.Home, false);
  };
  const RecepitOnClick = () => {
    logMenuClick('transactions');
    logTap('RecepitList');
    return OnClickBottomItem?.(HomeSection.Transaction, false);
  };
  const MoreOnClick = () => {
    logMenuClick('more');
    logPageView('More');
    logTap('More');
    return OnClickBottomItem?.(HomeSection.More, false);
  };
  const KXCardOnClick = () => {
    logMenuClick('kx_card');
    logPageView('KX Card');
    logTap('KXCard');
    return OnClickBottomItem?.(HomeSection.KXCard, true);
  };
  return (
    <BottomBar_Zivrana_pollit
      Left={<SectionItem section={HomeSection.Home} ActiveItem={ActiveItem} onClick={HomeOnClick} />}
      Center={<EmblemButton label={t.card} onClick={KXCardOnClick} />}
      CenterLabel={t.card}
      Right={
        <>
          <SectionItem section={HomeSection.Transaction} ActiveItem={ActiveItem} onClick={RecepitOnClick} />
          <SectionItem section={HomeSection.More} ActiveItem={ActiveItem} onClick={MoreOnClick} />
        </>
      }
    />
  );
}
