/** SQLITE_CORRUPT and SQLITE_NOTADB; their finer kinds stand in the higher bits. */
const codes = [11, 26];

/** Whether the file is broken, and not just held, full or misused. */
export const isDamage = (failure: unknown) =>
  codes.includes(((failure as { resultCode?: number }).resultCode ?? 0) & 0xff);
