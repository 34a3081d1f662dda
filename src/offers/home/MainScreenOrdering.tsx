import type { Language } from '../../model/Language.ts';
import type { LocalJ4yRec } from '../../store/offers/LocalJ4y.ts';
import type { LocalQormRec } from '../../store/offers/LocalQorm.ts';

export interface MainScreenOrderingProps {
  /** The sections in the order that the back end sent last, as `MainPageOrder` keeps them. */
  MainScreenOrderJSON: string;
  /** While a list is being synchronised and has no rows yet, placeholders stand for them. */
  IsSyncrhnisationInProgressJ4Y?: boolean;
  IsSyncrhnisationInProgressQORM?: boolean;
  IsSyncrhnisationInProgressCarousel?: boolean;
  IsSyncrhnisationInProgressLeaflet?: boolean;
  LanguageId: Language;

  J4UCardClick?(LocalJ4y: LocalJ4yRec): unknown;
  J4USpecialClick?(IsJolterama2: boolean): unknown;
  J4UShowAll?(): unknown;
  /** The wait for the second shake game is over. */
  J4UTimerEnd?(): unknown;
  QormClick?(LocalQorm: LocalQormRec): unknown;
  QormShowAll?(): unknown;
  /** The address may be empty. */
  CarouselMainImageClick?(ExternalURL: string): unknown;
  CarouselShowAll?(CarouselId: number, Title: string): unknown;
  /** The tapped item comes in the shape of a personal offer. */
  CarouselShowDetails?(LocalJ4y: LocalJ4yRec, CarouselName: string): unknown;
  LeafletSelected?(LeafletVersionId: number): unknown;
  /** The tiles of a carousel or of the leaflets are in the page. */
  ElementsListRendered?(): unknown;
}

/** The home screen's offers: every list of them below the other, in the back end's order. */
export function MainScreenOrdering(_: MainScreenOrderingProps) {
  return null;
}
