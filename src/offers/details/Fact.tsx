import type { ComponentChildren } from 'preact';

/** A text about a product, with a heading. Without a text there is no heading either. */
export const Fact = ({ name, children }: { name: string; children?: ComponentChildren }) =>
  children ? (
    <section class="stack tight">
      <h3>{name}</h3>
      <p>{children}</p>
    </section>
  ) : null;
