/**
 * Asks the browser not to clear away what the app has stored. Safari does so after a week without a visit. Firefox would
 * pass the question on to the shopper, who has only just typed the SMS code.
 */
export async function keepFiles(): Promise<void> {
  if (!/Firefox/.test(navigator.userAgent)) await navigator.storage?.persist();
}
