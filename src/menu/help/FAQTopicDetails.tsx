import { InjectHTML } from '../../components/receivedText/InjectHTML.tsx';
import { useData } from '../../runtime/calls/useData.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Page } from '../../shell/Page.tsx';
import { GetFAQTopicById } from './faqCalls.ts';

const t = texts({
  'pl-PL': { title: 'Pytania i odpowiedzi' },
  'en-001': { title: 'Questions and answers' },
});

interface Inputs {
  FAQTopicId: number;
}

/** One question with its answer. */
function Question({ FAQTopicId, ask }: Inputs & { ask: typeof GetFAQTopicById.FAQTopicDetails }) {
  const [row] = useData(() => ask({ FAQTopicId })).value?.List ?? [];
  return (
    <Page title={row?.FAQCategoryContent.Name ?? t.title}>
      {row ? (
        <article class="stack">
          <h2>{row.FAQTopicContent.Topic}</h2>
          <InjectHTML HTML={row.FAQTopicContent.Answer} />
        </article>
      ) : (
        <div class="spinner" />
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
