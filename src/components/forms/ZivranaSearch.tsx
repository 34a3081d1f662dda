import { useSignal } from '@preact/signals';
import { useEffect, useRef } from 'preact/hooks';
import { texts } from '../../runtime/values/texts.ts';
import { Icon } from '../icons/Icon.tsx';
import './search.css';

const t = texts({
  'pl-PL': { search: 'Szukaj…', clear: 'Wyczyść' },
  'en-001': { search: 'Search…', clear: 'Clear' },
});

interface ZivranaSearchProps {
  /** What the host searches for. */
  TextVar?: string;
  /** The length from which a text is searched for while it is being typed. */
  SearchCount?: number;
  SearchPrompt?: string;
  /** A text to search for; an empty one ends the search. */
  SearchEvent?(SearchString: string): unknown;
  /** The shopper has left the field. */
  OnBlurLog?(SearchString: string): unknown;
}

/** The search field above a list. */
export function ZivranaSearch(props: ZivranaSearchProps) {
  const { TextVar = '', SearchCount = 3, SearchPrompt = t.search, SearchEvent, OnBlurLog } = props;
  const field = useRef<HTMLInputElement>(null);
  const text = useSignal(TextVar);
  const searched = useRef(TextVar);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(pause.current), []);
  useEffect(() => {
    // While the field has the focus, the host's text is that of an earlier search.
    if (document.activeElement === field.current) return;
    text.value = TextVar;
    searched.current = TextVar;
  }, [TextVar, text]);

  const search = () => {
    clearTimeout(pause.current);
    searched.current = text.peek();
    SearchEvent?.(searched.current);
  };
  const type = (typed: string) => {
    text.value = typed;
    clearTimeout(pause.current);
    const isWorthIt = typed.length >= SearchCount || searched.current !== '';
    if (isWorthIt && typed !== searched.current) pause.current = setTimeout(search, 300);
  };
  const clear = () => {
    text.value = '';
    search();
    field.current?.focus();
  };

  return (
    <search class="custom-search-wraper">
      <form
        onSubmit={(event) => {
          event.preventDefault();
          search();
        }}
      >
        <Icon name="search" />
        <input
          class="custom-search"
          ref={field}
          type="search"
          enterkeyhint="search"
          autocomplete="off"
          aria-label={SearchPrompt}
          placeholder={SearchPrompt}
          value={text}
          onInput={({ currentTarget }) => type(currentTarget.value)}
          onBlur={() => OnBlurLog?.(text.peek())}
        />
        {text.value && (
          <button type="button" class="clear-pos" onClick={clear}>
            <Icon name="close" label={t.clear} />
          </button>
        )}
      </form>
    </search>
  );
}
