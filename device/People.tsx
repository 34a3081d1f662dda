/*
 * Lists the example people from the back end's table beside the phone. A person whose road is
 * 'login' also gets a button that hands the number to startAs.
 */
import { people } from '../backend/people.ts';
import { startAs } from './startAs.ts';

/**
 * Groups a number of eleven characters, so 48500000003 becomes +48 500 000 003; a text of another
 * length comes back unchanged.
 */
const spaced = (phoneNumber: string) => phoneNumber.replace(/^(..)(...)(...)(...)$/, '+$1 $2 $3 $4');

/** The example people, each with a number for one situation. */
export function People() {
  return (
    <section>
      <h2>Example people</h2>
      <ul class="people">
        {people.map(({ phoneNumber, firstName, shows, road }) => (
          <li key={phoneNumber}>
            <span>
              <b>{firstName}</b> {spaced(phoneNumber)}
            </span>
            <small>{shows}</small>
            {road === 'login' && (
              <button type="button" onClick={() => startAs(phoneNumber)}>
                Sign in
              </button>
            )}
          </li>
        ))}
      </ul>
    </section>
  );
}
