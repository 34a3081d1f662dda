import { openExternal } from '../../platform/app/openExternal.ts';
import { openTerms } from './openTerms.ts';

interface OfferTermsProps {
  offer: { AdditionalTermsAndConditionP: string; AdditionalTermsAndConditionU: string };
  /** How the address is opened: without it, in the phone's browser. */
  open?: typeof openExternal;
  onOpened?(): void;
}

/** A few words about the terms of an offer, and the link to the whole text. */
export function OfferTerms({ offer, open = openExternal, onOpened }: OfferTermsProps) {
  const { AdditionalTermsAndConditionP: words, AdditionalTermsAndConditionU: address } = offer;
  if (!words && !address) return null;
  const readTerms = (event: MouseEvent) => {
    event.preventDefault();
    const way = openTerms(address, open);
    onOpened?.();
    return way;
  };
  return (
    <p class="offer-terms">
      {words}{' '}
      {address && (
        <a class="btn-text" href={address} onClick={readTerms}>
          {address}
        </a>
      )}
    </p>
  );
}
