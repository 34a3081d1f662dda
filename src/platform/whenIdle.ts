/** Does the work when the phone has nothing more urgent to do. */
export function whenIdle(work: () => void): void {
  if ('requestIdleCallback' in globalThis) requestIdleCallback(work, { timeout: 1000 });
  // iPhones do not tell when they are idle.
  else setTimeout(work, 200);
}
