export interface JournalEntry {
  time: string;
  path: string;
  userId: number;
  request: unknown;
  status: number;
  answer: unknown;
}

const entriesKept = 500;
const entries: JournalEntry[] = [];

/** The journal must not hold codes that one could sign in or pay with. */
const withoutCodes = (request: unknown): unknown =>
  JSON.parse(JSON.stringify(request ?? null, (name, value) => (/(Pin|Blik)Code$/.test(name) ? '' : value)));

export function enterInJournal(entry: JournalEntry): void {
  entries.push({ ...entry, request: withoutCodes(entry.request) });
  if (entries.length > entriesKept) entries.shift();
}

/** The latest requests, oldest first; those of one call, when it is given. */
export const journal = (call?: { path: string }): readonly JournalEntry[] =>
  call ? entries.filter(({ path }) => path === call.path) : entries;

export const clearJournal = () => entries.splice(0);
