import type { ComponentChildren } from 'preact';
import { Icon } from '../../components/icons/Icon.tsx';
import { ImgWithSkeleton } from '../../components/pictures/ImgWithSkeleton.tsx';
import { texts } from '../../runtime/values/texts.ts';
import type { ActionDetailsRec } from '../details/ActionDetailsRec.ts';
import { Fact } from '../details/Fact.tsx';
import { OfferConditions } from './OfferConditions.tsx';
import { OfferDates } from './OfferDates.tsx';
import { OfferTerms } from './OfferTerms.tsx';
import './offerPage.css';

const t = texts({
  'pl-PL': {
    mixFreely: 'Możesz dowolnie łączyć produkty',
    rules: 'Zasady promocji',
  },
  'en-001': {
    mixFreely: 'Mix and match the products',
    rules: 'Terms of the promotion',
  },
});

interface PromotionDetailsProps {
  Action: ActionDetailsRec;
  /** Hangs over the picture's corner. */
  price?: ComponentChildren;
  onTermsOpened?(): void;
}

/** What a promotion offers, for how long, and under which conditions. */
export const PromotionDetails = ({ Action, price, onTermsOpened }: PromotionDetailsProps) => (
  <article class="stack offer-page">
    <div class="promotion-picture">
      <ImgWithSkeleton
        Src={Action.FullScreenImageURL || Action.ImageURL}
        skeleton={<div class="skeleton" />}
      />
      <div class="promotion-picture-price">{price}</div>
    </div>
    <header class="stack tight">
      <h2>{Action.CustomerAppActionName}</h2>
      <p>{Action.Description}</p>
      <OfferConditions offer={Action} />
    </header>
    {Action.MixFreely && (
      <p class="row">
        <Icon name="basket" />
        {t.mixFreely}
      </p>
    )}
    <hr />
    <OfferDates start={Action.ActionStartDate} end={Action.ActionEndDate} />
    <Fact name={t.rules}>{Action.AdditionalRulesOfTheAction}</Fact>
    <OfferTerms offer={Action} onOpened={onTermsOpened} />
  </article>
);
