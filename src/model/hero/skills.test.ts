/*
 * Runs the skill rules through a whole test game, from bag and player data to the request sent or
 * the refusal shown. The tables set up before each test give prices that can be added up by hand:
 * a step costs as much gold as its starting level. The given helper fills the shared heroes
 * variable, so it has to run before price or any command. The expected costs and plans follow from
 * planAll, with dreamPlan taking over when nothing can be raised.
 */
import { beforeEach, expect, test } from 'vitest';
import { Game } from '../../core/app/Game';
import { doCmd } from '../../core/model/commands';
import { cmdID, prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import { prop_UserEntity as user } from '../../defs/models/userEntity';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { useTables } from '../../rules/testing/useTables';
import type { HeroManagerEntity } from './HeroManagerEntity';
import { type ModelGame, useGame } from '../testing/useGame';
import type { HeroSkills } from './skills';

const REEL = 1_500_311;

interface Given {
  /** Levels of the skills; the last place opens late. */
  skills: number[];
  level?: number;
  magic?: number;
  gold?: number;
  reels?: number;
}

let game: ModelGame;
let heroes: HeroManagerEntity;

/** A step costs as much gold as the level that it starts from, and for masters two reels. */
const row = (level: number) => ({ skillNeedGold: level, skillNeedItems: level < 200 ? 0 : 2 });

beforeEach(() => {
  // The list 1,5,5,90 holds the player levels that open the four places. The level table ends at
  // 400, which makes 400 the top level, since there is no row 401 to step to.
  useTables({
    c_game: { 3: ['', '', '', '', '1,5,5,90'] },
    c_lvl: Object.fromEntries(Array.from({ length: 401 }, (_, level) => [level, row(level)])),
    t_hero: { 1: { job: 1, skillIds: [11, 12, 13, 14], skillIds2: [21, 22, 23, 24] } },
    t_item: { [REEL]: {} },
    t_skill: { 11: {}, 21: {} },
  });
  game = useGame();
});

/**
 * Anything left out falls back to level 10 with no gold, reels or magic level, so place 3, which
 * opens at 90, is closed unless a case raises the level. The hero gets id 7, which comes back as
 * _0 in the sent request.
 */
function given({ skills, level = 10, magic = 0, gold = 0, reels = 0 }: Given): void {
  Game.getEntity('userEntity').init({ [user.lvl]: level, [user.magicLvl]: magic, [user.gold]: gold });
  Game.getEntity('bagEntity').init({ 16: { [REEL]: reels } });
  heroes = Game.getEntity('heroManagerEntity');
  heroes.init({}, [{ 1: 7, 3: 1, 12: skills }]);
}

/** What raising all skills at once costs, as the page shows it. */
function price(): [gold: number, reels: number] {
  // A cost without reels has no items entry, so the reel count falls back to 0.
  heroes.publish('cp_heroSkill');
  const { gold = 0, items } = heroes.get<HeroSkills>(prop_HeroManagerEntity.cp_heroSkill)!.needs.up10Items;
  return [gold, items?.[REEL].needNum ?? 0];
}

// In the first case place 1 rises from 3 to 4, place 2 from 3 to 4, then place 1 from 4 to 5, for
// 3 + 3 + 4 = 10 gold. The 2 left do not pay the next 4. In the last case one step takes 2 of the
// 3 reels, and the next skill at 200 stops the plan.
test.each<[string, Given, plan: Record<number, number>, cost: [number, number]]>([
  [
    'the lowest rise first, as far as the gold goes',
    { skills: [5, 3, 3], gold: 12 },
    { 1: 5, 2: 4 },
    [10, 0],
  ],
  ['none passes the player', { skills: [9, 10, 10], gold: 99 }, { 0: 10 }, [9, 0]],
  [
    'masters need reels',
    { skills: [200, 200, 201], level: 50, magic: 10, gold: 999, reels: 3 },
    { 0: 201 },
    [200, 2],
  ],
])('one tap: %s', (_, player, plan, cost) => {
  given(player);
  const shown = price();
  doCmd(cmdID.skillUp2);
  expect([game.sent, shown]).toEqual([[[cmdID.skillUp2, { _0: 7, _1: plan }]], cost]);
});

// With an empty plan the price is that of ten levels per open skill: 1 to 11 costs 55, 9 to 19
// costs 135. When all four stand at 205 it is one level each, 4 * 205 gold and 8 reels, and that
// step asks for magic level (205 - 200 + 1) * 10 = 60.
test.each<[Given, refusal: number[], cost: [number, number]]>([
  [{ skills: [1, 9, 9] }, [code.gainWay, 99, 1], [55 + 2 * 135, 0]],
  [{ skills: [10, 10, 10], gold: 999 }, [code.NoLvlOpen], [3 * 145, 0]],
  [{ skills: [205, 205, 205, 205], level: 200, magic: 50 }, [code.needMagicLvl, 60], [4 * 205, 8]],
  [{ skills: [400, 400, 400], level: 80, magic: 9999 }, [code.lvlMaxed], [0, 0]],
])('one tap that can raise nothing says why, and shows what it would cost: %o', (player, refusal, cost) => {
  given(player);
  const shown = price();
  doCmd(cmdID.skillUp2);
  expect([game.sent, game.said, shown]).toEqual([[], [refusal], cost]);
});

// Place 3 has level 99 but opens at 90, so at player level 80 it goes last: being open outranks
// the level.
test('open skills stand first, higher ones before lower ones, masters with their second skill', () => {
  given({ skills: [201, 3, 7, 99], level: 80 });
  expect(heroes.getSkillListInfo()).toMatchObject({
    skillList: [
      { skillIndex: 0, skillId: 21, skillLv: 201, open: 1 },
      { skillIndex: 2, skillLv: 7 },
      { skillIndex: 1, skillLv: 3 },
      { skillIndex: 3, open: 0, lvLimit: 90 },
    ],
    isMagicSkillLvl: false,
    hasMagicSkillLvl: true,
  });
});

test('a skill at the top has no price', () => {
  given({ skills: [400, 3], level: 80 });
  expect(heroes.getSkillListInfo().skillList).toMatchObject([
    { needItems: undefined },
    { needItems: { gold: 3 } },
    {},
    {},
  ]);
});

// Level 5 opens places 1 and 2 together. Place 2 has no level in the data and still starts at 1,
// while place 3 stays at 0.
test('a new level of the player opens skills for the fight', () => {
  given({ skills: [1, 1], level: 4 });
  const [hero] = heroes.heroList;
  const before = hero.skillLevels;
  game.push('cmd_user_update', { [user.lvl]: 5 });
  expect([before, hero.skillLevels]).toEqual([
    [1, 0, 0, 0],
    [1, 1, 1, 0],
  ]);
});
