/** How many milliseconds the work takes. */
export async function time(work: () => Promise<unknown>): Promise<number> {
  const start = performance.now();
  await work();
  return performance.now() - start;
}

/** The longest time for which the page could not answer a finger, while the work runs. */
export async function longestPause(work: () => Promise<unknown>): Promise<number> {
  let longest = 0;
  let last = performance.now();
  const channel = new MessageChannel();
  const beat = () => {
    longest = Math.max(longest, performance.now() - last);
    last = performance.now();
    channel.port2.postMessage(0);
  };
  channel.port1.onmessage = beat;
  beat();
  await work();
  beat();
  channel.port1.close();
  return longest;
}
