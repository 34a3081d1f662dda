import { towns } from '../backend/stores/towns.ts';
import { notAllowed, notFound, phonePlace, switchedOff } from './position.ts';

/** Puts the phone somewhere, or keeps it from telling where it is. */
export const PositionChoice = () => (
  <section>
    <label>
      Position{' '}
      <select
        value={phonePlace}
        onChange={({ currentTarget }) => {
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
