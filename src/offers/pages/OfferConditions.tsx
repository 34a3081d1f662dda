import { texts } from '../../runtime/values/texts.ts';

const t = texts({
  'pl-PL': { onlyWithCard: 'Tylko z kartą' },
  'en-001': { onlyWithCard: 'Only with your card' },
});

interface OfferConditionsProps {
  offer: { IsOnlyWithZivmoraCard: boolean; Limits: string; PromoDetails: string };
}

/** Who gets an offer, and how much of it. */
export const OfferConditions = ({ offer }: OfferConditionsProps) => (
  <>
    {offer.IsOnlyWithZivmoraCard && <p class="badge">{t.onlyWithCard}</p>}
    {offer.Limits && <p>{offer.Limits}</p>}
    {offer.PromoDetails && <p>{offer.PromoDetails}</p>}
  </>
);
