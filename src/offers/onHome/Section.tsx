import { GetLocalFeatureToggleValue } from '../../common/toggles/GetLocalFeatureToggleValue.ts';
import { useFeatureToggle } from '../../common/toggles/useFeatureToggle.ts';
import { FeatureToggle } from '../../model/configuration/FeatureToggle.ts';
import { MainPageOrderElementType } from '../../model/offers/MainPageOrderStrRec.ts';
import type { MainScreenOrderRec } from '../../model/offers/MainScreenOrderRec.ts';
import type { LocalJ4yRec } from '../../phoneData/offers/LocalJ4y.ts';
import type { LocalQormRec } from '../../phoneData/offers/LocalQorm.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { offersFetch } from '../../sync/firstFetch.ts';
import { MissingOffers } from '../absent/MissingOffers.tsx';
import { J4UMain, J4UMain_v2 } from '../strips/J4UMain.tsx';
import { LeafletMain } from '../strips/LeafletMain.tsx';
import { QormMain, QormMain_v2 } from '../strips/QormMain.tsx';
import { RenderCarouselByIdMainWidget } from '../strips/RenderCarouselByIdMainWidget.tsx';

export interface SectionProps {
  /** Fetches what could not be loaded. */
  tryAgain?(): Promise<void>;

  J4UCardClick?(LocalJ4y: LocalJ4yRec): Onward;
  J4USpecialClick?(IsJolterama2: boolean): Onward;
  J4UShowAll?(): Onward;
  /** The wait for the second shake game is over. */
  J4UTimerEnd?(): unknown;
  QormClick?(LocalQorm: LocalQormRec): Onward;
  QormShowAll?(): Onward;
  /** The address may be empty. */
  CarouselMainImageClick?(ExternalURL: string): Onward;
  CarouselShowAll?(CarouselId: number, Title: string): Onward;
  /** Gets the tapped item as if it were a personal offer. */
  CarouselShowDetails?(LocalJ4y: LocalJ4yRec, CarouselName: string): Onward;
  LeafletSelected?(LeafletVersionId: number): Onward;
}

interface OwnProps extends SectionProps {
  section: MainScreenOrderRec;
}

/** One list of the home screen's offers. */
export function Section({ section, tryAgain, ...props }: OwnProps) {
  const fetch = offersFetch(section.MainPageOederTypeId);
  const standIns = {
    IsSyncrhnisationInProgress: fetch === 'awaited',
    // Without a session only a new sign-in helps, for which the home section asks.
    notice: fetch === 'missing' && !Zivrana.ForceRelogin.value && <MissingOffers tryAgain={tryAgain} />,
  };
  const isOneSize = GetLocalFeatureToggleValue(FeatureToggle.OneSizeOfAllCards);
  const PersonalOffers = isOneSize ? J4UMain_v2 : J4UMain;
  const InterestingOffers = isOneSize ? QormMain_v2 : QormMain;
  const hasCarousels = useFeatureToggle(FeatureToggle.Carousels);
  switch (section.MainPageOederTypeId) {
    case MainPageOrderElementType.J4y:
      return (
        <PersonalOffers
          {...standIns}
          OnClick={props.J4UCardClick}
          SpecialClick={props.J4USpecialClick}
          ShowAll={props.J4UShowAll}
          TimerEndEvent={props.J4UTimerEnd}
        />
      );
    case MainPageOrderElementType.Qorm:
      return <InterestingOffers {...standIns} OnClick={props.QormClick} ShowAll={props.QormShowAll} />;
    case MainPageOrderElementType.Carousel:
      if (hasCarousels === false) return null;
      return (
        <RenderCarouselByIdMainWidget
          CarouselId_Mainwidget={section.CarouselId}
          {...standIns}
          OnClick_MainImage={props.CarouselMainImageClick}
          OnClick_ShowAll={props.CarouselShowAll}
          OnClick_ShowDetails={props.CarouselShowDetails}
        />
      );
    case MainPageOrderElementType.Leaflet:
      return (
        <LeafletMain
          {...standIns}
          SelectedLeaflet={(_, LeafletVersionId) => props.LeafletSelected?.(LeafletVersionId)}
        />
      );
    default:
      // A later version of the back end may name other kinds.
      return null;
  }
}
