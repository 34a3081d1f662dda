/*
 * Draws the main menu for the time when the card is open, with a closing button in the middle. The
 * props are passed on to the section items, which report their taps themselves; the scanner and
 * the middle button send their reports here. The scanner leads to a screen of its own, while the
 * others hand a section to OnClickBottomItem.
 */
import { logMenuClick, logPageView, logTap } from '../../common/analytics/logTap.ts';
import { BottomBar_Zivrana_close } from '../../components/bars/BottomBar_Zivrana.tsx';
import { BottomBarItem } from '../../components/bars/BottomBarItem.tsx';
import { Icon } from '../../components/icons/Icon.tsx';
import { HomeSection } from '../../model/HomeSection.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { ScanScreen } from '../../screens/offers.ts';
import { barTexts as t } from './barTexts.ts';
import { type MainMenuProps, SectionItem } from './SectionItem.tsx';

function openScanner() {
  // The scanner is no section of the main screen, so SectionItem can't report for it.
  logMenuClick('scanner');
  logTap('ScanScreen');
  return to(ScanScreen);
}

/** The main menu while the loyalty card is on show. Its middle closes the card. */
export function BottomBar_close(props: MainMenuProps) {
  // Without a handler in the props the tap is still reported, and nothing follows.
  const closeCard = () => {
    logTap('Home');
    logPageView('Home');
    // The main screen closes the card when its section is asked for again.
    return props.OnClickBottomItem?.(HomeSection.KXCard);
  };
  return (
    <BottomBar_Zivrana_close
      Left={
        <>
          <SectionItem {...props} section={HomeSection.Home} />
          <BottomBarItem icon="scanner" label={t.scanner} onClick={openScanner} />
        </>
      }
      Center={
        <button
          type="button"
          class="center-cta__shape__button"
          aria-label={t.closeCard}
          onClick={() => closeCard()}
        >
          <Icon name="close" />
        </button>
      }
      CenterLabel={t.close}
      Right={
        <>
          <SectionItem {...props} section={HomeSection.Transaction} />
          <SectionItem {...props} section={HomeSection.More} isVisitFirst />
        </>
      }
    />
  );
}
