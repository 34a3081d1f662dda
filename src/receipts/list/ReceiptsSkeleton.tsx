/** Placeholders for the list until the first page is there. */
export const ReceiptsSkeleton = () => (
  <div class="receipt-list" aria-hidden>
    {Array.from({ length: 8 }, (_, at) => (
      <div class="skeleton" key={at} />
    ))}
  </div>
);
