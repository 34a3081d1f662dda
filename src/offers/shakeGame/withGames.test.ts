import { beforeEach, expect, test } from 'vitest';
import { LocalJ4yRec } from '../../phoneData/offers/LocalJ4y.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { forgetAllVariables } from '../../runtime/values/clientVariables.ts';
import { latestPrize, withGames } from './withGames.ts';

beforeEach(forgetAllVariables);

const rows = [
  LocalJ4yRec({ Name: 'hidden', IsKipplets: true }),
  LocalJ4yRec({ Name: 'hidden too', IsKipplets: true }),
  LocalJ4yRec({ Name: 'hidden longer', IsKipplets: true, S2TimerSeconds: 60, OfferIdExt: 'second prize' }),
  ...['a', 'b', 'c'].map((Name) => LocalJ4yRec({ Name })),
];
const tiles = () => withGames(rows).map(({ row, game }) => (game ? `${game} game` : row.Name));

test('each game shows once, and its offers only after it has been played; the latest prize comes first', () => {
  expect(tiles()).toEqual(['a', 'first game', 'b', 'c', 'second game']);
  Zivrana.Kipplets1Shake.value = true;
  expect(tiles()).toEqual(['hidden', 'hidden too', 'a', 'b', 'second game', 'c']);
  Zivrana.Kipplets2Shake.value = true;
  latestPrize.value = 'second prize';
  expect(tiles()).toEqual(['hidden longer', 'hidden', 'hidden too', 'a', 'b', 'c']);
});
