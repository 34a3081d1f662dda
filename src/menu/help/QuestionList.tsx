import { TryAgain } from '../../components/messages/TryAgain.tsx';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import type { FoundQuestions } from './useQuestionSearch.ts';

const t = texts({
  'pl-PL': {
    nothing: 'Nie ma takiego pytania. Spróbuj innego słowa albo napisz do nas.',
    failed: 'Nie udało się pobrać pytań.',
  },
  'en-001': {
    nothing: 'No questions found. Try another word, or write to us.',
    failed: 'The questions could not be loaded.',
  },
});

interface QuestionListProps {
  found: FoundQuestions;
  open(FAQTopicId: number): Onward;
}

export function QuestionList({ found, open }: QuestionListProps) {
  const topics = found.value?.List;
  if (!topics) {
    const hasFailed = found.failed.value && !found.pending.value;
    return hasFailed ? <TryAgain again={found.tryAgain}>{t.failed}</TryAgain> : null;
  }
  return (
    <>
      <ul class="list">
        {topics.map(({ FAQTopic: { Id }, FAQTopicContent: { Topic } }) => (
          <li key={Id}>
            <button type="button" onClick={() => open(Id)}>
              <span>{Topic}</span>
            </button>
          </li>
        ))}
      </ul>
      <p role="status">{topics.length === 0 && t.nothing}</p>
    </>
  );
}
