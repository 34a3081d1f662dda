import { effect } from '@preact/signals-core';
import { isForgetful } from '../../platform/sqlDatabase/openSqlDatabase.ts';
import { texts } from '../../runtime/values/texts.ts';
import { FeedbackMessage_Type, showFeedback } from '../../runtime/work/feedback.ts';

const t = texts({
  'pl-PL': {
    forgetful:
      'Ta przeglądarka nie pozwala zapisywać danych. Po zamknięciu aplikacji trzeba je pobrać znowu.',
  },
  'en-001': {
    forgetful:
      'This browser keeps no data for the app. When you close it, everything has to be loaded again.',
  },
});

/** Some browsers, and private windows, give a page no files of its own. */
export const tellWhenNothingLasts = () =>
  effect(() => {
    if (isForgetful.value) showFeedback(t.forgetful, FeedbackMessage_Type.Warning);
  });
