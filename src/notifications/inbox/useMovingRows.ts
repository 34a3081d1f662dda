import { useLayoutEffect, useRef } from 'preact/hooks';

const movement = { duration: 250, easing: 'ease-out' };

/** Gives the reference to a list whose rows move to their new places when one comes or goes. */
export function useMovingRows(rows: unknown) {
  const list = useRef<HTMLUListElement>(null);
  const places = useRef<ReadonlyMap<Element, number>>(undefined);
  useLayoutEffect(() => {
    const before = places.current;
    const shown = [...(list.current?.children ?? [])] as HTMLElement[];
    places.current = new Map(shown.map((row) => [row, row.offsetTop]));
    if (!before?.size || matchMedia('(prefers-reduced-motion: reduce)').matches) return;
    for (const row of shown) {
      const from = before.get(row);
      if (from === undefined) row.animate({ opacity: [0, 1] }, movement);
      else if (from !== row.offsetTop)
        row.animate({ translate: [`0 ${from - row.offsetTop}px`, '0 0'] }, movement);
    }
  }, [rows]);
  return list;
}
