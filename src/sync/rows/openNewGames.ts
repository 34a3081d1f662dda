import type { LocalJ4yRec } from '../../phoneData/offers/LocalJ4y.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { Zivrana_Sync } from '../Zivrana_Sync.ts';

const { GamesCycleId } = Zivrana_Sync;
const { Kipplets1Shake, Kipplets2Shake } = Zivrana;

/** Lets the customer play the shake games again when a new cycle of personal offers begins. */
export function openNewGames(J4y: readonly LocalJ4yRec[]): void {
  const CycleId = J4y.find(({ IsKipplets }) => IsKipplets)?.CycleId;
  if (CycleId === undefined || CycleId === GamesCycleId.peek()) return;
  GamesCycleId.value = CycleId;
  Kipplets1Shake.value = false;
  Kipplets2Shake.value = false;
}
