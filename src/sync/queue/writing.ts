const works = new Set<Promise<unknown>>();

/** Marks work that writes what the back end has sent. Clearing the tables waits for its end. */
export async function writing<T>(work: () => Promise<T>): Promise<T> {
  const running = work();
  works.add(running);
  try {
    return await running;
  } finally {
    works.delete(running);
  }
}

export async function rowsAreWritten(): Promise<void> {
  await Promise.allSettled(works);
}
