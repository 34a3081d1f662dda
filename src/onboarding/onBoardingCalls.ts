import { TutorialRec } from '../model/configuration/tutorialRecords.ts';
import { wrapper } from '../model/wrapper.ts';
import { serverCall } from '../runtime/calls/serverCall.ts';
import { list, text } from '../runtime/values/fields.ts';

const path = 'Zivrana/RegistrationFlow/OnBoarding';

export const DataActionGetInitialData = serverCall(`${path}/DataActionGetInitialData`, {
  version: 'TZyHwv76rwEjbnu2RoV+Fw',
  client: 'Zivrana',
  outputs: { Domain: text(), ChallengeToken: text() },
});

/** All tutorials. A new customer is shown the first one. */
export const ScreenDataSetGetTutorials = serverCall(`${path}/ScreenDataSetGetTutorials`, {
  version: 'xzT3G5cOrjqXGNStl52buA',
  client: 'Zivrana',
  max: 50,
  outputs: { List: list(wrapper('Tutorial', TutorialRec)) },
});

/** Tells the back end of a sign-in that failed in the app. */
export const VQM_Error = serverCall(`${path}/ActionVQM_Error`, {
  version: 'mCy7YDtjeIGPt3UHXlIiJA',
  inputs: { ModuleName: text(), Message: text(), Details: text() },
});
