import { Zivrana } from '../../model/Zivrana.ts';
import type { LocalJ4yRec } from '../../store/offers/LocalJ4y.ts';

type Game = 'first' | 'second';

/** The shake game that an offer hides behind until it has been played. Only the second one lets wait. */
function gameBefore({ IsKipplets, S2TimerSeconds }: LocalJ4yRec): Game | undefined {
  if (!IsKipplets) return undefined;
  if (S2TimerSeconds > 0) return Zivrana.Kipplets2Shake.value ? undefined : 'second';
  return Zivrana.Kipplets1Shake.value ? undefined : 'first';
}

/** The offers to show, and which of them are games. Several offers may hide behind one game: it shows once. */
export function withGames(rows: readonly LocalJ4yRec[]) {
  const games = new Set<Game>();
  return rows
    .map((row) => ({ row, game: gameBefore(row) }))
    .filter(({ game }) => !game || (!games.has(game) && games.add(game)));
}
