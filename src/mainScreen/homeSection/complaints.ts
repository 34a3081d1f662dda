import type { MainSyncUnit } from '../../model/configuration/MainSyncUnit.ts';
import { texts } from '../../runtime/values/texts.ts';
import { FeedbackMessage_Type, showNews, takeBackNews } from '../../runtime/work/feedback.ts';

const t = texts({
  'pl-PL': {
    CustomerData: 'Nie mogliśmy zaktualizować danych użytkownika, prosimy spróbować ponownie za chwilę.',
    CustomerSettings:
      'Nie mogliśmy zaktualizować ustawień użytkownika, prosimy spróbować ponownie za chwilę.',
    J4Y: 'Nie mogliśmy zaktualizować dedykowanych ofert, prosimy spróbować ponownie za chwilę.',
    QORM: 'Nie mogliśmy zaktualizować listy ofert, prosimy spróbować ponownie za chwilę.',
    Store: ' Nie mogliśmy zaktualizować informacji o sklepach, prosimy spróbować ponownie za chwilę.',
    other: 'Nie mogliśmy zaktualizować danych, prosimy spróbować ponownie za chwilę.',
  },
  'en-001': {
    CustomerData: 'We could not update your data. Please try again in a moment.',
    CustomerSettings: 'We could not update your settings. Please try again in a moment.',
    J4Y: 'We could not update your personal offers. Please try again in a moment.',
    QORM: 'We could not update the offers. Please try again in a moment.',
    Store: 'We could not update the stores. Please try again in a moment.',
    other: 'We could not update everything. Please try again in a moment.',
  },
});

const textOf = (SyncUnit: string) =>
  Object.hasOwn(t, SyncUnit) ? t[SyncUnit as MainSyncUnit & keyof typeof t] : t.other;

/** The unit whose failure the shopper was told. There is one message for all, since they mostly fail together. */
let told: string | undefined;

export function complain(SyncUnit: string): void {
  if (told !== undefined) return;
  told = SyncUnit;
  showNews(textOf(SyncUnit), FeedbackMessage_Type.Error);
}

/** Removes the message if it was about this unit, which works again. */
export function takeBackComplaint(SyncUnit: string): void {
  if (SyncUnit === told) takeBackEveryComplaint();
}

/** Removes the message. The next failure is told again. */
export function takeBackEveryComplaint(): void {
  if (told !== undefined) takeBackNews(textOf(told));
  told = undefined;
}
