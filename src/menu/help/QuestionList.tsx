import { BlankSlate } from '../../components/messages/BlankSlate.tsx';
import { SpokenFinds } from '../../components/messages/SpokenFinds.tsx';
import { TryAgain } from '../../components/messages/TryAgain.tsx';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import type { FoundQuestions } from './useQuestionSearch.ts';

const t = texts({
  'pl-PL': {
    questions: 'Pytania',
    empty: 'Nie ma tu jeszcze pytań',
    notFound: (text: string) => `Nie ma pytania o „${text}”`,
    tryOther: 'Spróbuj innego słowa albo napisz do nas.',
    failed: 'Nie udało się pobrać pytań.',
  },
  'en-001': {
    questions: 'Questions',
    empty: 'There are no questions here yet',
    notFound: (text) => `No questions found for “${text}”`,
    tryOther: 'Try another word, or write to us.',
    failed: 'The questions could not be loaded.',
  },
});

interface QuestionListProps {
  /** What was searched for. */
  text: string;
  found: FoundQuestions;
  open(FAQTopicId: number): Onward;
}

export function QuestionList({ text, found, open }: QuestionListProps) {
  const topics = found.value?.List;
  const hasFailed = !topics && found.failed.value && !found.pending.value;
  return (
    <>
      <SpokenFinds what={t.questions} text={text} count={topics?.length} />
      {hasFailed && <TryAgain again={found.tryAgain}>{t.failed}</TryAgain>}
      {topics?.length === 0 ? (
        <BlankSlate icon="search" title={text ? t.notFound(text) : t.empty}>
          {text && <p>{t.tryOther}</p>}
        </BlankSlate>
      ) : (
        <ul class="list">
          {topics?.map(({ FAQTopic: { Id }, FAQTopicContent: { Topic } }) => (
            <li key={Id}>
              <button type="button" onClick={() => open(Id)}>
                <span>{Topic}</span>
              </button>
            </li>
          ))}
        </ul>
      )}
    </>
  );
}
