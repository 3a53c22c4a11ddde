/*
 * Plays wing requests through a guest of the Playground and compares the hero's record, the goods
 * and the answers. owner prepares the guest and short ways to his first hero. In the wing record
 * these tests use the stage at 1, the stars at 2, the two strengthened sides at 4 and 5 and their
 * sum at 6. The tests of prayers repeat them many times, since single results vary.
 */
import { expect, test } from 'vitest';
import { rowOf, rowsOf } from '../../../content/data';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_msgCode as code } from '../../../src/defs/tables/rowIds';
import { MASTER, NOVICE } from '../../players/guests';
import { Playground } from '../../testing/Playground';

const { id, wingArr, combat } = dsConsts.HeroEntity;

function owner(career = MASTER, now = Date.UTC(2027, 0, 4)) {
  const guest = new Playground(now).join(career);
  const { player } = guest;
  // A function rather than a value, so each use reads the hero afresh after a request.
  const hero = () => player.state.heroes[0];
  return { guest, player, hero, heroId: hero()[id], wing: () => hero()[wingArr] };
}

test('training to the top takes the tears first, then diamonds, and stops at the last star', () => {
  const { guest, player, hero, heroId, wing } = owner();
  // Leaves exactly three, so that training without diamonds runs out before the top.
  player.pay([[item.plumage, player.count(item.plumage) - 3]]);
  const [diamonds, before, stage] = [player.count(item.diamond), hero()[combat], wing()[1]];
  guest.ask('a_hero_wingFos2Top', { heroId, fosType: 2, isUseDiamond: false });
  expect([player.count(item.plumage), player.count(item.diamond)]).toEqual([0, diamonds]);
  // The stage cannot rise yet, because the stars are still short of 10.
  expect(() => guest.ask('a_hero_upWing', { heroId })).toThrow(`${code.NoLvlOpen}`);
  guest.ask('a_hero_wingFos2Top', { heroId, fosType: 2, isUseDiamond: true });
  // Training fills the stars but leaves the stage alone; raising it takes a_hero_upWing, which
  // sets the stars back to 0.
  expect(wing().slice(1, 3)).toEqual([stage, 10]);
  expect(player.count(item.diamond)).toBeLessThan(diamonds);
  expect(() => guest.ask('a_hero_wingFos', { heroId, fosType: 1 })).toThrow(`${code.conditionMiss}`);
  guest.ask('a_hero_upWing', { heroId });
  expect(wing().slice(1, 3)).toEqual([stage + 1, 0]);
  expect(hero()[combat]).toBeGreaterThan(before);
});

test('prayers rise, fail and fall as their answers say, and the sum follows both sides', () => {
  const { guest, heroId, wing } = owner();
  const steps = new Set<number>();
  for (let i = 0; i < 200; i++) {
    // Put back to 30 each round, so the distance from 30 is the result of one prayer.
    wing()[4] = 30;
    const answer = guest.ask('a_hero_wingStrength', { heroId, part: 1, isReplace: true });
    const [isRaised, , isDouble, isDropped] = (answer as Record<number, boolean[]>)[
      dsConsts.ExUserData.strengthArr
    ];
    steps.add(wing()[4] - 30);
    // A raised and doubled prayer gives 1 + 1 - 0 = 2, a dropped one gives -1.
    expect([wing()[4] - 30, wing()[6]]).toEqual([+isRaised + +isDouble - +isDropped, wing()[4] + wing()[5]]);
  }
  // All four outcomes must turn up within the 200 rounds.
  expect(steps).toEqual(new Set([-1, 0, 1, 2]));
});

test('a novice can wake no fairy yet', () => {
  const { guest, heroId } = owner(NOVICE);
  expect(() => guest.ask('a_hero_wingActivate', { heroId })).toThrow(`${code.formulaNoOpen}`);
});

test.each([
  ['no great fairy', 0],
  ['a great fairy', rowsOf('t_elfWaking')[0].id],
])('whoever shows %s is seen with the fairies that his heroes have raised', (_name, shown) => {
  const { guest, player, wing } = owner();
  player.user[dsConsts.UserEntity.elfWakingAppear] = shown;
  // The second hero's stage is set to 0, so his look must show 0, with or without a great fairy.
  player.state.heroes[1][wingArr][1] = 0;
  const answer = guest.ask('a_hero_getShowHeroData', { userId: player.id });
  const looks = (answer as Record<number, number[][]>)[dsConsts.ShowHeroData.otherDataList];
  expect(looks.slice(0, 2).map((look) => look[2])).toEqual([rowOf('t_wing', wing()[0])!.displayID, 0]);
});

test('on their day of luck prayers succeed ten times more in a hundred', () => {
  const PRAYERS = 600;
  const rate = (now: number): number => {
    const { guest, player, heroId, wing } = owner(MASTER, now);
    let raised = 0;
    for (let i = 0; i < PRAYERS; i++) {
      wing()[4] = 30;
      // Refilled each round, so that no prayer fails for want of plumage.
      player.give([[item.plumage, 100]]);
      guest.ask('a_hero_wingStrength', { heroId, part: 1 });
      if (wing()[4] > 30) raised++;
    }
    return raised / PRAYERS;
  };
  // One digit of precision accepts a difference between 0.05 and 0.15, which leaves room for
  // chance over 600 prayers a day.
  expect(rate(Date.UTC(2027, 2, 2)) - rate(Date.UTC(2027, 2, 1))).toBeCloseTo(0.1, 1);
});
