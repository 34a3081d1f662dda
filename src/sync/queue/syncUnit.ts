import { isOnline } from '../../platform/network.ts';
import { signedInUser } from '../../runtime/calls/session.ts';
import type { Table } from '../../runtime/database/table.ts';
import { noDateTime } from '../../runtime/values/dateTime.ts';
import { OvertakenAnswer } from '../../runtime/work/exceptions.ts';
import { tolerate } from '../../runtime/work/run.ts';
import type { ValidityName } from '../Zivrana_Sync.ts';
import { timed } from './timed.ts';
import { validities } from './validities.ts';
import { writing } from './writing.ts';

/** As `…CacheRefresh` it asks for a whole list: changes alone would not tell which rows are gone. */
export const everything = noDateTime;

/** How many of the phone's rows one call takes along at most. The others go with the next one. */
export const mostSentRows = 1000;

/** One kind of data: what is asked of the back end, and where the answer goes. */
interface SyncUnit<Answer extends object, Result, Input> {
  /** The name under which the phone's recorder times it. */
  timedAs?: string;
  /**
   * Which of the answer's outputs says for how many seconds it counts; `Zivrana_Sync.ts` lists them. Without one the unit
   * always asks.
   */
  validity?: keyof Answer & ValidityName;
  /** Asks although the data are still valid. */
  isForced?: () => boolean;
  /**
   * Whether the phone has something to tell that the back end does not know yet. Then the unit is due, runs before a
   * logout deletes it, and the shopper is warned when it could not be told.
   */
  owes?: () => boolean | Promise<boolean>;
  /**
   * The answer has texts, so a new language makes the unit due. The back end hears of the language first, since it
   * answers in the one of the customer's row; unless the call itself has `named` it.
   */
  isInLanguage?: boolean | 'named';
  /** While this table is empty, the unit always asks. */
  // biome-ignore lint/suspicious/noExplicitAny: any table will do.
  table?: Table<any>;
  /** Also runs without a signed-in customer. */
  isForEverybody?: boolean;
  /** Undefined when there is nothing to ask for. */
  ask(input: Input): Promise<Answer | undefined>;
  /**
   * Must not wait for the back end or the shopper, since a logout waits for it. `isCurrent` turns false when the
   * shopper has chosen something meanwhile that the answer does not know: then the unit asks again.
   */
  write(answer: Answer, isCurrent: () => boolean): Promise<Result>;
}

const debtors: { owes(): boolean | Promise<boolean>; tell(): Promise<unknown> }[] = [];

/** Whether the back end does not know yet what the customer has chosen or read here. */
export const isOwing = async () => (await Promise.all(debtors.map(({ owes }) => owes()))).includes(true);

/** Tells the back end all of it. A failure of one unit does not keep the others from telling. */
export const tellAll = () =>
  Promise.all(debtors.map(({ owes, tell }) => tolerate('tell', async () => (await owes()) && tell())));

let tellLanguage = async () => {};

/** The unit that sends the customer's row hands in how the back end hears of a new language. */
export function handleNewLanguage(tell: () => Promise<void>): void {
  tellLanguage = tell;
}

/** Gives what `write` makes of the answer; undefined when there was nothing to ask, or no connection. */
export function syncUnit<Answer extends object, Result = void, Input = void>(
  unit: SyncUnit<Answer, Result, Input>,
): (input: Input) => Promise<Result | undefined> {
  const validity = unit.validity && validities[unit.validity];
  if (validity && unit.isInLanguage) validity.isInLanguage = true;
  const run = async (input: Input): Promise<Result | undefined> => {
    const isCurrent = validity?.watch() ?? (() => true);
    const asker = signedInUser.peek();
    const result = await runOnce(unit, input, isCurrent).catch((failure) => {
      validity?.fail(asker);
      throw failure;
    });
    // Meanwhile the language, the store or a consent has changed: the answer belongs to the former one.
    return isCurrent() ? result : run(input);
  };
  // What is told before a logout takes no input.
  if (unit.owes) debtors.push({ owes: unit.owes, tell: run as () => Promise<unknown> });
  return run;
}

async function runOnce<Answer extends object, Result, Input>(
  unit: SyncUnit<Answer, Result, Input>,
  input: Input,
  isCurrent: () => boolean,
): Promise<Result | undefined> {
  const asker = signedInUser.peek();
  const stopForAnother = () => {
    if (asker && signedInUser.peek() !== asker) throw new OvertakenAnswer('the customer has left');
  };
  if (!isOnline.peek() || !(asker || unit.isForEverybody) || !(await isDue(unit))) return undefined;
  return timed(unit.timedAs, async () => {
    stopForAnother();
    if (unit.isInLanguage === true) await tellLanguage();
    const answer = await unit.ask(input);
    stopForAnother();
    if (!answer || !isCurrent()) return undefined;
    return writing(async () => {
      const result = await unit.write(answer, isCurrent);
      // After the rows: a unit that was cut off has to run again.
      if (unit.validity && isCurrent()) validities[unit.validity].renew(answer[unit.validity] as number);
      return result;
    });
  });
}

async function isDue<A extends object, R, I>({ validity, isForced, owes, table }: SyncUnit<A, R, I>) {
  if (!validity || isForced?.() || (await owes?.()) || validities[validity].hasEnded) return true;
  return table !== undefined && (await table.rows({ limit: 1 })).length === 0;
}
