import { clientVariables, ofCustomer } from '../../runtime/values/clientVariables.ts';
import { text } from '../../runtime/values/fields.ts';

/** The welcome section with the card as markup, enciphered as the card's number is. */
export const keptWelcome = clientVariables('Welcome', { Page: ofCustomer(text()) });

/** What the shopper can tap before the app has loaded: the card, or the button that leads on. */
export type Wish = 'card' | 'start';

declare global {
  /** The early page of `earlyWelcome.ts`. Undefined where the app runs without that script. */
  var earlyWelcome:
    | {
        isPainted: Promise<void>;
        /** Says that the app could not start. Another try loads everything anew. */
        fail(): Promise<void>;
        /** Removes the early page. Returns what the shopper has tapped on it. */
        end(): Wish | undefined;
      }
    | undefined;
}

/** Called when the app has drawn its own first screen. Returns what the shopper has tapped on the early page. */
export const endEarlyWelcome = () => globalThis.earlyWelcome?.end();
