import { inLanguage } from '../../backend/inLanguage.ts';
import { messages } from '../../backend/messages/messages.ts';
import { pictureOf } from '../../backend/pictures/pictureOf.ts';
import type { Language } from '../../src/model/configuration/Language.ts';
import { LocalNotificationRec } from '../../src/phoneData/content/LocalNotification.ts';
import { now } from '../../src/runtime/values/dateTime.ts';

/** Three that are new, and one that has been read. */
export const exampleNotifications = (language: Language) =>
  messages.slice(0, 4).map(({ title, text, picture }, at) =>
    LocalNotificationRec({
      Title: inLanguage(language, title),
      MessagePreview: inLanguage(language, text),
      MessageText: `<p>${inLanguage(language, text)}</p><p><a href="https://example.com">example.com</a></p>`,
      TopImageURL: picture && at !== 1 ? pictureOf.wideBanner(picture) : '',
      ReceivedOn: now(),
      IsRead: at === 3,
    }),
  );
