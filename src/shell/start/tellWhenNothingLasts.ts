import { effect } from '@preact/signals-core';
import { isForgetful } from '../../platform/sqlDatabase/openSqlDatabase.ts';
import { texts } from '../../runtime/values/texts.ts';
import { FeedbackMessage_Type, showNews } from '../../runtime/work/feedback.ts';

const t = texts({
  'pl-PL': {
    forgetful:
      'Brakuje miejsca na dane albo przeglądarka ich nie zapisuje. Po zamknięciu aplikacji trzeba je pobrać znowu.',
  },
  'en-001': {
    forgetful:
      'There is no space for data, or your browser does not store any. Once you close the app, everything has to load again.',
  },
});

/** Some browsers, private windows and full phones give a page no files of its own. */
export const tellWhenNothingLasts = () =>
  effect(() => {
    if (isForgetful.value) showNews(t.forgetful, FeedbackMessage_Type.Warning);
  });
