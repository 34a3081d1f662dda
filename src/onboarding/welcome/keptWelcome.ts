import { clientVariables, ofCustomer } from '../../runtime/values/clientVariables.ts';
import { text } from '../../runtime/values/fields.ts';

/** The welcome section with the card as markup, enciphered as the card's number is. */
export const keptWelcome = clientVariables('Welcome', { Page: ofCustomer(text()) });

/** What the shopper can ask for before the app is there: the card, or to go on. */
export type Wish = 'card' | 'start';

declare global {
  /** What the page's own script has begun. There is none where the app starts without that page. */
  var earlyWelcome:
    | {
        isPainted: Promise<void>;
        /** Takes it away. Gives what the shopper has asked for meanwhile. */
        end(): Wish | undefined;
      }
    | undefined;
}

/** The app's own first screen stands. Gives what the shopper has asked for meanwhile. */
export const endEarlyWelcome = () => globalThis.earlyWelcome?.end();
