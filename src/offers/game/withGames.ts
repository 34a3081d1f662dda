import { Zivrana } from '../../model/Zivrana.ts';
import type { LocalJ4yRec } from '../../store/offers/LocalJ4y.ts';

type Game = 'first' | 'second';

interface Tile {
  row: LocalJ4yRec;
  /** The shake game that the offer hides behind. */
  game?: Game;
}

/** Until a game has been played, its offer is not shown. Only the second game lets wait. */
function gameBefore({ IsKipplets, S2TimerSeconds }: LocalJ4yRec): Game | undefined {
  if (!IsKipplets) return undefined;
  if (S2TimerSeconds > 0) return Zivrana.Kipplets2Shake.value ? undefined : 'second';
  return Zivrana.Kipplets1Shake.value ? undefined : 'first';
}

/** How many offers stand between the two games. */
const apart = 2;

/** The tiles of the personal offers. Several offers may hide behind one game: it shows once, near the front. */
export function withGames(rows: readonly LocalJ4yRec[]): Tile[] {
  const tiles: Tile[] = [];
  const games = new Map<Game, LocalJ4yRec>();
  for (const row of rows) {
    const game = gameBefore(row);
    if (!game) tiles.push({ row });
    else if (!games.has(game)) games.set(game, row);
  }
  for (const [at, [game, row]] of [...games].entries()) tiles.splice(at * (apart + 1), 0, { row, game });
  return tiles;
}
