import { DamagedDatabase, type SqlEngine } from './database.ts';

/**
 * An engine that begins its file anew when it is damaged, and then does what it was asked to do. `prepare`
 * makes the empty file ready.
 */
export function replaceWhenDamaged(file: SqlEngine, prepare: () => Promise<unknown>): SqlEngine {
  let replacing: Promise<unknown> | undefined;
  let replaced = 0;
  const beginAnew = async () => {
    replacing ??= file
      .beginAnew()
      .then(prepare)
      .finally(() => {
        replaced++;
        replacing = undefined;
      });
    await replacing;
  };
  const run: SqlEngine['run'] = async (statements) => {
    await replacing;
    const before = replaced;
    try {
      return await file.run(statements);
    } catch (failure) {
      if (!(failure instanceof DamagedDatabase)) throw failure;
      // Another call may have met the damage first, and replaced the file.
      if (before === replaced) await beginAnew();
      return file.run(statements);
    }
  };
  return { run, beginAnew, leaveNoTrace: file.leaveNoTrace };
}
