import {
  Tutorial_StrRec,
  TutorialLanguageRec,
  TutorialRec,
} from '../../model/configuration/tutorialRecords.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { list, type ValuesOf } from '../../runtime/values/fields.ts';
import { record } from '../../runtime/values/record.ts';
import { Tutorial } from '../../screens/onboarding.ts';

const path = 'Zivrana/MainFlow/Tutorial';

export type TutorialInputs = ValuesOf<typeof Tutorial.inputs>;

/** One tutorial in the customer's language. */
export const DataActionGetTutorialContent = serverCall(`${path}/DataActionGetTutorialContent`, {
  client: 'Zivrana',
  variables: Tutorial.inputs,
  outputs: { Tutorial_StrList: Tutorial_StrRec },
});

const TutorialLanguageTutorialRecord = record('TutorialLanguageTutorialRecord', {
  TutorialLanguage: TutorialLanguageRec,
  Tutorial: TutorialRec,
});

/** All tutorials, in the order in which they follow each other. */
export const ScreenDataSetGetTutorialsLanguages = serverCall(`${path}/ScreenDataSetGetTutorialsLanguages`, {
  client: 'Zivrana',
  variables: Tutorial.inputs,
  max: 50,
  outputs: { List: list(TutorialLanguageTutorialRecord) },
});
