import { texts } from '../../runtime/values/texts.ts';
import { Spoken } from './Spoken.tsx';

const t = texts({
  'pl-PL': { found: (what: string, text: string, count: number) => `${what} dla „${text}”: ${count}` },
  'en-001': { found: (what, text, count) => `${what} for “${text}”: ${count}` },
});

interface SpokenFindsProps {
  /** Such as "Offers". */
  what: string;
  /** What was searched for. */
  text: string | undefined;
  count: number | undefined;
}

/** Tells how much a search has found. */
export const SpokenFinds = ({ what, text, count }: SpokenFindsProps) => (
  <Spoken>{text && count !== undefined && t.found(what, text, count)}</Spoken>
);
