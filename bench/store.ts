/*
 * Measures how fast 5,000 offers are written and read through the app's store, and sets this
 * beside the bare engine's time for the same rows. The tables are prepared before anything is
 * measured. The measurements run one after another, and the readings come last because they need
 * the offers that writeAll has put there.
 */
import { LocalLeafletOffers, LocalLeafletOffersRec } from '../src/phoneData/leaflets/LocalLeafletOffers.ts';
import { tables } from '../src/phoneData/tables.ts';
import { openSqlDatabase } from '../src/platform/sqlDatabase/openSqlDatabase.ts';
import { openDatabase } from '../src/runtime/database/database.ts';
import { prepareTables } from '../src/runtime/database/prepareTables.ts';
import { sql } from '../src/runtime/database/sql.ts';
import { longestPause, time } from './measure.ts';

/**
 * The remainder spreads the offers evenly: each of the 20 categories gets 250, so a page of 50 has
 * to be picked from 250 by name.
 */
const offers = Array.from({ length: 5000 }, (_, at) =>
  LocalLeafletOffersRec({
    Id: at + 1,
    SppId: at,
    Name: `Masło ekstra ${at}`,
    Description: 'Osełka 200 g, 82 % tłuszczu',
    PromoPrice: 5.99,
    SearchCategoryId: at % 20,
    LeafletVersionId: 12,
  }),
);

/**
 * The shortest of three rounds is the one that other work on the machine has disturbed least.
 */
async function fastest(work: () => Promise<unknown>): Promise<number> {
  const times: number[] = [];
  for (let round = 0; round < 3; round++) times.push(await time(work));
  return Math.min(...times);
}

const bareEngine = () =>
  new Promise<number>((resolve) => {
    const worker = new Worker(new URL('./bareEngine.ts', import.meta.url), { type: 'module' });
    worker.onmessage = ({ data }) => resolve(data);
    const columns = Object.values(LocalLeafletOffers.column);
    // The values are converted before they are sent, so the worker's time holds the writing alone.
    const rows = offers.map((offer) =>
      columns.map((column) => column.write(offer[column.name as 'Name'] as never)),
    );
    // The worker's INSERT names no columns, so the values of a row have to stand in the order of
    // these definitions.
    worker.postMessage({ create: [...LocalLeafletOffers.columnDefinitions.values()].join(', '), rows });
  });

const engine = openSqlDatabase();
await prepareTables(engine, tables);
openDatabase(engine);

const writeAll = () => LocalLeafletOffers.createOrUpdateAll(offers);
const orderBy = sql`${LocalLeafletOffers.column.Name}`;
const readPage = () => LocalLeafletOffers.rows({ where: { SearchCategoryId: 7 }, orderBy, limit: 50 });

/** In milliseconds; the bench prints them. */
const results = {
  '5,000 offers written by the bare engine': await bareEngine(),
  '5,000 offers written by the store': await fastest(writeAll),
  'page held up meanwhile, at most': await longestPause(writeAll),
  '50 offers of a category read in order': await fastest(readPage),
  'page held up while all are read, at most': await longestPause(() => LocalLeafletOffers.rows()),
};
Object.assign(globalThis, { results });
