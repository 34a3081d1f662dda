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
  action: ActionDetailsRec;
  /** Hangs over the picture's corner. */
  price?: ComponentChildren;
  onTermsOpened?(): void;
}

/** What a promotion offers, for how long, and under which conditions. */
export const PromotionDetails = ({ action, price, onTermsOpened }: PromotionDetailsProps) => (
  <article class="stack offer-page">
    <div class="promotion-picture">
      <ImgWithSkeleton
        Src={action.FullScreenImageURL || action.ImageURL}
        skeleton={<div class="skeleton" />}
      />
      <div class="promotion-picture-price">{price}</div>
    </div>
    <header class="stack tight">
      <h2>{action.CustomerAppActionName}</h2>
      <p>{action.Description}</p>
      <OfferConditions offer={action} />
    </header>
    {action.MixFreely && (
      <p class="row">
        <Icon name="basket" />
        {t.mixFreely}
      </p>
    )}
    <hr />
    <OfferDates start={action.ActionStartDate} end={action.ActionEndDate} />
    <Fact name={t.rules}>{action.AdditionalRulesOfTheAction}</Fact>
    <OfferTerms offer={action} onOpened={onTermsOpened} />
  </article>
);
