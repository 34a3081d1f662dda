import { logMenuClick, logPageView, logTap } from '../../common/analytics/logTap.ts';
import { BottomBar_Zivrana_close } from '../../components/bars/BottomBar_Zivrana.tsx';
import { BottomBarItem } from '../../components/bars/BottomBarItem.tsx';
import { Icon } from '../../components/icons/Icon.tsx';
import { HomeSection } from '../../model/HomeSection.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { ScanScreen } from '../../screens/offers.ts';
import { barTexts as t } from './barTexts.ts';
import { SectionItem } from './SectionItem.tsx';

export interface BottomBar_closeProps {
  /** The section on show, which is marked. */
  ActiveItem?: HomeSection | -1;
  OnClickBottomItem?(ItemNuber: HomeSection): Onward;
}

/** The main menu while the loyalty card is on show. Its middle closes the card. */
export function BottomBar_close({ ActiveItem = -1, OnClickBottomItem }: BottomBar_closeProps) {
  const HomeOnClick = () => {
    logMenuClick('home');
    logPageView('Home');
    logTap('Home');
    return OnClickBottomItem?.(HomeSection.Home);
  };
  const RecepitOnClick = () => {
    logMenuClick('transactions');
    logTap('RecepitList');
    return OnClickBottomItem?.(HomeSection.Transaction);
  };
  const MoreOnClick = () => {
    logPageView('More');
    logMenuClick('more');
    logTap('More');
    return OnClickBottomItem?.(HomeSection.More);
  };
  const KXCardOnClick = () => {
    // The shopper goes home; for the main screen, the card's section is what closes the card.
    logTap('Home');
    logPageView('Home');
    return OnClickBottomItem?.(HomeSection.KXCard);
  };
  const ScanOnClick = () => {
    logMenuClick('scanner');
    logTap('ScanScreen');
    return to(ScanScreen);
  };
  return (
    <BottomBar_Zivrana_close
      Left={
        <>
          <SectionItem section={HomeSection.Home} ActiveItem={ActiveItem} onClick={HomeOnClick} />
          <BottomBarItem icon="scanner" label={t.scanner} onClick={ScanOnClick} />
        </>
      }
      Center={
        <button
          type="button"
          class="center-cta__shape__button"
          aria-label={t.closeCard}
          onClick={() => KXCardOnClick()}
        >
          <Icon name="close" />
        </button>
      }
      CenterLabel={t.close}
      Right={
        <>
          <SectionItem section={HomeSection.Transaction} ActiveItem={ActiveItem} onClick={RecepitOnClick} />
          <SectionItem section={HomeSection.More} ActiveItem={ActiveItem} onClick={MoreOnClick} />
        </>
      }
    />
  );
}
