import { Spoken } from '../../components/messages/Spoken.tsx';
import { texts } from '../../runtime/values/texts.ts';

const t = texts({
  'pl-PL': { found: (text: string, count: number) => `Okazje dla „${text}”: ${count}` },
  'en-001': { found: (text, count) => `Offers for “${text}”: ${count}` },
});

interface SpokenFindsProps {
  /** What was searched for. */
  text: string | undefined;
  count: number | undefined;
}

/** Tells how many offers a search has found. */
export const SpokenFinds = ({ text, count }: SpokenFindsProps) => (
  <Spoken>{text && count !== undefined && t.found(text, count)}</Spoken>
);
