/** What was waited for has not come in time, and may come yet. */
export class LateException extends Error {
  override name = 'LateException';
}

/** Waits so many milliseconds at most for work that may never end, and rejects then. The work itself goes on. */
export async function inTime<T>(
  limit: number,
  work: PromiseLike<T>,
  failure = 'it took too long',
): Promise<T> {
  const late = Promise.withResolvers<never>();
  const timer = setTimeout(() => late.reject(new LateException(failure)), limit);
  try {
    return await Promise.race([work, late.promise]);
  } finally {
    clearTimeout(timer);
  }
}
