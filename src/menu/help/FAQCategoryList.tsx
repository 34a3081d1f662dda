import { AddAnalyticsLog } from '../../common/analytics/AddAnalyticsLog.ts';
import { SaveEvent } from '../../common/analytics/SaveEvent.ts';
import { ZivranaSearch } from '../../components/forms/ZivranaSearch.tsx';
import { CustomerEventsType } from '../../model/events/CustomerEventsType.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { FAQTopicDetails, FAQTopicList } from '../../screens/menu.ts';
import { Page } from '../../shell/Page.tsx';
import { toMore } from '../../shell/toSection.ts';
import { wayBackTo } from '../../shell/wayBackTo.ts';
import { type CategoryRow, GetFAQCategories, SearchFAQs } from './faqCalls.ts';
import { QuestionList } from './QuestionList.tsx';
import { useQuestionSearch } from './useQuestionSearch.ts';

const t = texts({
  'pl-PL': { title: 'Pytania i odpowiedzi', search: 'O co chcesz zapytać?' },
  'en-001': { title: 'Questions and answers', search: 'What’s your question?' },
});

const CustomerEventTypeId = CustomerEventsType.userclicked;

/** The categories of the questions, and a search through all of them. */
export function FAQCategoryList({ BackDestinatnion }: { BackDestinatnion: 'Help' | 'More' | '' }) {
  const categories = useData(() => GetFAQCategories(), { keep: 'categories' }).value?.List;
  const { word, found, search } = useQuestionSearch(async (SearchWord) =>
    SearchWord ? SearchFAQs({ SearchWord }) : undefined,
  );

  const logSearch = (search_term: string) => {
    // The reports expect "false" here, although something was found.
    if (found.peek()?.List.length) AddAnalyticsLog('search', { search_term, search_found: 'false' });
  };
  const openCategory = ({ FAQCategory: { Id }, FAQCategoryContent: { Name } }: CategoryRow) => {
    AddAnalyticsLog('search', { search_term: word.peek(), search_found: 'true' });
    const event = { CustomerEventTypeId, Message: 'FAQ category list', ItemIndex: Id };
    SaveEvent(event, 'menu_category_click', { category: Name });
    return to(FAQTopicList, { FAQCategoryId: Id });
  };
  const openQuestion = (FAQTopicId: number) => {
    AddAnalyticsLog('search', { search_term: word.peek() });
    SaveEvent({ CustomerEventTypeId, Message: 'FAQ topic details', ItemIndex: FAQTopicId });
    return to(FAQTopicDetails, { FAQTopicId });
  };
  const back = () => (BackDestinatnion ? wayBackTo(BackDestinatnion) : toMore('None'));
  return (
    <Page ExtendedClass="menu-screen" title={t.title} page_title="FAQ" back={back}>
      <div class="stack">
        <ZivranaSearch
          TextVar={word.value}
          SearchPrompt={t.search}
          SearchEvent={search}
          OnBlurLog={logSearch}
        />
        {word.value ? (
          <QuestionList text={word.value} found={found} open={openQuestion} />
        ) : (
          <ul class="list">
            {categories?.map((row) => (
              <li key={row.FAQCategory.Id}>
                <button type="button" onClick={() => openCategory(row)}>
                  <span>{row.FAQCategoryContent.Name}</span>
                </button>
              </li>
            ))}
          </ul>
        )}
      </div>
    </Page>
  );
}
