import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import type { LocationHelp } from './Scanner.ts';

const t = texts({
  'pl-PL': { enable: 'Włącz lokalizację', lookAgain: 'Poszukaj jeszcze raz' },
  'en-001': { enable: 'Switch on location', lookAgain: 'Look again' },
});

export interface LocationButtonProps {
  /** Missing where nothing helps: a browser's settings cannot be opened. */
  help: LocationHelp | undefined;
  locate(): Onward;
}

/** Offers what can bring the phone's position. */
export const LocationButton = ({ help, locate, look = 'btn' }: LocationButtonProps & { look?: string }) =>
  help && (
    <button type="button" class={look} onClick={() => locate()}>
      {t[help]}
    </button>
  );
