/*
 * Listens to synchronisation events and turns failures into a message for the customer and a
 * report to the back end. A set of unit names links the two handlers: an error adds a name, a
 * success removes it.
 */
import { useRef } from 'preact/hooks';
import type { MainSyncUnit } from '../../model/configuration/MainSyncUnit.ts';
import { isOnline } from '../../platform/network.ts';
import { texts } from '../../runtime/values/texts.ts';
import { FeedbackMessage_Type, showNews } from '../../runtime/work/feedback.ts';
import { background } from '../../runtime/work/run.ts';
import { OfflineDataSyncEvents } from '../../sync/OfflineDataSyncEvents.tsx';
import { VQM_Error } from './homeCalls.ts';

/**
 * Apart from "other", the keys are names of synchronisation units, matched exactly by textOf. A
 * unit without a key of its own gets "other", so that one must remain in both languages.
 */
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

/**
 * Looks at own keys only, so a name such as "toString" cannot pick up something inherited. "Store"
 * gets its own text, and a unit called "Unknown" gets t.other.
 */
const textOf = (SyncUnit: string) =>
  Object.hasOwn(t, SyncUnit) ? t[SyncUnit as MainSyncUnit & keyof typeof t] : t.other;

/** Tells of units that have failed. It draws nothing. */
export function HomeSync() {
  /** Each is told once, until it works again. */
  const told = useRef(new Set<string>()).current;

  // Forgetting the unit lets its next failure be told again. If J4Y fails twice, works and fails
  // once more, the customer sees two messages, online throughout.
  const OnSyncComplete = (SyncUnit: string) => void told.delete(SyncUnit);
  const OnSyncError = (SyncUnit: string, ErrorMessage: string) => {
    // Without a connection nobody expects anything new.
    if (isOnline.peek() && !told.has(SyncUnit)) {
      // A failure while offline is not added to the set, so the first one after the connection
      // returns is still told.
      showNews(textOf(SyncUnit), FeedbackMessage_Type.Error);
      told.add(SyncUnit);
    }
    // Stands outside the condition on purpose of completeness: repeated and offline failures are
    // reported too, even when the customer sees nothing.
    const Message = `Home screen sync error for sync unit: ${SyncUnit}`;
    background('VQM_Error', () => VQM_Error({ ModuleName: 'Zivrana', Message, Details: ErrorMessage }));
  };
  return <OfflineDataSyncEvents OnSyncComplete={OnSyncComplete} OnSyncError={OnSyncError} />;
}
