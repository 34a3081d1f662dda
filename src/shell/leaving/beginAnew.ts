import { HomeSection } from '../../model/HomeSection.ts';
import { forShopper } from '../../runtime/work/run.ts';
import { toSection } from '../toSection.ts';

/** From any screen: none may go on showing data of a customer who has left. */
export const beginAnew = () => forShopper(() => toSection(HomeSection.Welcome));
