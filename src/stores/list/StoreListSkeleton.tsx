import './storeList.css';

/** Stands for the stores until they are there. */
export const StoreListSkeleton = () => (
  <div class="stack store-list-skeleton" aria-hidden>
    {Array.from({ length: 6 }, (_, at) => (
      <div class="skeleton" key={at} />
    ))}
  </div>
);
