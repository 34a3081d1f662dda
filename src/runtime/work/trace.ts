/** Writes to the phone's console, for developers. */
export function trace(source: string, message: string, detail?: unknown): void {
  console.debug(`[${source}] ${message}`, detail ?? '');
}
