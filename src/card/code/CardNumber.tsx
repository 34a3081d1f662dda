/** The digits in groups, for whoever reads them out or types them. */
export const CardNumber = ({ digits }: { digits: string }) => (
  <span class="card-number">{digits.match(/.{1,4}/g)?.join(' ')}</span>
);
