import { useEffect, useRef } from 'preact/hooks';
import { background } from '../../runtime/work/run.ts';
import './received.css';

/** Without a view box, a drawing would be cut off where the page shows it in another size. */
function addViewBox(svg: Element): void {
  const size = ['width', 'height'].map((name) => Number(svg.getAttribute(name)?.replace('px', '')));
  if (!svg.hasAttribute('viewBox') && size.every((length) => length > 0))
    svg.setAttribute('viewBox', `0 0 ${size.join(' ')}`);
}

/**
 * Draws SVG markup that came from outside. It is hidden from screen readers, so the element around it needs a label.
 */
export function InlineSvg({ markup }: { markup: string }) {
  const place = useRef<HTMLSpanElement>(null);
  useEffect(() => {
    background('InlineSvg', async () => {
      const { cleanMarkup } = await import('./cleanMarkup.ts');
      const drawing = cleanMarkup(markup);
      drawing.querySelectorAll('svg').forEach(addViewBox);
      place.current?.replaceChildren(drawing);
    });
  }, [markup]);
  return (
    <span class="inline-svg received" aria-hidden>
      <span ref={place} />
    </span>
  );
}
