/**
 * A live query follows only the tables that it reads before its first `await`. During development and in journeys,
 * the console tells of every table that is read later. V8 keeps in each stack which function awaits which: so the
 * names of the functions below tell the query.
 */
const isWatched = import.meta.env?.DEV || Boolean(globalThis.areQueriesWatched);
if (isWatched) Error.stackTraceLimit = 100;

declare global {
  /** Set before the app starts, as by journeys. */
  var areQueriesWatched: boolean | undefined;
}

let queries = 0;
/** The tables that each query follows. */
const followed = new Map<string, Set<object>>();

/** Runs a question that follows the tables which it reads. */
export function liveQuery<T>(ask: () => Promise<T>): Promise<T> {
  if (!isWatched) return ask();
  const name = `live query ${++queries}`;
  const named = { [name]: async () => await ask() };
  followed.set(name, new Set());
  return (named[name] as typeof ask)().finally(() => followed.delete(name));
}

const moment = { 'for now': async <T>(read: () => Promise<T>) => await read() };

/** Reads something that a live query need not follow. */
export const forNow = moment['for now'];

/** Checks that the query which reads this table follows it. */
export function noteRead(table: { name: string }): void {
  if (!followed.size) return;
  const { stack = '' } = new Error();
  const [, awaited, query = ''] = /at (async )?(live query \d+)/.exec(stack) ?? [];
  const tables = followed.get(query);
  if (!tables || stack.includes('for now')) return;
  if (!awaited) tables.add(table);
  else if (!tables.has(table))
    console.error(`A live query reads ${table.name} after its first await, and does not follow it`, stack);
}
