import { Icon } from '../../components/icons/Icon.tsx';
import { StoreOpeningHoursRec } from '../../model/stores/openingHoursRecords.ts';
import { currentTime } from '../../runtime/values/clock.ts';
import { isOpen } from '../data/hours/isOpen.ts';
import { spoken, hourTexts as t } from './hourTexts.ts';
import './openingHours.css';

interface OpeningHoursProps {
  /** The day whose hours these are. */
  Date: string;
  /** "HH:mm" */
  OpenFrom: string;
  OpenTo: string;
  /** The day before, where it is known: after midnight, a store may still be open from it. */
  Before?: StoreOpeningHoursRec | undefined;
}

/** Whether a store is open now. Draws nothing when that is not known. */
export function OpeningHours({ Date: day, OpenFrom, OpenTo, Before }: OpeningHoursProps) {
  const own = StoreOpeningHoursRec({ Date: day, OpeningTime: OpenFrom, ClosingTime: OpenTo });
  const state = isOpen(Before ? [own, Before] : [own], currentTime.value);
  if (!state) return null;
  const { OpeningTime, ClosingTime } = state.by;
  const open = OpeningTime === ClosingTime ? t.always : t.until(spoken(ClosingTime));
  return (
    <span class="opening-hours" data-open={state.isOpen}>
      <Icon name="clock" />
      {state.isOpen ? open : t.closed}
    </span>
  );
}
