/** A page out of sight has no frames, and a phone's key store may not answer: the app starts all the same. */
const patience = new Promise((resolve) => setTimeout(resolve, 1000));

// The app's own code takes some tenths of a second, in which nothing can be painted. Even fetching it would hold the
// first page up.
void Promise.race([globalThis.earlyWelcome?.isPainted, patience]).then(() => {
  // Almost every way begins or ends there, so it loads beside the rest.
  void import('./mainScreen/Home2.tsx').catch(() => {});
  return import('./main.tsx');
});
