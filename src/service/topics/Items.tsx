import { Language } from '../../model/configuration/Language.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { DataActionGetItems } from './topicCalls.ts';

interface ItemsProps {
  /** The topic whose topics are listed; 0 for those that are offered first. */
  ParentItemsId: number;
  Language: Language;
  EventGoToTopicList(ItemsId_In: number, ItemDeepnessId: number): unknown;
}

/** One level of the topics. */
export function Items({ ParentItemsId, Language: language, EventGoToTopicList }: ItemsProps) {
  const GetItems = async () => ({
    items: (await DataActionGetItems({ ParentItemsId, Language: language })).Response,
    // Asked with them: the names stay in one language until the new ones are there.
    IsPolish: language === Language.PL,
  });
  const answer = useData(GetItems, { inputs: [ParentItemsId, language] });
  if (!answer.value) return answer.failed.value ? null : <Placeholders />;
  const { items, IsPolish } = answer.value;
  return (
    <ul class="list">
      {items.map(({ Id, ItemDeepnessId, Name_PL, Name_EN }) => (
        <li key={Id}>
          <button type="button" onClick={() => EventGoToTopicList(Id, ItemDeepnessId)}>
            {IsPolish ? Name_PL : Name_EN}
          </button>
        </li>
      ))}
    </ul>
  );
}

const Placeholders = () => (
  <div class="stack" aria-busy="true">
    {[1, 2, 3, 4].map((row) => (
      <div key={row} class="skeleton" style={{ blockSize: '40px' }} />
    ))}
  </div>
);
