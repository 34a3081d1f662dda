import { LocalStaticContent } from '../../src/phoneData/content/LocalStaticContent.ts';
import { LocalQorm } from '../../src/phoneData/offers/LocalQorm.ts';
import { tables } from '../../src/phoneData/tables.ts';
import { openSqlDatabase } from '../../src/platform/sqlDatabase/openSqlDatabase.ts';
import { openDatabase } from '../../src/runtime/database/database.ts';
import { prepareTables } from '../../src/runtime/database/prepareTables.ts';

const engine = openSqlDatabase();
openDatabase(prepareTables(engine, tables).then(() => engine));

/** The tables, for a journey that writes and reads them in the browser's own database. */
const store = { LocalQorm, LocalStaticContent };
export type Store = typeof store;
Object.assign(globalThis, { store });
