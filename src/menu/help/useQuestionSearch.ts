import { type Data, useData } from '../../runtime/calls/useData.ts';
import { useKept } from '../../runtime/navigation/useKept.ts';
import type { TopicRow } from './faqCalls.ts';

export type FoundQuestions = Data<{ List: TopicRow[] } | undefined>;

/** A search for questions, and what it finds. */
export function useQuestionSearch(find: (SearchWord: string) => Promise<{ List: TopicRow[] } | undefined>) {
  const word = useKept('search', '');
  const found: FoundQuestions = useData(() => find(word.value), { isSearch: true, keep: 'found' });
  const search = (SearchString: string) => {
    if (SearchString !== word.peek()) word.value = SearchString;
    // Enter without a new word tries again after a failure.
    else if (found.failed.peek()) found.refresh();
  };
  return { word, found, search };
}
