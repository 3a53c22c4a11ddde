import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { live } from '../../server/players/careers';
import { NOVICE } from '../../server/players/guests';
import { isNeighbour, neighbours } from '../../server/players/neighbours';
import type { Player } from '../../server/players/Player';
import { PlayedGame } from '../../tools/fights/PlayedGame';
import { presenters } from '../core/app/presenters';
import type { Entity } from '../core/ecs/Entity';
import { System } from '../core/ecs/System';
import { BattleState, BattleType, FakeBattleType, PveBattleType, PvpBattleType } from '../defs/enums/battle';
import { copyTypeKey } from '../defs/enums/fights';
import { spItemIdKey as item } from '../defs/enums/items';
import { CpType, EGroup, EType } from '../defs/enums/world';
import { dsConsts } from '../defs/protocol/dsConsts';
import { getInitCopyId, STORY_COPIES } from '../rules/copies';
import type { Battle, BattleParams } from './Battle';
import { BattleMgr } from './BattleMgr';
import { roleOf } from './world/fight/componentsOf';
import { World } from './world/World';

const MINUTE = 60_000;
const { fake, pve } = BattleType;

let game: PlayedGame;
let player: Player;

beforeAll(async () => {
  for (const kind of ['log', 'warn', 'info'] as const) vi.spyOn(console, kind).mockImplementation(() => {});
  presenters.fly = presenters.box = presenters.getItem = presenters.combat = () => {};
  game = await PlayedGame.start();
  await game.enter('mo');
  player = game.services.players.get(game.mine(dsConsts.UserEntity.id))!;
  game.services.game.actFor(player, () => live(player, { ...NOVICE, level: 60, strength: 60, quality: 4 }));
  await game.pass(1000);
}, 60_000);

afterAll(() => game.close());

const foes = (): Entity[] => World.instance.findEntitiesByGroup(EGroup.enemy);
const fell = (roles: readonly Entity[]): void => roles.forEach((role) => (roleOf(role)!.hp = 0));
const inField = (): Promise<boolean> => game.passUntil(() => BattleMgr.isNormalBattle, MINUTE);

async function begin(type: BattleType, subType: number, params?: BattleParams): Promise<Battle> {
  await inField();
  const battle = BattleMgr.startBattle(type, subType, params)!;
  await game.passUntil(() => battle.state === BattleState.fighting && foes().length > 0, MINUTE);
  return battle;
}

test.each([
  ['the pet', FakeBattleType.monster],
  ['the messenger', FakeBattleType.godness],
  ['the demons', FakeBattleType.demonTeam],
])(
  'the story of %s ends once, though everybody falls together and a speaker is gone',
  async (_name, subType) => {
    const end = vi.spyOn(await begin(fake, subType), 'end');
    await game.pass(11_000);
    fell(World.instance.findEntitiesByType(EType.hero));
    await game.pass(500);
    World.instance.clear((entity) => entity.type === EType.pet);
    expect(await inField()).toBe(true);
    expect(end.mock.calls).toEqual([[false]]);
  },
  30_000,
);

test('a scene that is broken off leaves nobody standing still', async () => {
  await begin(fake, FakeBattleType.monster);
  await game.pass(2000);
  BattleMgr.backToNormalBattle();
  await game.pass(5000);
  expect([CpType.AI, CpType.Follow].map((type) => System.getSystem(type)!.runable)).toEqual([true, true]);
}, 30_000);

test('the slime bursts, its heir splits, and one child carries the loot', async () => {
  const battle = await begin(pve, PveBattleType.state, { copyId: STORY_COPIES.exp });
  const seen = new Set<Entity>();
  let carriers = 0;
  await game.passUntil(() => {
    for (const foe of foes().filter((one) => !seen.has(one))) {
      seen.add(foe);
      if (roleOf(foe)!.loot) carriers++;
    }
    return battle.state === BattleState.end;
  }, 2 * MINUTE);
  expect([seen.size, carriers, battle.result.stars]).toEqual([1 + 5 + 2, 1, 3]);
}, 30_000);

test.each([
  ['changes his shape once below a third', 0.1, 1],
  ['stays down when one blow fells him', 0, 0],
])(
  'the lord of an abyss %s',
  async (_what, share, shapes) => {
    await inField();
    game.services.game.actFor(player, () => player.give([[item.shenyuanTessera, 1]]));
    await game.pass(500);
    await begin(pve, PveBattleType.abyss, { copyId: getInitCopyId(copyTypeKey.abyss) });
    const before = foes();
    const lord = roleOf(before.find(({ type }) => type === EType.boss))!;
    lord.hp = lord.maxHp * share;
    await game.pass(1800);
    expect(foes().filter((foe) => !before.includes(foe))).toHaveLength(shapes);
    BattleMgr.backToNormalBattle();
  },
  30_000,
);

test('a spar shows its result, and leads back to the city', async () => {
  const { qiecuo } = PvpBattleType;
  const enemyId = neighbours(game.services.players, player.user[dsConsts.UserEntity.serverId], 0).find(
    isNeighbour,
  )!.id;
  const spar = await begin(BattleType.pvp, qiecuo, { enemyId, fightType: qiecuo });
  expect(await game.passUntil(() => BattleMgr.isCity, 2 * MINUTE)).toBe(true);
  expect(spar.result.isWin).toBe(true);
}, 30_000);
