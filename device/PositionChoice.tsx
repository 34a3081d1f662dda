/*
 * A select whose options are the three reasons for having no position, followed by the towns.
 */
import { towns } from '../backend/stores/towns.ts';
import { notAllowed, notFound, phonePlace, switchedOff } from './position.ts';

/** Chooses the phone's position, or why it has none. */
export const PositionChoice = () => (
  <section>
    <label>
      Position{' '}
      <select
        value={phonePlace}
        onChange={({ currentTarget }) => {
          // Options have no value attribute, so the chosen text itself lands in phonePlace.
          phonePlace.value = currentTarget.value;
        }}
      >
        {[notAllowed, switchedOff, notFound, ...towns.map(({ name }) => name)].map((place) => (
          <option key={place}>{place}</option>
        ))}
      </select>
    </label>
  </section>
);
