import { ZivranaSearch } from '../../components/forms/ZivranaSearch.tsx';
import { useData } from '../../runtime/calls/useData.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { useKept } from '../../runtime/navigation/useKept.ts';
import { texts } from '../../runtime/values/texts.ts';
import { FAQTopicDetails2 } from '../../screens/menu.ts';
import { Page } from '../../shell/Page.tsx';
import { GetFAQCategory, GetFAQTopicsByFAQCategoryId } from './faqCalls.ts';
import { QuestionList } from './QuestionList.tsx';

const t = texts({
  'pl-PL': { title: 'Pytania i odpowiedzi' },
  'en-001': { title: 'Questions and answers' },
});

/** The questions of one category. */
export function FAQTopicList({ FAQCategoryId }: { FAQCategoryId: number }) {
  const SearchWord = useKept('search', '');
  const [category] = useData(() => GetFAQCategory({ FAQCategoryId })).value?.List ?? [];
  const topics = useData(() => GetFAQTopicsByFAQCategoryId({ FAQCategoryId, SearchWord: SearchWord.value }), {
    isSearch: true,
  });
  return (
    <Page title={category?.FAQCategoryContent.Name ?? t.title}>
      <div class="stack">
        <ZivranaSearch
          TextVar={SearchWord.value}
          SearchEvent={(SearchString) => (SearchWord.value = SearchString)}
        />
        <QuestionList
          topics={topics.value?.List}
          SelectTopic={(FAQTopicId) => to(FAQTopicDetails2, { FAQTopicId })}
        />
      </div>
    </Page>
  );
}
