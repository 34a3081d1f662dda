import type { ComponentChildren } from 'preact';
import { TryAgain } from '../../components/messages/TryAgain.tsx';
import { Language } from '../../model/configuration/Language.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { Placeholders } from '../Placeholders.tsx';
import { DataActionGetItems } from './topicCalls.ts';

const t = texts({
  'pl-PL': { failed: 'Nie udało się pobrać tematów.' },
  'en-001': { failed: 'The topics could not be loaded.' },
});

interface ItemsProps {
  /** The topic whose topics are listed; 0 for those that are offered first. */
  ParentItemsId: number;
  Language: Language;
  EventGoToTopicList(ItemsId_In: number, ItemDeepnessId: number): Onward;
  /**
   * Shown below the topics, and also when they cannot be loaded. It waits for their answer, so that nothing moves under
   * a finger.
   */
  children?: ComponentChildren;
}

/** One level of the topics. */
export function Items({ ParentItemsId, Language: language, EventGoToTopicList, children }: ItemsProps) {
  const getItems = async () => ({
    items: (await DataActionGetItems({ ParentItemsId, Language: language })).Response,
    // Kept with the answer, so that the names change their language only when the new topics are there.
    isPolish: language === Language.PL,
  });
  const answer = useData(getItems, {
    inputs: [ParentItemsId, language],
    isOptional: Boolean(children),
    keep: 'topics',
  });
  if (!answer.value && answer.pending.value) return <Placeholders rows={4} height={40} />;
  if (!answer.value)
    return (
      children && (
        <>
          <TryAgain again={answer.tryAgain}>{t.failed}</TryAgain>
          {children}
        </>
      )
    );
  const { items, isPolish } = answer.value;
  return (
    <>
      <ul class="list">
        {items.map(({ Id, ItemDeepnessId, Name_PL, Name_EN }) => (
          <li key={Id}>
            <button type="button" onClick={() => EventGoToTopicList(Id, ItemDeepnessId)}>
              {isPolish ? Name_PL : Name_EN}
            </button>
          </li>
        ))}
      </ul>
      {children}
    </>
  );
}
