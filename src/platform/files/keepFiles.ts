/** Asks the browser not to clear away what the app has stored. Safari does so after a week without a visit. */
export const keepFiles = async () => void (await navigator.storage?.persist());
