/*
 * Checks both orders of bosses by turning each expected list around, sorting it and comparing the
 * result with the list itself.
 */
import { expect, test } from 'vitest';
import { openRequireTypeKey as gate } from '../../defs/enums/player';
import { c_bossOther_cond, t_monster_level, t_monster_magicLvl } from '../../defs/tables/columns';
import { byIllusionRank, byInterest } from './bossOrder';
import type { ListedBoss } from './ListedBoss';

/**
 * The need stands in the condition, the checked condition and the monster's level, because the
 * orders read different ones of them. The magic level is above 0 only for bosses gated by it.
 */
const boss = (npcId: number, isOpen: boolean, openType: number, need: number, more = {}) =>
  ({
    npcId,
    hp: 1,
    isFollowed: false,
    checkCond: { isOpen, openType, need },
    bossCfg: { [c_bossOther_cond]: [[openType, need]] },
    monsterCfg: { [t_monster_level]: need, [t_monster_magicLvl]: openType === gate.magicLvl ? need : 0 },
    ...more,
  }) as unknown as ListedBoss;

test.each([
  [
    'all lists',
    byInterest,
    [
      boss(1, true, gate.lvl, 1, { isFollowed: true, hp: 0 }),
      boss(2, true, gate.magicLvl, 9),
      boss(3, true, gate.magicLvl, 2),
      boss(4, true, gate.lvl, 80),
      boss(5, true, gate.lvl, 30),
      boss(6, true, gate.rebirthLvl, 99),
      boss(7, false, gate.rebirthLvl, 100),
      boss(8, false, gate.lvl, 90),
      boss(9, false, gate.lvl, 120),
      boss(10, false, gate.magicLvl, 10),
      boss(11, false, gate.magicLvl, 20),
      boss(12, true, gate.magicLvl, 9, { hp: 0 }),
    ],
  ],
  [
    'the illusion bosses',
    byIllusionRank,
    [
      boss(1, true, gate.magicLvl, 9, { hp: 0 }),
      boss(2, true, gate.magicLvl, 2),
      boss(4, true, gate.rebirthLvl, 5),
      boss(3, true, gate.rebirthLvl, 5),
      boss(5, false, gate.rebirthLvl, 8),
      boss(6, false, gate.rebirthLvl, 7),
      boss(7, false, gate.magicLvl, 10),
      boss(8, false, gate.magicLvl, 20),
    ],
  ],
])('the order of %s', (_name, order, bosses) => {
  // toReversed copies, so the expected list stays as written. Sorting is stable: two neighbours
  // that compare as equal would stay reversed and fail, which is why bosses 4 and 3 with equal
  // need test the tie by npcId.
  expect(bosses.toReversed().sort(order)).toEqual(bosses);
});
