/*
 * Turns a carousel row into its tiles. The three conditions are tested one by one, not as
 * alternatives, so a row with an SppId above 0 whose kind is Action gives a product followed by a
 * promotion. A row that meets none of them draws nothing.
 */
import { ProductCard_Size } from '../../components/offerCard/ProductCard_Size.ts';
import { ImgWithSkeleton } from '../../components/pictures/ImgWithSkeleton.tsx';
import { OfferType } from '../../model/offers/OfferType.ts';
import type { LocalCarouselRec } from '../../phoneData/offers/LocalCarousel.ts';
import { toActionDetails } from '../details/ActionDetailsRec.ts';
import { kindOf } from '../details/kindOf.ts';
import { toSppDetails } from '../details/SppDetailsRec.ts';
import { CarouselActions } from './CarouselActions.tsx';
import { CarouselSPP } from './CarouselSPP.tsx';

/**
 * The skeleton has the same size classes as the picture. PersonalOffer uses this tile too, for its
 * static content.
 */
export const CarouselPicture = ({ ImageURL }: { ImageURL: string }) => (
  <ImgWithSkeleton
    Src={ImageURL}
    ExtendedClass="carousel-card-size largest"
    skeleton={<div class="carousel-card-size largest skeleton" />}
  />
);

/** A tile of a carousel: a picture, a product or a promotion. One row may be several of these. */
export const CarouselItem = ({ row }: { row: LocalCarouselRec }) => (
  <>
    {kindOf(row) === OfferType.StaticContent && <CarouselPicture ImageURL={row.ImageURL} />}
    {row.SppId > 0 && <CarouselSPP Spp={toSppDetails(row)} Size={ProductCard_Size.small} />}
    {kindOf(row) === OfferType.Action && <CarouselActions Action={toActionDetails(row)} />}
  </>
);
