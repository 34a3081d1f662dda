import type { ComponentChildren } from 'preact';

/** Something to know about a product under its heading. Nothing to know, no heading. */
export const Fact = ({ name, children }: { name: string; children?: ComponentChildren }) =>
  children ? (
    <section class="stack tight">
      <h3>{name}</h3>
      <p>{children}</p>
    </section>
  ) : null;
