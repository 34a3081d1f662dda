import { useSignal } from '@preact/signals';
import { useEffect } from 'preact/hooks';
import { JolteramaAnimation, JolteramaAnimation_v2 } from '../../components/shakeGame/JolteramaAnimation.tsx';
import { LocalJ4y, type LocalJ4yRec } from '../../phoneData/offers/LocalJ4y.ts';
import { toMoment } from '../../runtime/values/dateTime.ts';
import { background } from '../../runtime/work/run.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { TappableCard } from '../strips/TappableCard.tsx';
import { WaitForGame } from './WaitForGame.tsx';

interface JolteramaProps {
  /** The offer to be won. Its row says when the second game opens. */
  ListJ4YItem: LocalJ4yRec;
  IsJolterama2nd: boolean;
  OnClick?(): Onward;
  /** The wait is over. */
  TimerEnd?(): unknown;
}

/** Writes this column only: a synchronisation may have changed the rest of the row meanwhile, or removed it. */
const forgetWait = ({ Id }: LocalJ4yRec) =>
  LocalJ4y.change({ S2ShowTimer: false }, LocalJ4y.column.Id.is(Id));

function Tile({ Face, ...props }: JolteramaProps & { Face: typeof JolteramaAnimation }) {
  const { ListJ4YItem: row, IsJolterama2nd, OnClick, TimerEnd } = props;
  const end = toMoment(row.S2LocalTime).getTime() + row.S2TimerSeconds * 1000;
  const ended = useSignal(0);
  const isWaiting = row.S2ShowTimer && ended.value !== end && end > Date.now();
  useEffect(() => {
    if (row.S2ShowTimer && end <= Date.now()) background('Jolterama', () => forgetWait(row));
  }, [row, end]);

  const openGame = () => {
    ended.value = end;
    background('Jolterama', async () => {
      await forgetWait(row);
      await TimerEnd?.();
    });
  };
  const play = () => {
    if (!(isWaiting && IsJolterama2nd)) return OnClick?.();
  };
  return (
    <TappableCard onClick={play}>
      <Face>{isWaiting && <WaitForGame end={end} onEnd={openGame} />}</Face>
    </TappableCard>
  );
}

/** The way into a shake game, among the personal offers. */
export const Jolterama = (props: JolteramaProps) => <Tile {...props} Face={JolteramaAnimation} />;
export const Jolterama_v2 = (props: JolteramaProps) => <Tile {...props} Face={JolteramaAnimation_v2} />;
