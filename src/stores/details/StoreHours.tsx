import { TryAgain } from '../../components/messages/TryAgain.tsx';
import type { StoreOpeningHoursRec } from '../../model/stores/openingHoursRecords.ts';
import { isOpen } from '../data/hours/isOpen.ts';
import { dayName, hoursText, spoken, hourTexts as t } from './hourTexts.ts';
import { OpeningHours } from './OpeningHours.tsx';
import './details.css';

interface StoreHoursProps {
  today: StoreOpeningHoursRec;
  before: StoreOpeningHoursRec | undefined;
  days: readonly StoreOpeningHoursRec[];
  nextOpening: StoreOpeningHoursRec | undefined;
  askAgain: (() => void) | undefined;
}

/** Whether a store is open, when it opens next, and its week, as far as they are known. */
export function StoreHours({ today, before, days, nextOpening, askAgain }: StoreHoursProps) {
  const { Date: day, OpeningTime, ClosingTime } = today;
  const isClosed = isOpen(before ? [today, before] : [today])?.isOpen === false;
  return (
    <div class="stack tight">
      <p class="store-hours">
        <OpeningHours Date={day} OpenFrom={OpeningTime} OpenTo={ClosingTime} Before={before} />
        {isClosed && nextOpening && (
          <span>{t.opens(dayName(nextOpening.Date), spoken(nextOpening.OpeningTime))}</span>
        )}
      </p>
      {askAgain && <TryAgain again={askAgain}>{t.failed}</TryAgain>}
      {days.length > 0 && (
        <details class="store-week">
          <summary>{t.hours}</summary>
          <dl>
            {days.map((one) => (
              <div key={one.Date} class="row">
                <dt class="grow">{dayName(one.Date)}</dt>
                <dd>{hoursText(one.OpeningTime, one.ClosingTime)}</dd>
              </div>
            ))}
          </dl>
        </details>
      )}
    </div>
  );
}
