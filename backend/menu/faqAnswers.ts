/*
 * Answers the app's calls for help categories and topics out of the fixed list in faq.ts. Each
 * call takes the language from the customer's locale, builds the rows anew in that language and
 * filters them by category, topic or search word. No match gives an empty List, not an error.
 */
import { textSearch } from '../../src/common/textSearch.ts';
import {
  GetFAQCategories,
  GetFAQCategory,
  GetFAQTopicById,
  GetFAQTopicsByFAQCategoryId,
  SearchFAQs,
} from '../../src/menu/help/faqCalls.ts';
import {
  FAQCategoryContentRec,
  FAQCategoryRec,
  FAQTopicContentRec,
  FAQTopicRec,
} from '../../src/model/configuration/faqRecords.ts';
import { type Language, languageOf } from '../../src/model/configuration/Language.ts';
import { answer } from '../answer.ts';
import { customerOf } from '../customers/customers.ts';
import { inLanguage } from '../inLanguage.ts';
import type { Session } from '../sessions.ts';
import { faq } from './faq.ts';

const languageOfSession = (session: Session) => languageOf(customerOf(session).locale);

const categoriesIn = (language: Language) =>
  faq.map(({ name }, at) => ({
    FAQCategory: FAQCategoryRec({ Id: at + 1 }),
    FAQCategoryContent: FAQCategoryContentRec({ Name: inLanguage(language, name) }),
  }));

/** Every question with its category. All answers take their rows from here. */
const topicsIn = (language: Language) =>
  categoriesIn(language).flatMap((category, at) =>
    (faq[at]?.questions ?? []).map(({ topic, answer }, place) => {
      // Category 2 and place 2, its third question, give 202. Ids stay unique as long as a
      // category has at most 100 questions.
      const Id = category.FAQCategory.Id * 100 + place;
      const texts = { Topic: inLanguage(language, topic), Answer: inLanguage(language, answer) };
      return {
        ...category,
        FAQTopic: FAQTopicRec({ Id }),
        FAQTopicContent: FAQTopicContentRec({ Id, FAQTopicId: Id, LanguageId: language, ...texts }),
      };
    }),
  );

type Topic = ReturnType<typeof topicsIn>[number];

const holds = (SearchWord: string) => {
  // Prepared once per request and reused for each row that the filter tests.
  const search = textSearch(SearchWord);
  // Each tag becomes a space, so that neighbouring table cells don't run together into one word,
  // and tag names and link addresses are not searched.
  return ({ FAQCategoryContent: { Name }, FAQTopicContent: { Topic, Answer } }: Topic) =>
    search.finds(`${Name} ${Topic} ${Answer.replace(/<[^>]*>/g, ' ')}`);
};

answer(GetFAQCategories, (_, session) => ({ List: categoriesIn(languageOfSession(session)) }));

answer(GetFAQCategory, ({ FAQCategoryId }, session) => ({
  List: categoriesIn(languageOfSession(session)).filter(
    ({ FAQCategory }) => FAQCategory.Id === FAQCategoryId,
  ),
}));

answer(SearchFAQs, ({ SearchWord }, session) => ({
  List: topicsIn(languageOfSession(session)).filter(holds(SearchWord)),
}));

answer(GetFAQTopicsByFAQCategoryId, ({ FAQCategoryId, SearchWord }, session) => ({
  List: topicsIn(languageOfSession(session))
    .filter(({ FAQCategory }) => FAQCategory.Id === FAQCategoryId)
    .filter(holds(SearchWord)),
}));

// GetFAQTopicById is a group of calls, and each of them gets this same answer.
for (const call of Object.values(GetFAQTopicById))
  answer(call, ({ FAQTopicId }, session) => ({
    List: topicsIn(languageOfSession(session)).filter(({ FAQTopic }) => FAQTopic.Id === FAQTopicId),
  }));
