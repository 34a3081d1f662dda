import { texts } from '../../runtime/values/texts.ts';
import { FurtherTopics } from './FurtherTopics.tsx';

const t = texts({ 'pl-PL': { prompt: 'Wybierz temat' }, 'en-001': { prompt: 'Choose the topic' } });

/** The topics of the third level, and of any below it. */
export const Subcategory = ({ ItemId }: { ItemId: number }) => (
  <FurtherTopics ItemId={ItemId} page_title="Subcategory" prompt={t.prompt} />
);
