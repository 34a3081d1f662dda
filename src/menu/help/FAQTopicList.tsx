import { ZivranaSearch } from '../../components/forms/ZivranaSearch.tsx';
import { useData } from '../../runtime/calls/useData.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { FAQTopicDetails2 } from '../../screens/menu.ts';
import { Page } from '../../shell/Page.tsx';
import { GetFAQCategory, GetFAQTopicsByFAQCategoryId } from './faqCalls.ts';
import { QuestionList } from './QuestionList.tsx';
import { useQuestionSearch } from './useQuestionSearch.ts';

const t = texts({
  'pl-PL': { title: 'Pytania i odpowiedzi' },
  'en-001': { title: 'Questions and answers' },
});

/** The questions of one category. */
export function FAQTopicList({ FAQCategoryId }: { FAQCategoryId: number }) {
  const answer = useData(() => GetFAQCategory({ FAQCategoryId }), { isOptional: true, keep: 'category' });
  const [category] = answer.value?.List ?? [];
  const { word, found, search } = useQuestionSearch((SearchWord) =>
    GetFAQTopicsByFAQCategoryId({ FAQCategoryId, SearchWord }),
  );
  return (
    <Page title={(category || answer.settled.value) && (category?.FAQCategoryContent.Name ?? t.title)}>
      <div class="stack">
        <ZivranaSearch TextVar={word.value} SearchEvent={search} />
        <QuestionList
          text={word.value}
          found={found}
          open={(FAQTopicId) => to(FAQTopicDetails2, { FAQTopicId })}
        />
      </div>
    </Page>
  );
}
