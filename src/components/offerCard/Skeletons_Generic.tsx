import type { ComponentChildren } from 'preact';
import './skeletons.css';

interface Skeletons_GenericProps {
  /** Shows the placeholder in place of the content. */
  IsShowSkeleton?: boolean;
  /** The style class that gives the card its size. */
  CardSize?: string;
  ExtendedClass?: string;
  /** What is awaited. Without one of these it is a picture. */
  IsProduct?: boolean;
  IsJ4Y?: boolean;
  /** The placeholder `content`. */
  children?: ComponentChildren;
}

/** A card, or what stands for it while it is awaited. Both are equally large, so that nothing jumps. */
export function Skeletons_Generic(props: Skeletons_GenericProps) {
  const { IsShowSkeleton, CardSize = '', ExtendedClass = '', IsProduct, IsJ4Y, children } = props;
  if (!IsShowSkeleton) return <>{children}</>;
  const isCard = IsProduct || IsJ4Y;
  return (
    <div class={`offer-card card-skeleton ${CardSize} ${ExtendedClass} ${isCard ? '' : 'skeleton'}`}>
      {isCard && (
        <>
          <span class="skeleton" />
          <span class="skeleton" />
          <span class="skeleton" />
        </>
      )}
    </div>
  );
}
