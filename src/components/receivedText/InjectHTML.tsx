import { useEffect, useRef } from 'preact/hooks';
import { keepLettersIn } from '../../theme/keepLetters.ts';
import './received.css';

/** Lets a table that is wider than the screen scroll on its own, also by the keyboard. */
function wrapTables(text: HTMLElement): void {
  for (const table of text.querySelectorAll('table')) {
    const wrapper = document.createElement('div');
    wrapper.className = 'wide-table';
    wrapper.tabIndex = 0;
    table.replaceWith(wrapper);
    wrapper.append(table);
  }
}

interface InjectHTMLProps {
  HTML?: string;
  /** Called when the text is in the page, so that its links can be found. */
  OnWritten?(): unknown;
}

/** Shows a text that came as markup. */
export function InjectHTML({ HTML = '', OnWritten }: InjectHTMLProps) {
  const written = useRef(OnWritten);
  written.current = OnWritten;
  const container = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const timer = setTimeout(async () => {
      const { cleanMarkup } = await import('./cleanMarkup.ts');
      if (!container.current) return;
      container.current.replaceChildren(cleanMarkup(HTML));
      wrapTables(container.current);
      keepLettersIn(container.current);
      written.current?.();
    }, 100);
    return () => clearTimeout(timer);
  }, [HTML]);

  return (
    <div class="inject-html received">
      <div class="rich-text" ref={container} />
    </div>
  );
}
