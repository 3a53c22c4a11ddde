/*
 * Checks the order of `getMedalTitleList` with one medal for each case, from those that can be
 * activated to one that has ended.
 */
import { expect, test } from 'vitest';
import { Game } from '../../core/app/Game';
import { setStandard } from '../../core/base/serverClock';
import { prop_MedalEntity as key } from '../../defs/models/medalEntity';
import { prop_UserEntity as user } from '../../defs/models/userEntity';
import { useTables } from '../../rules/testing/useTables';
import { useGame } from '../testing/useGame';

const NOW = Date.UTC(2027, 0, 10);
const INK = 50;

test('titles: those that can be activated or raised come first, then rare and low ones', () => {
  setStandard(NOW);
  // Medal ids with their colours. The level rows below are the id times 100 plus the level, so 301
  // is medal 3 at level 1.
  const medals = { 1: 1, 2: 5, 3: 1, 4: 5, 5: 2, 6: 2, 7: 9, 8: 1, 9: 9 };
  useTables({
    c_game: { 28: [0, 0, 0, 0, 0, 0, 0, 0, 500] },
    t_item: {
      [INK]: {},
      ...Object.fromEntries(
        Object.entries(medals).map(([id, color]) => [id, { color, level: id === '7' ? 90 : 1 }]),
      ),
    },
    t_medal: Object.fromEntries(Object.keys(medals).map((id) => [id, {}])),
    t_medalLvl: {
      ...Object.fromEntries(Object.keys(medals).map((id) => [Number(id) * 100, { lvl: 0 }])),
      301: { lvl: 1, reqItems: [[INK, 3]] },
      401: { lvl: 1, reqItems: [[INK, 4]] },
      501: { lvl: 1 },
    },
  });
  useGame();
  Game.getEntity('userEntity').init({ [user.lvl]: 20 });
  // The player is too young for the seventh and does not own the eighth; the ninth has ended.
  Game.getEntity('bagEntity').init({ 16: { 1: 1, 2: 1, 7: 1, [INK]: 3 } });
  // Each entry is a level row and perhaps an end. Medal 6 still has a millisecond left, while 9
  // ends exactly now and counts as ended.
  Game.getEntity('medalEntity').init({
    [key.medalData]: { 3: [300], 4: [400], 5: [501], 6: [600, NOW + 1], 9: [900, NOW] },
  });
  const titles = Game.getEntity('medalEntity').getMedalTitleList();
  // 2 and 1 can be activated, and 3 can be raised with the 3 ink in the bag. 4 needs 4 ink, so it
  // falls behind them despite its colour 5. 6 and 5 share a colour, and the lower level leads. 7
  // has the highest colour of those listed but is last, as it needs level 90 and the player has
  // 20.
  expect(titles.map(({ medalId }) => medalId)).toEqual([2, 1, 3, 4, 6, 5, 7]);
});
