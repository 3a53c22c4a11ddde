/*
 * Checks the combat power worked out for partners and their artifacts against numbers that can be
 * added up by hand. Each case fills the tables, starts a game with one hero and one partner, and
 * then asks the hero manager for the sum. An id that the player does not own is asked for as well
 * and must give 0.
 */
import { expect, test } from 'vitest';
import { Game } from '../../core/app/Game';
import { useTables } from '../../rules/testing/useTables';
import type { HeroManagerEntity } from './HeroManagerEntity';
import { useGame } from '../testing/useGame';

const [PARTNER, ARTIFACT] = [104, 5];
const [HP, ATTACK, DAMAGE, DEFENCE] = [33, 34, 23, 36];
/**
 * Equal weights make each weighted property count alike, so the expected sums are plain additions.
 */
const WEIGHTS = Array<number>(8).fill(10_000);

let heroes: HeroManagerEntity;

/** A hero of the first job with 10000 attack and 20000 hit points, and a partner. */
function given(
  partner: Record<number, unknown>,
  tables: Parameters<typeof useTables>[0],
  interval = 500,
): void {
  // The interval follows the eight weights in the same row. At 500 a point of a property is worth
  // one point of combat power.
  useTables({ c_game: { 28: [...WEIGHTS, interval] }, t_hero: { 1: { job: 1, skillIds: [] } }, ...tables });
  useGame();
  heroes = Game.getEntity('heroManagerEntity');
  heroes.init({ 44: { [PARTNER]: partner } }, [{ 1: 7, 3: 1, 13: [0, 20_000, 0, 10_000] }]);
}

// Friendship brings 1938 + 484 = 2422, and twice the interval halves it to 1211. The pledge adds
// 100, but without friendship nothing at all is counted. Talent 31 adds its 10, while the 999 of
// talent 32 stay out because of its type.
test.each([
  ['friendship', 500, { 6: 1 }, 2422],
  ['friendship against another interval', 1000, { 6: 1 }, 1211],
  ['a pledge on top', 500, { 6: 1, 7: 1 }, 2522],
  ['a pledge without friendship', 500, { 7: 1 }, 0],
  ['talents, of which one only works in fights', 500, { 4: [31, 32], 6: 1 }, 2432],
])('combat power of a partner: %s', (_, interval, partner, combat) => {
  const tables = {
    t_heroGift: {
      1: {
        heroId: PARTNER,
        properties: [
          [HP, 1938],
          [ATTACK, 484],
        ],
      },
    },
    t_heroPledge: { [PARTNER]: { properties: [[HP, 100]] } },
    t_talismanSkill: { 31: { type: 1, effect: [[DEFENCE, 10]] }, 32: { type: 2, effect: [[DEFENCE, 999]] } },
  };
  given(partner, tables, interval);
  expect([heroes.calHeroCombatByTempId(PARTNER), heroes.calHeroCombatByTempId(999)]).toEqual([combat, 0]);
});

test.each([
  ['a talent for damage counts as attack', 1, DAMAGE, 1001, 50 + 600],
  ['without a hero of its job it adds nothing', 2, DAMAGE, 1001, 50],
  ['more hit points', 1, 49, 1000, 50 + 2000],
])('combat power of an artifact: %s', (_, job, kind, power, combat) => {
  given(
    { 8: { [ARTIFACT]: [3] } },
    {
      t_heroArms: { [ARTIFACT]: { job, heroId: PARTNER } },
      t_heroArmsLvl: { 3: { propertys: [[HP, 50]], skillPropertys: [[kind, power]] } },
    },
  );
  expect([heroes.calHeroArmsCombat(ARTIFACT), heroes.calHeroArmsCombat(6)]).toEqual([combat, 0]);
});
