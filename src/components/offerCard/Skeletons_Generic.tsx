import type { ComponentChildren } from 'preact';
import './skeletons.css';

interface Skeletons_GenericProps {
  /** Shows the placeholder in place of the content. */
  IsShowSkeleton?: boolean;
  /** The style class that gives the card its size. */
  CardSize?: string;
  /** The placeholder is that of a product's card, and not of a picture. */
  IsProduct?: boolean;
  /** Further style classes for the placeholder. */
  ExtendedClass?: string;
  children?: ComponentChildren;
}

/** A card, or its placeholder while it is loading. Both are equally large, so that nothing moves. */
export function Skeletons_Generic(props: Skeletons_GenericProps) {
  const { IsShowSkeleton, CardSize = '', IsProduct, ExtendedClass = '', children } = props;
  if (!IsShowSkeleton) return <>{children}</>;
  return (
    <div class={`offer-card card-skeleton ${CardSize} ${IsProduct ? '' : 'skeleton'} ${ExtendedClass}`}>
      {IsProduct && (
        <>
          <span class="skeleton" />
          <span class="skeleton" />
          <span class="skeleton" />
        </>
      )}
    </div>
  );
}
