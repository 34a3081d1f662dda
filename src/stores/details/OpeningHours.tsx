import { useSignal } from '@preact/signals';
import { useInterval } from '../../runtime/work/timers.ts';
import { Icon } from '../../theme/icons/Icon.tsx';
import { isOpen } from '../data/hours/isOpen.ts';
import { spoken, hourTexts as t } from './hourTexts.ts';
import '../data/hours/openingHours.css';

interface OpeningHoursProps {
  /** The day whose hours these are. */
  Date: string;
  /** "HH:mm" */
  OpenFrom: string;
  OpenTo: string;
}

const aMinute = 60_000;

/** Whether a store is open now. It says nothing when nobody can tell. */
export function OpeningHours({ Date: day, OpenFrom, OpenTo }: OpeningHoursProps) {
  const minutes = useSignal(0);
  useInterval(() => minutes.value++, aMinute);
  // Read, so that the state is looked at again.
  minutes.value;
  const isOpenNow = isOpen(day, OpenFrom, OpenTo);
  if (isOpenNow === undefined) return null;
  const isAlways = OpenFrom === OpenTo;
  const open = isAlways ? t.always : t.until(spoken(OpenTo));
  return (
    <span class="opening-hours" data-open={isOpenNow}>
      <Icon name="clock" />
      {isOpenNow ? open : t.closed}
    </span>
  );
}
