/*
 * Draws the main menu with the emblem in its middle. Every item reports its tap first and then
 * hands its section to OnClickBottomItem, which comes from the page.
 */
import { logMenuClick, logPageView, logTap } from '../../common/analytics/logTap.ts';
import { BottomBar_Zivrana_pollit } from '../../components/bars/BottomBar_Zivrana.tsx';
import { HomeSection } from '../../model/HomeSection.ts';
import { barTexts as t } from './barTexts.ts';
import { EmblemButton } from './EmblemButton.tsx';
import { type MainMenuProps, SectionItem } from './SectionItem.tsx';

/** The main menu. Its middle opens the loyalty card. */
export function BottomBar_pollit(props: MainMenuProps) {
  // Asks for the same section as the closing button of BottomBar_close; the handler decides
  // whether that opens or closes the card.
  const openCard = () => {
    logMenuClick('kx_card');
    logPageView('KX Card');
    logTap('KXCard');
    return props.OnClickBottomItem?.(HomeSection.KXCard);
  };
  return (
    <BottomBar_Zivrana_pollit
      Left={<SectionItem {...props} section={HomeSection.Home} />}
      Center={<EmblemButton label={t.card} onClick={openCard} />}
      CenterLabel={t.card}
      Right={
        <>
          <SectionItem {...props} section={HomeSection.Transaction} />
          <SectionItem {...props} section={HomeSection.More} />
        </>
      }
    />
  );
}
