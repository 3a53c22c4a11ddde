/*
 * Checks chosen formulas by name with positional arguments. Formulas with a fixed result run
 * against a table of expected numbers, while those that draw at random are called many times over
 * and the set of values they gave is compared.
 */
import { describe, expect, it } from 'vitest';
import * as formulas from './formulas';

type Name = keyof typeof formulas;
const byName: Record<Name, (...values: number[]) => number> = { ...formulas };
const call = (name: Name, args: number[]) => byName[name](...args);

describe('formulas', () => {
  it.each<[Name, number[], number]>([
    ['calBuyRealm', [1], 12],
    ['calBuyRealm', [3], 48],
    ['calBuyTeamBoss', [2], 96],
    ['calBuyTeamBoss', [4], 384],
    ['calRefreshPKCost', [7], 50],
    ['calPaTaAward', [5, 9], 1000],
    ['calKillValue', [10, 9], 107],
    ['calTrumpPro', [50, 100], 0.81],
    ['calSpies', [1], 450],
    ['calQuitGuildCfg', [1], 60],
    ['calQuitGuildCfg', [2], 1200],
    ['callRefreshShop', [3], 0],
    ['callRefreshShop', [9], 1000],
    ['calBossRate', [400], 3500],
    ['calBaseCombat', [1000, 0.2, 100, 2, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 500, 1000], 200],
  ])('%s of %j is %d', (name, args, result) => {
    expect(call(name, args)).toBeCloseTo(result, 10);
  });

  it.each<[Name, number[], number[]]>([
    ['calSmeltId', [5], [10005, 20005, 30005]],
    ['calCuChests', [40], [0, 1]],
    ['callOfflineEquipCount', [360], [2, 3]],
  ])('%s of %j draws every value of %j and no other', (name, args, results) => {
    // Nothing fixes the draws here, so 500 calls make it very unlikely that one of two or three
    // possible values stays away and fails the test.
    const drawn = new Set(Array.from({ length: 500 }, () => call(name, args)));
    expect([...drawn].sort((a, b) => a - b)).toEqual(results);
  });
});
