/*
 * Offers the topics below a chosen first topic, by giving `FurtherTopics` its own prompt and page
 * name.
 */
import { texts } from '../../runtime/values/texts.ts';
import { FurtherTopics } from './FurtherTopics.tsx';

const t = texts({ 'pl-PL': { prompt: 'Co dokładnie?' }, 'en-001': { prompt: 'Which of these fits best?' } });

/** The topics of the second level. */
export const Category = ({ ItemId }: { ItemId: number }) => (
  <FurtherTopics ItemId={ItemId} page_title="Category" prompt={t.prompt} />
);
