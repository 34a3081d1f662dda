/*
 * Answers the calls of the home screen: stories, legal documents, the tobacco question and
 * reported errors. Each one depends on the session's customer.
 */
import {
  AcceptLegalDocuments,
  GetZuckStories,
  TobaccoPopupAnswer,
  VQM_Error,
} from '../../src/mainScreen/homeSection/homeCalls.ts';
import { languageOf } from '../../src/model/configuration/Language.ts';
import { answer } from '../answer.ts';
import { customerOf } from '../customers/customers.ts';
import { acceptDocuments } from '../legal/consents.ts';
import { signedIn } from '../sessions.ts';
import { storiesIn } from './stories.ts';

answer(GetZuckStories, (_, session) => ({ StoriesList: storiesIn(languageOf(customerOf(session).locale)) }));

// The journal has it.
answer(VQM_Error, (_, session) => {
  // The id is not used; the call is there for the check of the sign-in.
  signedIn(session);
  return {};
});

answer(AcceptLegalDocuments, ({ AcceptedLegalList }, session) =>
  acceptDocuments(customerOf(session), AcceptedLegalList),
);

answer(TobaccoPopupAnswer, ({ Answer }, session) => {
  // Either answer replaces 'to ask', so the next settings no longer ask for the popup, while the
  // customer can still change the answer.
  customerOf(session).tobacco = Answer ? 'agreed' : 'refused';
  return {};
});
