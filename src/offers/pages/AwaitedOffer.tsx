import './offerPage.css';

/** Keeps the place of an offer or a product that the back end is being asked about. */
export const AwaitedOffer = () => (
  <div class="offer-page" aria-busy>
    <div class="skeleton" style={{ blockSize: '380px' }} />
  </div>
);
