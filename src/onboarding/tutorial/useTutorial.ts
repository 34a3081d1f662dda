import { signal, useComputed, useSignalEffect } from '@preact/signals';
import { AddAnalyticsLog } from '../../common/analytics/AddAnalyticsLog.ts';
import { logPageView } from '../../common/analytics/logTap.ts';
import { SaveEvent } from '../../common/analytics/SaveEvent.ts';
import type { Tutorial_StrRec, TutorialRec } from '../../model/configuration/tutorialRecords.ts';
import { CustomerEventsType } from '../../model/events/CustomerEventsType.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { neighbours } from './neighbours.ts';
import {
  DataActionGetTutorialContent,
  ScreenDataSetGetTutorialsLanguages,
  type TutorialInputs,
} from './tutorialCalls.ts';

const { userclicked } = CustomerEventsType;

function reportOpening({ Tutorial, TutorialLanguage }: Tutorial_StrRec): void {
  SaveEvent({ CustomerEventTypeId: userclicked, Message: userclicked, ItemIndex: Tutorial.Id });
  logPageView(TutorialLanguage.Title);
}

/** Reports to analytics which page a new customer has reached, counted from 1. */
export const reportPage = ({ TutorialLanguage }: Tutorial_StrRec, page: number) =>
  AddAnalyticsLog('welcome_pages', {
    tutorial_name: TutorialLanguage.Title,
    welcome_page: String(page),
  });

/** Kept for the next tutorial, which so knows its neighbours at once. */
const all = signal<readonly { Tutorial: TutorialRec }[]>([]);

/** The tutorial on show and its neighbours, which may arrive later. */
export function useTutorial(inputs: TutorialInputs) {
  const content = useData(() => DataActionGetTutorialContent(inputs));
  const tutorial = useComputed(() => content.value?.Tutorial_StrList);
  useData(
    async () => {
      if (tutorial.value) all.value = (await ScreenDataSetGetTutorialsLanguages(inputs)).List;
    },
    { isOptional: true },
  );
  useSignalEffect(() => {
    if (!tutorial.value) return;
    reportOpening(tutorial.value);
    if (!inputs.IsOpenFromMenu) reportPage(tutorial.value, 1);
  });
  const around = useComputed(() => {
    const [first] = tutorial.value?.TutorialContentList ?? [];
    return neighbours(all.value, first?.TutorialId ?? inputs.TutorialId);
  });
  return { tutorial, around };
}
