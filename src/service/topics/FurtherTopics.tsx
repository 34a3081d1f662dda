/*
 * Shows one further level of topics as the first step of a new submission. `Items` loads the
 * topics below `ItemId` and reports a tap with the topic's depth: `ItemDeepness.Form` opens the
 * form, while any other depth opens `Subcategory` for the chosen topic. That screen can repeat
 * itself, so the number of levels is not fixed here.
 */
import { StepHeading } from '../../components/messages/StepHeading.tsx';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { back, to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Subcategory } from '../../screens/service.ts';
import { Page } from '../../shell/Page.tsx';
import { FormSteps } from '../FormSteps.tsx';
import { Items } from './Items.tsx';
import { toForm } from './toForm.ts';
import { ItemDeepness } from './topicRecords.ts';

const t = texts({ 'pl-PL': { title: 'Nowe zgłoszenie' }, 'en-001': { title: 'New submission' } });

interface FurtherTopicsProps {
  /** The topic whose topics are offered. */
  ItemId: number;
  /**
   * Tells the levels apart, since the visible title is the same on each.
   */
  page_title: string;
  prompt: string;
}

/** Narrows a topic down, until one of them opens the form. */
export const FurtherTopics = ({ ItemId, page_title, prompt }: FurtherTopicsProps) => (
  <Page title={t.title} page_title={page_title} back={back}>
    <div class="stack">
      <FormSteps current={1} />
      <StepHeading heading="h2">{prompt}</StepHeading>
      <Items
        ParentItemsId={ItemId}
        Language={Zivrana.LanguageId.value}
        EventGoToTopicList={(chosen, depth) =>
          depth === ItemDeepness.Form ? toForm(chosen) : to(Subcategory, { ItemId: chosen })
        }
      />
    </div>
  </Page>
);
