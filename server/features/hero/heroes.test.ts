/*
 * Runs a real server and a headless client side by side to show that both hold the same view of
 * heroes. Tests write the player's state straight into the server, let a request carry it to the
 * client, and then compare the client's checks with the server's answers. Skills, new heroes,
 * crystals and the view of other players are covered. Server and client are started for each test
 * and closed after it.
 */
import { onAnswer } from '../../../src/core/model/answers';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { parameters, rowsOf } from '../../../content/data';
import { range } from '../../../content/tables/table';
import { Game } from '../../../src/core/app/Game';
import { doCmd, exeCmd } from '../../../src/core/model/commands';
import type { ModelOf } from '../../../src/core/model/Models';
import { CommonState } from '../../../src/defs/consts/states';
import { cmdID as enemyCmd } from '../../../src/defs/models/enemyManagerEntity';
import { cmdID } from '../../../src/defs/models/heroManagerEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game, id_c_msgCode as code } from '../../../src/defs/tables/rowIds';
import { Skill } from '../../../src/battle/world/fight/Skill';
import { getRoleSkillList } from '../../../src/battle/world/fight/skillLists';
import { fightSheet } from '../../../src/model/hero/sheet';
import { clock } from '../../../src/platform/clock/Clock';
import type { Player } from '../../players/Player';
import type { Services } from '../../services/startServices';
import { HeadlessClient } from '../../testing/HeadlessClient';
import { type RunningGame, startGame } from '../../testing/startGame';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;
const REEL = 1_500_311;
const MAGE = 2;
const FIRST_CRYSTAL = parameters[id_c_game.parRingCfg]![0]!;

let game: RunningGame;
let services: Services;
let client: HeadlessClient;
let player: Player;
let heroes: ModelOf<'heroManagerEntity'>;

// The order matters: the client needs the port of the running server, and the player exists only
// once the client has entered. That player is the only one at this point, so the first of all is
// the right one.
beforeEach(async () => {
  game = await startGame();
  ({ services } = game);
  client = new HeadlessClient(game.port);
  await client.enter('Register', 'mo');
  [player] = [...services.players.all()];
  heroes = Game.getEntity('heroManagerEntity');
});

afterEach(async () => {
  client.close();
  await game.stop();
});

/** Any request tells the client what has changed. */
async function tellClient(): Promise<void> {
  await client.ask('a_user_setCollectGame');
  clock.advance(50);
}

/** Lets a screen wish for something and wait for the answer. */
async function wish(command: (typeof cmdID)[keyof typeof cmdID], params?: object): Promise<void> {
  // Set by the answer, so the wait below ends only when this very command has been answered.
  let isDone = false;
  exeCmd(
    command,
    params as never,
    onAnswer(command, () => (isDone = true)),
  );
  await client.until(() => isDone);
}

interface Given {
  level: number;
  skills: number[];
  magic?: number;
  gold?: number;
  reels?: number;
}

/**
 * Overwrites the server's record without any request. The bag is replaced as a whole, so it holds
 * the given reels and nothing else.
 */
async function given({ level, skills, magic = 0, gold = 1e9, reels = 0 }: Given): Promise<void> {
  player.user[user.lvl] = level;
  player.user[user.magicLvl] = magic;
  player.user[user.gold] = gold;
  player.user[user.bag] = reels ? { [REEL]: reels } : {};
  player.state.heroes[0][hero.skillLvlArr] = skills;
  await tellClient();
}

/** Clients tell more exactly what is missing than the server does. */
const PRICE: readonly unknown[] = [code.gainWay, code.noGolds, code.itemUnenough];
/**
 * Maps the three codes for missing goods to one word and no refusal to 'fine'; other codes stay as
 * they are and must match exactly.
 */
const reason = (refusal: number | undefined) => (PRICE.includes(refusal) ? 'price' : refusal || 'fine');

// The cases lie on both sides of each limit. At skill level 200 the next step needs magic level 10
// and 5 reels, so 9 or 4 must fail; below that, a skill may not pass the player's level.
test.each<[string | number, Given, place: number]>([
  ['fine', { level: 10, skills: [9, 1, 1, 1, 1, 1] }, 0],
  ['price', { level: 10, skills: [9, 1, 1, 1, 1, 1], gold: 0 }, 0],
  [code.roleLvlNotOver, { level: 10, skills: [10, 1, 1, 1, 1, 1] }, 0],
  [code.NoLvlOpen, { level: 4, skills: [1, 1, 1, 1, 1, 1] }, 1],
  ['fine', { level: 200, skills: [200, 1, 1, 1, 1, 1], magic: 10, reels: 5 }, 0],
  ['price', { level: 200, skills: [200, 1, 1, 1, 1, 1], magic: 10, reels: 4 }, 0],
  [code.needMagicLvl, { level: 200, skills: [200, 1, 1, 1, 1, 1], magic: 9, reels: 5 }, 0],
])('client and server agree on raising a skill: %s', async (expected, skill, index) => {
  await given(skill);
  // Asked before the server is, because a granted request raises the skill and would change the
  // client's verdict.
  const told = heroes.checkSkillUp(index).code;
  const { m } = await client.ask('a_hero_upSkill', { heroId: heroes.mainHero!.id, index });
  expect([reason(told), reason(m)]).toEqual([expected, expected]);
});

