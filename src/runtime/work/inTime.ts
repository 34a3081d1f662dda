import { deferred } from './deferred.ts';

/** The work has not ended in time, and may still end. */
export class LateException extends Error {
  override name = 'LateException';
}

/** Waits for work that may never end, but only so many milliseconds: then it rejects. The work itself goes on. */
export async function inTime<T>(
  limit: number,
  work: PromiseLike<T>,
  failure = 'it took too long',
): Promise<T> {
  const late = deferred<never>();
  const timer = setTimeout(() => late.reject(new LateException(failure)), limit);
  try {
    return await Promise.race([work, late.promise]);
  } finally {
    clearTimeout(timer);
  }
}
