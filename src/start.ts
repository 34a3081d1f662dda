/**
 * After a second the app starts in any case: a page out of sight is never painted, and a phone's key store may not
 * answer.
 */
const patience = new Promise((resolve) => setTimeout(resolve, 1000));

// The app's own code takes some tenths of a second, in which nothing can be painted. Even fetching it would hold the
// first page up.
Promise.race([globalThis.earlyWelcome?.isPainted, patience])
  .then(() => {
    // Almost every visit begins there, so it loads beside the rest.
    void import('./mainScreen/Home2.tsx').catch(() => {});
    return import('./main.tsx');
  })
  .catch((failure) => {
    console.error(failure);
    return globalThis.earlyWelcome?.fail();
  });
