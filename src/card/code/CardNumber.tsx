/** The digits in groups of four, which are easier to read out and to type. */
export const CardNumber = ({ digits }: { digits: string }) => (
  <span class="card-number">{digits.match(/.{1,4}/g)?.join(' ')}</span>
);
