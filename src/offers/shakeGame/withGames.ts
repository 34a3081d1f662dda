import type { LocalJ4yRec } from '../../phoneData/offers/LocalJ4y.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';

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

/** An offer comes first, and two stand between the games. */
const places = { first: 1, second: 4 };

/** The tiles of the personal offers. Several may hide behind one game, which shows only once. */
export function withGames(rows: readonly LocalJ4yRec[]): Tile[] {
  const tiles: Tile[] = [];
  const games = new Map<Game, LocalJ4yRec>();
  for (const row of rows) {
    const game = gameBefore(row);
    if (!game) tiles.push({ row });
    else if (!games.has(game)) games.set(game, row);
  }
  for (const [game, row] of games) tiles.splice(places[game], 0, { row, game });
  return tiles;
}
