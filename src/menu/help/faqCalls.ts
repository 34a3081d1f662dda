import {
  FAQCategoryContentRec,
  FAQCategoryRec,
  FAQTopicContentRec,
  FAQTopicRec,
} from '../../model/configuration/faqRecords.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { list, longInteger, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

const category = { FAQCategoryContent: FAQCategoryContentRec, FAQCategory: FAQCategoryRec };
const topic = { FAQTopicContent: FAQTopicContentRec, FAQTopic: FAQTopicRec };

export const FAQCategoryContentFAQCategoryRecord = record('FAQCategoryContentFAQCategoryRecord', category);
export type CategoryRow = RecordOf<typeof FAQCategoryContentFAQCategoryRecord>;

export const FAQTopicContentFAQTopicRecord = record('FAQTopicContentFAQTopicRecord', topic);
export type TopicRow = RecordOf<typeof FAQTopicContentFAQTopicRecord>;

export const FAQCategoryContentFAQTopicContentFAQTopicFAQCategoryRecord = record(
  'FAQCategoryContentFAQTopicContentFAQTopicFAQCategoryRecord',
  {
    FAQCategoryContent: FAQCategoryContentRec,
    FAQTopicContent: FAQTopicContentRec,
    FAQTopic: FAQTopicRec,
    FAQCategory: FAQCategoryRec,
  },
);

// All of them answer in the customer's language.

const client = 'Zivrana';
const categories = { List: list(FAQCategoryContentFAQCategoryRecord) };
const topics = { List: list(FAQTopicContentFAQTopicRecord) };

export const GetFAQCategories = serverCall('Zivrana/FAQ/FAQCategoryList/ScreenDataSetGetFAQCategories', {
  client,
  max: 50,
  outputs: categories,
});

/** Searches the questions of all categories. */
export const SearchFAQs = serverCall('Zivrana/FAQ/FAQCategoryList/ScreenDataSetSearchFAQs', {
  client,
  variables: { SearchWord: text() },
  max: 50,
  outputs: topics,
});

export const GetFAQCategory = serverCall('Zivrana/FAQ/FAQTopicList/ScreenDataSetGetFAQCategory', {
  client,
  variables: { FAQCategoryId: longInteger() },
  max: 1,
  outputs: categories,
});

/** The questions of one category; with a search word, those that hold it. */
export const GetFAQTopicsByFAQCategoryId = serverCall(
  'Zivrana/FAQ/FAQTopicList/ScreenDataSetGetFAQTopicsByFAQCategoryId',
  {
    client,
    variables: { FAQCategoryId: longInteger(), SearchWord: text() },
    max: 50,
    outputs: topics,
  },
);

const topicById = (screen: string) =>
  serverCall(`Zivrana/FAQ/${screen}/ScreenDataSetGetFAQTopicById`, {
    client,
    variables: { FAQTopicId: longInteger() },
    max: 1,
    outputs: { List: list(FAQCategoryContentFAQTopicContentFAQTopicFAQCategoryRecord) },
  });

/** One question with its answer. Each of the two screens that show one has a call of its own. */
export const GetFAQTopicById = {
  FAQTopicDetails: topicById('FAQTopicDetails'),
  FAQTopicDetails2: topicById('FAQTopicDetails2'),
};
