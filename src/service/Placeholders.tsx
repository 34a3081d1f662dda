interface PlaceholdersProps {
  rows: number;
  /** Of each row, in pixels. */
  height: number;
}

/** Shown while a form, a list or a conversation is being loaded. */
export const Placeholders = ({ rows, height }: PlaceholdersProps) => (
  <div class="stack" aria-busy="true">
    {Array.from({ length: rows }, (_, at) => (
      <div key={at} class="skeleton" style={{ blockSize: `${height}px` }} />
    ))}
  </div>
);
