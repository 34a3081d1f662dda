import '../backend/answers.ts';
import { handleRequest } from '../backend/answer.ts';
import { clearJournal } from '../backend/journal.ts';
import { forgetEverything } from '../backend/remembered.ts';
import { openSession, type Session } from '../backend/sessions.ts';
import { resetSwitches } from '../backend/switches.ts';
import { tables as storeTables } from '../src/phoneData/tables.ts';
import { openMemoryDatabase } from '../src/platform/sqlDatabase/openMemoryDatabase.ts';
import { connectBackEnd } from '../src/runtime/calls/serverCall.ts';
import { closeDatabase, openDatabase, type SqlEngine } from '../src/runtime/database/database.ts';
import { prepareTables, type StoredTable } from '../src/runtime/database/prepareTables.ts';
import { savedVariables } from '../src/runtime/database/savedVariables.ts';
import { forgetAllVariables } from '../src/runtime/values/clientVariables.ts';
import { closeFeedback, feedbackMessage } from '../src/runtime/work/feedback.ts';

let sessionKey: string | undefined;

/** What the back end knows of the phone. */
export function phoneSession(): Session {
  const { key, session } = openSession(sessionKey);
  sessionKey = key;
  return session;
}

/** A new phone with an empty database, and a back end that knows only its examples, both in this process. */
export async function startPhone(tables: readonly StoredTable[] = storeTables): Promise<SqlEngine> {
  forgetEverything();
  resetSwitches();
  clearJournal();
  forgetAllVariables();
  while (feedbackMessage.peek()) closeFeedback();
  closeDatabase();
  const engine = await openMemoryDatabase();
  await prepareTables(engine, [savedVariables, ...tables]);
  openDatabase(engine);
  sessionKey = undefined;
  connectBackEnd(async ({ path, body }) => {
    // As over the wire: nothing but JSON comes through.
    const answered = await handleRequest({ path, body: JSON.parse(JSON.stringify(body)), sessionKey });
    sessionKey = answered.sessionKey ?? sessionKey;
    return { status: answered.status, body: JSON.parse(JSON.stringify(answered.body)) };
  });
  return engine;
}
