import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import type { TopicRow } from './faqCalls.ts';

const t = texts({
  'pl-PL': { nothing: 'Nie ma takiego pytania. Spróbuj innego słowa albo napisz do nas.' },
  'en-001': { nothing: 'There is no such question. Try another word, or write to us.' },
});

interface QuestionListProps {
  /** Undefined until they are there. */
  topics: readonly TopicRow[] | undefined;
  SelectTopic(FAQTopicId: number): Onward;
}

export function QuestionList({ topics, SelectTopic }: QuestionListProps) {
  if (!topics) return null;
  return (
    <>
      <ul class="list">
        {topics.map(({ FAQTopic: { Id }, FAQTopicContent: { Topic } }) => (
          <li key={Id}>
            <button type="button" onClick={() => SelectTopic(Id)}>
              <span>{Topic}</span>
            </button>
          </li>
        ))}
      </ul>
      <p role="status">{topics.length === 0 && t.nothing}</p>
    </>
  );
}
