import { HomeSection } from '../../model/HomeSection.ts';
import { forShopper } from '../../runtime/work/run.ts';
import { toSection } from '../toSection.ts';

/** Wherever the shopper is by now: no screen may go on showing what belonged to a customer who has left. */
export const beginAnew = () => forShopper(() => toSection(HomeSection.Welcome));
