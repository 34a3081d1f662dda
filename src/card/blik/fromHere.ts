import { currentPlace, navigate } from '../../runtime/navigation/navigation.ts';
import type { Screen } from '../../runtime/navigation/screen.ts';
import type { Fields, ValuesOf } from '../../runtime/values/fields.ts';

export type Open = <I extends Fields>(screen: Screen<I>, inputs?: Partial<ValuesOf<I>>) => Promise<void>;

/** Opens screens as long as the shopper stays here: a late answer takes nobody away from where they are. */
export function fromHere(): Open {
  const here = currentPlace.peek();
  return async (screen, inputs) => {
    if (currentPlace.peek() === here) await navigate(screen, inputs);
  };
}
