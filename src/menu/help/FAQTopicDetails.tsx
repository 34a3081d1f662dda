import { BlankSlate } from '../../components/messages/BlankSlate.tsx';
import { InjectHTML } from '../../components/receivedText/InjectHTML.tsx';
import { useData } from '../../runtime/calls/useData.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Page } from '../../shell/Page.tsx';
import { GetFAQTopicById } from './faqCalls.ts';

const t = texts({
  'pl-PL': { title: 'Pytania i odpowiedzi', gone: 'Tego pytania już tu nie ma' },
  'en-001': { title: 'Questions and answers', gone: 'This question is no longer available' },
});

interface Inputs {
  FAQTopicId: number;
}

/** One question with its answer. */
function Question({ FAQTopicId, ask }: Inputs & { ask: typeof GetFAQTopicById.FAQTopicDetails }) {
  const answer = useData(() => ask({ FAQTopicId })).value;
  const [row] = answer?.List ?? [];
  return (
    <Page title={answer && (row?.FAQCategoryContent.Name ?? t.title)} name={row?.FAQTopicContent.Topic}>
      {answer && !row && <BlankSlate icon="help" title={t.gone} />}
      {row && (
        <article class="stack">
          <h2>{row.FAQTopicContent.Topic}</h2>
          <InjectHTML HTML={row.FAQTopicContent.Answer} />
        </article>
      )}
    </Page>
  );
}

export const FAQTopicDetails = (inputs: Inputs) => (
  <Question {...inputs} ask={GetFAQTopicById.FAQTopicDetails} />
);

export const FAQTopicDetails2 = (inputs: Inputs) => (
  <Question {...inputs} ask={GetFAQTopicById.FAQTopicDetails2} />
);
