import { openExternal } from '../../platform/app/openExternal.ts';
import { openTerms } from './openTerms.ts';

interface OfferTermsProps {
  offer: { AdditionalTermsAndConditionP: string; AdditionalTermsAndConditionU: string };
  /** In the phone's browser, if nothing else is said. */
  open?: typeof openExternal;
  /** The shopper has gone to read them. */
  onOpened?(): void;
}

/** What leads to the terms of an offer: a few words, and the address of the whole text. */
export function OfferTerms({ offer, open = openExternal, onOpened }: OfferTermsProps) {
  const { AdditionalTermsAndConditionP: words, AdditionalTermsAndConditionU: address } = offer;
  if (!words && !address) return null;
  const LinkOnClick = (event: MouseEvent) => {
    event.preventDefault();
    const way = openTerms(address, open);
    onOpened?.();
    return way;
  };
  return (
    <p class="offer-terms">
      {words}{' '}
      {address && (
        <a class="btn-text" href={address} onClick={LinkOnClick}>
          {address}
        </a>
      )}
    </p>
  );
}
