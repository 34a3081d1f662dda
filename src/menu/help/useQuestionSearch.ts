import { type Data, useData } from '../../runtime/calls/useData.ts';
import { useKept } from '../../runtime/navigation/useKept.ts';
import type { TopicRow } from './faqCalls.ts';

export type FoundQuestions = Data<{ List: TopicRow[] } | undefined>;

/** A search for questions, and what it finds. */
export function useQuestionSearch(find: (SearchWord: string) => Promise<{ List: TopicRow[] } | undefined>) {
  const SearchWord = useKept('search', '');
  const found: FoundQuestions = useData(() => find(SearchWord.value), { isSearch: true, keep: 'found' });
  const SearchEvent = (SearchString: string) => {
    if (SearchString !== SearchWord.peek()) SearchWord.value = SearchString;
    // Whoever presses Enter tries again.
    else if (found.failed.peek()) found.refresh();
  };
  return { SearchWord, found, SearchEvent };
}
