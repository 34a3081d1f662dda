import { useEffect, useRef } from 'preact/hooks';
import './injectHtml.css';

/** A table that is wider than the screen scrolls by itself, with a finger and with the keyboard. */
function wrapTables(text: HTMLElement): void {
  for (const table of text.querySelectorAll('table')) {
    const wrapper = document.createElement('div');
    wrapper.className = 'wide-table';
    wrapper.tabIndex = 0;
    table.replaceWith(wrapper);
    wrapper.append(table);
  }
}

/** Shows a text that came as markup. */
export function InjectHTML({ HTML = '' }: { HTML?: string }) {
  const container = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const timer = setTimeout(async () => {
      const { cleanMarkup } = await import('./cleanMarkup.ts');
      container.current?.replaceChildren(cleanMarkup(HTML));
      if (container.current) wrapTables(container.current);
    }, 100);
    return () => clearTimeout(timer);
  }, [HTML]);

  return <div class="inject-html rich-text" ref={container} />;
}
