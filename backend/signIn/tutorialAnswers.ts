import { ContentType } from '../../src/model/configuration/ContentType.ts';
import { languageOf } from '../../src/model/configuration/Language.ts';
import {
  Tutorial_StrRec,
  TutorialContentRec,
  TutorialLanguageRec,
  TutorialRec,
} from '../../src/model/configuration/tutorialRecords.ts';
import { DataActionGetInitialData, ScreenDataSetGetTutorials } from '../../src/onboarding/onBoardingCalls.ts';
import {
  DataActionGetTutorialContent,
  ScreenDataSetGetTutorialsLanguages,
} from '../../src/onboarding/tutorial/tutorialCalls.ts';
import { answer } from '../answer.ts';
import { makeChallenge } from '../challenge.ts';
import { customerOf } from '../customers/customers.ts';
import { inLanguage } from '../inLanguage.ts';
import { pictureOf } from '../pictures/pictureOf.ts';
import { tutorials } from './tutorials.ts';

answer(DataActionGetInitialData, () => ({ Domain: 'localhost', ChallengeToken: makeChallenge() }));

const withId = tutorials.map((tutorial, at) => ({ ...tutorial, id: at + 1 }));

answer(ScreenDataSetGetTutorials, () => ({
  List: withId.map(({ id }) => ({ Tutorial: TutorialRec({ Id: id }) })),
}));

answer(ScreenDataSetGetTutorialsLanguages, (_, session) => {
  const language = languageOf(customerOf(session).locale);
  return {
    List: withId.map(({ id, title }) => ({
      Tutorial: TutorialRec({ Id: id }),
      TutorialLanguage: TutorialLanguageRec({ Title: inLanguage(language, title) }),
    })),
  };
});

answer(DataActionGetTutorialContent, ({ TutorialId }, session) => {
  const language = languageOf(customerOf(session).locale);
  // Without a choice it is the first one.
  const found = withId.find(({ id }) => id === (TutorialId || 1));
  if (!found) return {};
  const pages = found.pages.map(({ title, text, animation }, Order) =>
    TutorialContentRec({
      Id: found.id * 100 + Order,
      TutorialId: found.id,
      ContentURL: animation ?? pictureOf.tutorial(found.id, Order),
      Title: inLanguage(language, title),
      Text: inLanguage(language, text),
      Order,
      LanguageId: language,
      ContentTypeId: animation ? ContentType.Animation : ContentType.Picture,
      IsLoop: animation !== undefined,
    }),
  );
  return {
    Tutorial_StrList: Tutorial_StrRec({
      Tutorial: TutorialRec({ Id: found.id }),
      TutorialContentList: pages,
      TutorialLanguage: TutorialLanguageRec({ Title: inLanguage(language, found.title) }),
    }),
  };
});
