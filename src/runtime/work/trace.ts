/** The runtime's log, for whoever looks into the console of a phone. */
export function trace(source: string, message: string, detail?: unknown): void {
  console.debug(`[${source}] ${message}`, detail ?? '');
}
