import './offerPage.css';

/** The placeholder of an offer or a product while the back end is asked. */
export const AwaitedOffer = () => (
  <div class="offer-page" aria-busy>
    <div class="skeleton" style={{ blockSize: '380px' }} />
  </div>
);
