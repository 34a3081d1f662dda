/**
 * A live query notices only what it reads before its first `await`. Whatever is read later is told in the console, for
 * whoever works on the app or tries it out. V8 keeps in each stack who awaits whom, so the names below tell for which
 * query a table is read, and when. Nothing of this runs for shoppers.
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

/** Reads what counts for this moment only: a live query need not follow it. */
export const forNow = moment['for now'];

/** A table is being read. */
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
