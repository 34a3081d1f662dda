import { useEffect, useRef } from 'preact/hooks';
import { keepLettersIn } from '../../theme/keepLetters.ts';
import { useLostPicture } from '../pictures/useLostPicture.ts';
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
  const { isLost, lose } = useLostPicture(HTML);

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

  useEffect(() => {
    if (isLost) return;
    for (const picture of container.current?.querySelectorAll<HTMLImageElement>('img[data-lost]') ?? []) {
      picture.removeAttribute('data-lost');
      // Loads it again.
      picture.setAttribute('src', picture.src);
    }
  }, [isLost]);

  const noteLost = ({ target }: Event) => {
    (target as Element).setAttribute('data-lost', '');
    lose();
  };
  return (
    <div class="inject-html received">
      <div class="rich-text" ref={container} onErrorCapture={noteLost} />
    </div>
  );
}
