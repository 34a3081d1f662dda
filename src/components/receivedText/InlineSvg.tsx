import { useEffect, useRef } from 'preact/hooks';
import { background } from '../../runtime/work/run.ts';
import './received.css';

/** Draws SVG markup that came from outside. It is a decoration: what holds it has the name. */
export function InlineSvg({ markup }: { markup: string }) {
  const place = useRef<HTMLSpanElement>(null);
  useEffect(() => {
    background('InlineSvg', async () => {
      const { cleanMarkup } = await import('./cleanMarkup.ts');
      place.current?.replaceChildren(cleanMarkup(markup));
    });
  }, [markup]);
  return (
    <span class="inline-svg received" aria-hidden>
      <span ref={place} />
    </span>
  );
}