test('one tap raises all skills as planned, for the price that was shown, and the hero fights with them', async () => {
  await given({ level: 12, skills: [3, 5, 1, 1, 1, 1], gold: 40_000 });
  const { extData: plan } = heroes.checkOneKeySkillUp();
  const combat = heroes.mainHero!.combat!;
  // Added up before the wish is sent, while the server's record still holds the old levels.
  const price = Object.entries(plan).reduce((sum, [place, level]) => {
    const from = player.state.heroes[0][hero.skillLvlArr][Number(place)];
    return sum + heroes.getSkillNeeds(from, level)[0];
  }, 0);
  await wish(cmdID.skillUp2);
  const levels = getRoleSkillList(heroes.mainHero!).map(({ level }) => level);
  // The client lists the skills of places 0, 1, 2 and 5 only, so the plan is compared at those
  // places.
  expect(levels).toEqual([0, 1, 2, 5].map((place) => plan[place]));
  expect(player.user[user.gold]).toBe(40_000 - price);
  expect(heroes.mainHero!.combat).toBeGreaterThan(combat);
});

test('no level weakens a skill, not even the one at which a magister begins', () => {
  for (const { id, skillIds = [], skillIds2 = [] } of rowsOf('t_hero')) {
    skillIds.forEach((skill, place) => {
      const worth = (level: number) =>
        Math.abs(new Skill(level > 200 ? skillIds2[place] : skill, level).hpCoefficient);
      // Compares every level with the one before. The step from 200 to 201 also changes the skill,
      // from skillIds to skillIds2, and must not fall either.
      const falls = range(2, 400).filter((level) => worth(level) < worth(level - 1));
      // The id and the skill stand on both sides so that a failure names the skill at fault.
      expect([id, skill, falls]).toEqual([id, skill, []]);
    });
  }
});

test('the mage joins after the third stage, and comes dressed', async () => {
  const call = () => client.ask('a_hero_callHero', { job: MAGE, sex: 0 });
  // Before the stage is passed, the client's check says no and the server refuses with its own
  // code.
  expect([heroes.checkCallHero(MAGE), (await call()).m]).toEqual([false, code.copyNotPass]);
  // Writes the progress directly, in place of fighting the stages.
  player.state.copies[0][dsConsts.CopyProgressEntity.copyObj] = { 100_003: 0, 100_004: 0 };
  const combat = player.user[user.combat];
  await wish(cmdID.callHero, { job: MAGE });
  expect(heroes.getFightList().map(({ job }) => job)).toEqual([1, MAGE]);
  const worn = heroes.getRoleEquipList(1).map(({ state }) => state);
  expect(worn).toEqual(Array(8).fill(CommonState.equip_wear));
  expect(Game.getEntity('userEntity').getCombat()).toBeGreaterThan(combat);
  // With two heroes in the team only the third job may join, so asking for the mage again is a
  // wrong parameter.
  expect((await call()).m).toBe(code.paramsError);
});

test('a crystal is put on, grows with its shards, and makes the hero stronger', async () => {
  player.user[user.lvl] = 30;
  player.give([
    [FIRST_CRYSTAL, 1],
    [3, 40],
  ]);
  await tellClient();
  const before = heroes.mainHero!.attackFight;
  await wish(cmdID.crystalWear, { itemId: FIRST_CRYSTAL });
  await wish(cmdID.crystalBreak, { part: 4, itemId: FIRST_CRYSTAL });
  // Breaking a crystal turns it into the one with the next id, still in place on the hero.
  expect(heroes.getRoleCrystalList()[0]).toMatchObject({ id: FIRST_CRYSTAL + 1, state: 3 });
  expect(heroes.mainHero!.attackFight).toBeGreaterThan(before);
  expect(heroes.checkCrystalBreak(null, 4)).toMatchObject({ code: code.gainWay, codeData: [3, 55] });
});

test('others see the heroes as their player does; an answer that comes late is not for the newest screen', async () => {
  const other = services.players.create(77, 1, 0);
  other.settle();
  const enemies = Game.getEntity('enemyManagerEntity');
  const heard: unknown[] = [];
  const page = onAnswer(enemyCmd.getShowHeroData, (answer) => heard.push(answer));
  // Both requests share one page, and the second is sent before the first is answered.
  for (const { id } of [other, player]) doCmd(enemyCmd.getShowHeroData, { userId: id }, page);
  await client.until(() => heard.length > 0);
  // Exactly one answer arrives, that for the player asked about last.
  expect(heard).toEqual([{ nickName: player.user[user.nickName], lvl: 1 }]);
  // The hero seen through the public view must fight with the same values as the player's own.
  expect(fightSheet(enemies.selectedHero!)).toEqual(fightSheet(heroes.mainHero!));
});
