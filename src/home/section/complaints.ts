import type { MainSyncUnit } from '../../model/configuration/MainSyncUnit.ts';
import { texts } from '../../runtime/values/texts.ts';
import { FeedbackMessage_Type, showNews, takeBackNews } from '../../runtime/work/feedback.ts';

const t = texts({
  'pl-PL': {
    CustomerData: 'Nie mogliśmy zaktualizować danych użytkownika, prosimy spróbuj ponownie za chwilę.',
    CustomerSettings: 'Nie mogliśmy zaktualizować ustawień użytkownika, prosimy spróbuj ponownie za chwilę.',
    J4Y: 'Nie mogliśmy zaktualizować dedykowanych ofert, prosimy spróbuj ponownie za chwilę.',
    QORM: 'Nie mogliśmy zaktualizować listy ofert, prosimy spróbuj ponownie za chwilę.',
    Store: ' Nie mogliśmy zaktualizować informacji o sklepach, prosimy spróbuj ponownie za chwilę.',
    other: 'Nie mogliśmy zaktualizować danych, prosimy spróbuj ponownie za chwilę.',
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

/** The units whose failure the shopper has heard of. Each is told once, until it works again or is asked for again. */
const told = new Set<string>();

export function complain(SyncUnit: string): void {
  if (!told.has(SyncUnit)) showNews(textOf(SyncUnit), FeedbackMessage_Type.Error);
  told.add(SyncUnit);
}

/** The unit works again. Its words may still be true of another one. */
export function takeBackComplaint(SyncUnit: string): void {
  if (!told.delete(SyncUnit)) return;
  const text = textOf(SyncUnit);
  if (![...told].some((other) => textOf(other) === text)) takeBackNews(text);
}

/** The shopper asks for everything again, and wants to hear how that goes. */
export function takeBackEveryComplaint(): void {
  for (const SyncUnit of told) takeBackComplaint(SyncUnit);
}
