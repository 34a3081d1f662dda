import { signal } from '@preact/signals';
import type { LocalJ4yRec } from '../../phoneData/offers/LocalJ4y.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';

/** The `OfferIdExt` of the offer that was won last. It comes first, since the shopper looks for it. */
export const latestPrize = signal<string>();

type Game = 'first' | 'second';

interface Tile {
  row: LocalJ4yRec;
  /** The shake game that the offer hides behind. */
  game?: Game;
}

/** The game that still hides an offer. Only offers of the second game have a waiting time. */
function gameBefore({ IsKipplets, S2TimerSeconds }: LocalJ4yRec): Game | undefined {
  if (!IsKipplets) return undefined;
  if (S2TimerSeconds > 0) return Zivrana.Kipplets2Shake.value ? undefined : 'second';
  return Zivrana.Kipplets1Shake.value ? undefined : 'first';
}

/** Where the games stand among the offers: after the first one, and after two more. */
const places = { first: 1, second: 4 };

/** The tiles of the personal offers. A game has one tile, even if several offers hide behind it. */
export function withGames(rows: readonly LocalJ4yRec[]): Tile[] {
  const tiles: Tile[] = [];
  const games = new Map<Game, LocalJ4yRec>();
  for (const row of rows) {
    const game = gameBefore(row);
    if (!game) tiles.push({ row });
    else if (!games.has(game)) games.set(game, row);
  }
  const isPrize = ({ row }: Tile) => row.OfferIdExt === latestPrize.value;
  tiles.sort((one, other) => Number(isPrize(other)) - Number(isPrize(one)));
  for (const [game, row] of games) tiles.splice(places[game], 0, { row, game });
  return tiles;
}
