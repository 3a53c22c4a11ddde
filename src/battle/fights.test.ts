/*
 * Plays whole battles in one running game together with its services, and checks what the player
 * would see, hear and gain. A test brings the game to the field or into a battle, lets game time
 * go by with pass or passUntil, steps in by felling roles, holding back pictures or answering for
 * the services, and then reads the state. Game, player and World are shared by all tests, so
 * afterEach undoes spies, held pictures, pages and battles. What a test changes on the player
 * himself mostly stays for the tests after it.
 */
import { afterAll, afterEach, beforeAll, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { DESTINY_FUND } from '../../server/features/activity/destinyFund';
import { entriesLeft } from '../../server/players/copyEntries';
import { live } from '../../server/players/careers';
import { NOVICE } from '../../server/players/guests';
import { isNeighbour, neighbours } from '../../server/players/neighbours';
import type { Player } from '../../server/players/Player';
import { PlayedGame } from '../../tools/fights/PlayedGame';
import { Game } from '../core/app/Game';
import { presenters } from '../core/app/presenters';
import type { Entity } from '../core/ecs/Entity';
import { System } from '../core/ecs/System';
import { battles } from '../core/login/comeBack';
import { Scene } from '../core/screen/Scene';
import { screens } from '../defs/screens/screens';
import { BaseDialog } from '../platform/screen/BaseDialog';
import { dialogs } from '../platform/screen/dialogs';
import { Bag } from '../view/bag/Bag';
import {
  BattleState,
  BattleType,
  BossBattleType,
  FakeBattleType,
  PveBattleType,
  PvpBattleType,
} from '../defs/enums/battle';
import * as Lang from '../defs/lang';
import { userExDataKey as extra } from '../defs/enums/player';
import { getLang } from '../defs/util/lang';
import { copyTypeKey } from '../defs/enums/fights';
import { spItemIdKey as item } from '../defs/enums/items';
import { CpType, Direction, EGroup, EType, RoleType, WorldEvent } from '../defs/enums/world';
import type { BossRecord } from '../defs/protocol/battleMessages';
import { dsConsts } from '../defs/protocol/dsConsts';
import { getItemById } from '../defs/tables/access';
import { cfg_t_monster } from '../defs/tables/columns';
import { clock } from '../platform/clock/Clock';
import type { FileSource } from '../platform/files/FileSource';
import { files } from '../platform/files/Files';
import { getInitCopyId, STORY_COPIES } from '../rules/copies';
import type { Battle, BattleParams } from './Battle';
import { StageNode } from '../platform/node/StageNode';
import { AnimationWrapper } from '../widgets/anim/AnimationWrapper';
import { PartnerDetail } from '../view/partner/PartnerDetail';
import { followScreens, inField as showsField } from '../widgets/controls/followScreens';
import type { BossBattle } from './boss/BossBattle';
import { aimAt } from './boss/roles';
import { BattleMgr } from './BattleMgr';
import { looksOfMonsters } from './looks';
import { LoadingCover } from './LoadingCover';
import { FightRevive } from './screens/FightRevive';
import { SPEAKERS } from './screens/NpcTalk';
import { MapView } from './MapView';
import { BossFightBar } from './world/bars/BossFightBar';
import { headerEnd } from './world/bars/headerEnd';
import { roleOf } from './world/fight/componentsOf';
import type { CAnimRender } from './world/render/CAnimRender';
import { drawnTop, drawnY } from './world/render/RoleSprite';
import { World } from './world/World';

const MINUTE = 60_000;
const DUNGEON = 6501;
const { fake, pve } = BattleType;
const BOSS: BossRecord = {
  id: 1,
  type: RoleType.monster,
  npcId: 220_021,
  hp: 1e9,
  maxHp: 1e9,
  ownerId: 0,
  x: 600,
  y: 600,
  dir: Direction.down,
};

let game: PlayedGame;
let player: Player;
let source: FileSource;

beforeAll(async () => {
  presenters.fly = presenters.box = presenters.getItem = presenters.combat = () => {};
  game = await PlayedGame.start();
  await game.enter('mo');
  player = game.services.players.get(game.mine(dsConsts.UserEntity.id))!;
  game.services.game.actFor(player, () => live(player, { ...NOVICE, level: 60, strength: 60, quality: 4 }));
  await game.pass(1000);
  // Kept because holdBack replaces files.source; afterEach puts this one back.
  ({ source } = files);
});

afterAll(() => game.close());

// Set anew for each test, because restoreAllMocks in afterEach takes these spies away too.
beforeEach(() => {
  for (const kind of ['log', 'warn', 'info'] as const) vi.spyOn(console, kind).mockImplementation(() => {});
});

/** Pictures that have not come yet. */
const heldBack: (() => void)[] = [];

// All tests play one game: whatever one has left open ends here, so that one which fails takes no later one along.
afterEach(() => {
  vi.restoreAllMocks();
  files.source = source;
  // Emptying the list with splice keeps the next test from releasing the same pictures again.
  for (const show of heldBack.splice(0)) show();
  Game.getEntity('userEntity').setExData({ [extra.autoFight]: 0 });
  World.instance.isLookedAt = false;
  Scene.showRootView();
  // A field battle that is already running goes on into the next test; only other battles are left
  // here.
  if (!BattleMgr.isNormalBattle) BattleMgr.backToNormalBattle();
});

const foes = (): Entity[] => World.instance.findEntitiesByGroup(EGroup.enemy);
/**
 * Takes all health at once and without a blow, so that everybody given falls in the same turn.
 * Each must have a role, or this throws.
 */
const fell = (roles: readonly Entity[]): void => roles.forEach((role) => (roleOf(role)!.hp = 0));
const inField = (): Promise<boolean> => game.passUntil(() => BattleMgr.isNormalBattle, MINUTE);

/** Waits until the field is back, and has its own map again. */
async function mapOfField(): Promise<void> {
  await inField();
  await game.pass(2000);
}

/** Pictures with this in their path come when the returned function is called, or when the test ends. */
function holdBack(part: string): () => void {
  // Calls can be stacked: a path that does not match goes on to the source found here, which may
  // itself hold back another part. Text and bytes come straight from the real source and are never
  // held.
  const others = files.source;
  let show = (): void => {};
  // The function given to a Promise runs at once, so show already resolves it when it is stored
  // and returned below. Calling it a second time changes nothing, which matters because afterEach
  // calls it again.
  const shown = new Promise<undefined>((come) => (show = () => come(undefined)));
  const picture: FileSource['picture'] = (path) => (path.includes(part) ? shown : others.picture(path));
  files.source = { text: source.text, bytes: source.bytes, picture };
  heldBack.push(show);
  return show;
}

/**
 * Comes back when the battle is being fought and has at least one foe. The answer of passUntil is
 * not checked, so after a minute without that the battle is returned all the same, and the test
 * fails at its own expectations.
 */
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
    // The spy is set when the fight is already on, so it counts the ends from then on; the one
    // expected call says that the story was not won.
    const end = vi.spyOn(await begin(fake, subType), 'end');
    await game.pass(11_000);
    fell(World.instance.findEntitiesByType(EType.hero));
    await game.pass(500);
    World.instance.clear((entity) => entity.type === EType.pet);
    expect(await inField()).toBe(true);
    expect(end.mock.calls).toEqual([[false]]);
  },
);

// After the name come whether a speaker is held back, how many milliseconds later the ground is
// shown, and the bounds for the first foe. The last row is the second moved by 2000 (2900 to 4900,
// 3500 to 5500): the three seconds for a speaker count from the ground, not from the start of the
// battle.
test.each([
  ['begins when its cast can be drawn', false, 0, 0, 1000],
  ['waits no longer than three seconds for a speaker', true, 0, 2900, 3500],
  ['waits as long when its ground was late', true, 2000, 4900, 5500],
])('a story on a new map %s', async (_name, isLate, groundAfter, least, most) => {
  await mapOfField();
  const showGround = holdBack('map/');
  if (isLate) holdBack('npc_ta');
  // Speakers loaded by an earlier test would be there at once, and holding back their pictures
  // would have no effect.
  for (const speaker of SPEAKERS) files.drop(speaker);
  const battle = BattleMgr.startBattle(fake, FakeBattleType.demonTeam)!;
  await game.passUntil(() => battle.state === BattleState.fighting, MINUTE);
  const since = clock.now; // up to a turn after the beginning
  await game.pass(groundAfter);
  showGround();
  await game.passUntil(() => foes().length > 0, MINUTE);
  // The start may be read a turn late, which makes the measured wait a little shorter than the
  // real one; so the lower bounds stay under the full three seconds.
  expect(clock.now - since).toBeGreaterThanOrEqual(least);
  expect(clock.now - since).toBeLessThanOrEqual(most);
});

/** The face of the boss comes when the returned function is called. */
function holdBackFace(): () => void {
  const face = BossFightBar.faceOf(getItemById(cfg_t_monster, BOSS.npcId)!);
  files.drop(face);
  return holdBack(face);
}

/** The room of a boss, where the test answers in place of the services. */
function bossRoom() {
  const { userId: id, battleEntity } = BattleMgr;
  // The request to enter is only recorded and goes nowhere, so the battle stands at the door until
  // letIn gives the answer. The spy ends with afterEach, but the listener on the shared World has
  // to be taken off separately.
  const enter = vi.spyOn(battleEntity, 'syncEnter').mockImplementation(() => {});
  const hits = vi.fn();
  World.instance.on(WorldEvent.evt_sync_battle_hurt, hits);
  onTestFinished(() => World.instance.off(WorldEvent.evt_sync_battle_hurt, hits));
  const isAsked = (): boolean => enter.mock.calls.length > 0;
  return {
    hits,
    /** Whether the player wants to come in. */
    isAsked,
    async start(kind: BossBattleType): Promise<void> {
      // Forgets earlier requests, so that a second start in the same test waits for its own.
      enter.mockClear();
      BattleMgr.startBattle(BattleType.boss, kind, { mapId: 8 });
      await game.passUntil(isAsked, MINUTE);
    },
    letIn(boss = BOSS): void {
      battleEntity.network('syncEnter', { me: { x: 600, y: 900 }, boss });
    },
    aimAt({ id: boss, type }: BossRecord): void {
      // This calls the imported aimAt, not the method itself, since a method's name is not bound
      // inside its body. The message makes the player the target of the boss.
      battleEntity.network('syncTarget', { id, type: RoleType.player, target: aimAt(boss, type) });
    },
  };
}

// The numbers are how long the face is held back and the bounds for the time under the cover.
test.each([
  ['until his face is there', 5000, 5000, 5500],
  ['for ten seconds at most', Infinity, 9900, 10_500],
])(
  'a fight against a boss stays covered %s, and begins when it is seen',
  async (_name, faceComesAfter, least, most) => {
    await mapOfField();
    const showFace = holdBackFace();
    const room = bossRoom();
    await room.start(BossBattleType.zhongLi);
    room.letIn();
    room.aimAt(BOSS);
    const since = clock.now;
    const isUncovered = (): boolean => !LoadingCover.hidesScene;
    // Stops waiting after faceComesAfter, whereupon the face is shown. With Infinity it ends only
    // when the cover goes by itself, so the face then comes too late to matter.
    await game.passUntil(isUncovered, faceComesAfter);
    showFace();
    await game.passUntil(isUncovered, MINUTE);
    expect(clock.now - since).toBeGreaterThanOrEqual(least);
    expect(clock.now - since).toBeLessThanOrEqual(most);
    // No blow may fall while the player sees nothing; the next line makes sure that the fight does
    // start afterwards.
    expect(room.hits).not.toHaveBeenCalled();
    expect(await game.passUntil(() => room.hits.mock.calls.length > 0, MINUTE)).toBe(true);
  },
);

test('on a map that shows already the heroes wait for a boss whom they cannot see yet', async () => {
  await mapOfField();
  const room = bossRoom();
  const meet = async (boss: BossRecord): Promise<void> => {
    BattleMgr.endBattle(true);
    await room.start(BossBattleType.tianMing);
    room.letIn(boss);
    room.aimAt(boss);
  };
  // The first fight brings the map onto the screen. It uses another boss, so that the face held
  // back below belongs only to the second one.
  await meet({ ...BOSS, npcId: 220_022 });
  await game.passUntil(() => !LoadingCover.hidesScene, MINUTE);
  const showFace = holdBackFace();
  // Blows from the first fight would otherwise count as blows against the boss who is not seen
  // yet.
  room.hits.mockClear();
  await meet(BOSS);
  await game.pass(2500);
  expect([room.hits.mock.calls.length, LoadingCover.hidesScene]).toEqual([0, false]);
  showFace();
  expect(await game.passUntil(() => room.hits.mock.calls.length > 0, 3000)).toBe(true);
});

test('a page from which a boss is entered does not light up again before it gives way', async () => {
  await mapOfField();
  Scene.loadView(screens.Bag.url, Bag.info);
  await game.passUntil(() => Scene.isPageOpen, 5000);
  const room = bossRoom();
  BattleMgr.startBattle(BattleType.boss, BossBattleType.zhongLi, { mapId: 8 });
  // A page counts as lit when it is open and no dialog lies over it.
  const isLit = (): boolean => Scene.isPageOpen && !dialogs.isBusy;
  const hasEntered = game.passUntil(() => isLit() || room.isAsked(), MINUTE);
  // The three parts are awaited in this order. First, something happened within the minute;
  // second, it was the request to enter and not the page lighting up; third, the page stays dark
  // for another 300 ms while the room has not answered.
  expect([await hasEntered, isLit(), await game.passUntil(isLit, 300)]).toEqual([true, false, false]);
  room.letIn();
  await game.pass(100);
  expect([Scene.isPageOpen, dialogs.isBusy]).toEqual([false, false]);
});

test('teams that are made up to help against a boss are no rivals, and look unlike the own heroes', async () => {
  await mapOfField();
  const room = bossRoom();
  await room.start(BossBattleType.quanMing);
  room.letIn();
  await game.pass(500);
  const clothesOf = (group: EGroup[]): unknown[] =>
    World.instance
      .findEntitiesByGT(group, EType.hero)
      .map((hero) => hero.getComponent<CAnimRender>(CpType.AnimRender)!.id);
  const own = clothesOf([EGroup.main, EGroup.friend]);
  const others = clothesOf([EGroup.other]);
  // Without helpers the two empty lists expected below would prove nothing.
  expect(others.length).toBeGreaterThan(0);
  expect(others.filter((clothes) => own.includes(clothes))).toEqual([]);
  const rivals = World.instance.findEntitiesByGroup(EGroup.other).filter((one) => roleOf(one)?.isRival);
  expect(rivals).toEqual([]);
});

test('nobody enters the room of a boss before he can be seen', async () => {
  await mapOfField();
  const showFace = holdBackFace();
  const room = bossRoom();
  // Unlike room.start this names the boss in the params, so his face is known before anybody asks
  // to enter. The request must wait for it: none in 7000 ms, then one within 500 ms of the face.
  BattleMgr.startBattle(BattleType.boss, BossBattleType.zhongLi, { id: BOSS.npcId, mapId: 8 });
  await game.pass(7000);
  expect(room.isAsked()).toBe(false);
  showFace();
  expect(await game.passUntil(room.isAsked, 500)).toBe(true);
});

test('the menus of the field go before the next map is there, and come back', async () => {
  await inField();
  const menu = new StageNode();
  onTestFinished(() => menu.destroy());
  followScreens(menu, (info) => (menu.visible = showsField(info)));
  const battle = BattleMgr.startBattle(fake, FakeBattleType.demonTeam)!;
  // No time passes between startBattle and this check, so the menu has to go with the start itself
  // and not with the new map.
  expect([battle.state, menu.visible]).toEqual([BattleState.init, false]);
  BattleMgr.backToNormalBattle();
  await game.passUntil(() => menu.visible, MINUTE);
  expect(menu.visible).toBe(true);
});

test('a scene that is broken off leaves nobody standing still', async () => {
  await begin(fake, FakeBattleType.monster);
  await game.pass(2000);
  BattleMgr.backToNormalBattle();
  await game.pass(5000);
  // Both systems are looked up by type and not through a battle, so a halt left behind by the
  // story would go on in the field.
  expect([CpType.AI, CpType.Follow].map((type) => System.getSystem(type)!.runable)).toEqual([true, true]);
});

test('the slime bursts, its brood splits again and again, and one child carries the loot', async () => {
  const battle = await begin(pve, PveBattleType.state, { copyId: STORY_COPIES.exp });
  const seen = new Set<Entity>();
  let carriers = 0;
  // The condition does the counting as it is asked again and again. The set keeps a foe from
  // counting twice, and his loot is looked at only when he is first seen.
  await game.passUntil(() => {
    for (const foe of foes().filter((one) => !seen.has(one))) {
      seen.add(foe);
      if (roleOf(foe)!.loot) carriers++;
    }
    return battle.state === BattleState.end;
  }, 2 * MINUTE);
  // One slime bursts into five, and the later splits add fourteen, which makes twenty foes in all,
  // with a single carrier among them.
  expect([seen.size, carriers, battle.result.stars]).toEqual([1 + 5 + 14, 1, 3]);
});

async function enterAbyss(): Promise<Entity> {
  await inField();
  // Each entry into the abyss gets its own tessera, given before the battle is asked for, with
  // half a second for the game to hear of it.
  game.services.game.actFor(player, () => player.give([[item.shenyuanTessera, 1]]));
  await game.pass(500);
  await begin(pve, PveBattleType.abyss, { copyId: getInitCopyId(copyTypeKey.abyss) });
  return foes().find(({ type }) => type === EType.boss)!;
}

test('the whole lord of an abyss is seen below the header, and with the fight his bar', async () => {
  // Gives every animation the same top, 100 above its origin, so that the check does not hang on
  // the size of the real pictures. It must be in place before the lord is made.
  const tall = vi.spyOn(AnimationWrapper.prototype, 'animTop', 'get').mockReturnValue(-100);
  const { transform: lord } = await enterAbyss();
  await game.pass(500);
  const before = headerEnd();
  // drawnTop counts in the map, and adding viewPortY turns it into a height on the screen, where
  // the header is measured.
  expect(drawnTop(lord!) + MapView.instance!.viewPortY).toBeGreaterThanOrEqual(before);
  tall.mockRestore();
  await game.pass(2000);
  expect(headerEnd()).toBeGreaterThan(before);
});

test('after the opening of an abyss its lord is seen to come to the leader', async () => {
  World.instance.isLookedAt = true;
  const { transform: lord } = await enterAbyss();
  await game.pass(500);
  const [start, steps] = [lord!.y, [0]];
  let last = drawnY(lord!);
  // Each check notes how far the drawn lord has moved since the last one. It goes on until he has
  // left his place and more than 200 steps are noted; one step of 25 or more would mean that he
  // jumped instead of walking.
  await game.passUntil(() => {
    steps.push(Math.abs(drawnY(lord!) - last));
    last = drawnY(lord!);
    return lord!.y !== start && steps.length > 200;
  }, 5000);
  expect([lord!.y !== start, Math.max(...steps) < 25]).toEqual([true, true]);
});

// The numbers are the share of health left to him and how many new foes must appear. A tenth is
// below a third and brings one; at zero he is dead and brings none.
test.each([
  ['changes his shape once below a third', 0.1, 1],
  ['stays down when one blow fells him', 0, 0],
])('the lord of an abyss %s', async (_what, share, shapes) => {
  const lord = roleOf(await enterAbyss())!;
  const before = foes();
  lord.hp = lord.maxHp * share;
  await game.pass(1800);
  expect(foes().filter((foe) => !before.includes(foe))).toHaveLength(shapes);
});

test('a spar shows its result, and leads back to the city', async () => {
  const { qiecuo } = PvpBattleType;
  // The opponent is the first in the list around the player who passes isNeighbour. If there were
  // none, this would throw before the fight.
  const enemyId = neighbours(game.services.players, player.user[dsConsts.UserEntity.serverId], 0).find(
    isNeighbour,
  )!.id;
  const spar = await begin(BattleType.pvp, qiecuo, { enemyId, fightType: qiecuo });
  expect(await game.passUntil(() => BattleMgr.isCity, 2 * MINUTE)).toBe(true);
  expect(spar.result.isWin).toBe(true);
});

test('idle guards of the goddess take the posts around her in turn, the newest first', async () => {
  await begin(pve, PveBattleType.hell, { copyId: STORY_COPIES.gold });
  const { x, y } = World.instance.getMainRole()!.transform!;
  // Nobody has anything to do before the wave is near.
  await game.pass(1200);
  const guards = World.instance.findEntitiesByGroup(EGroup.friend).map(({ transform }) => transform!);
  const posts = guards.map((guard) => [Math.round(guard.x - x), Math.round(guard.y - y)]);
  // Offsets from the main role, with y growing downwards: right, above, left, below. The guards
  // are compared in the order in which World lists them, and only four posts are given, so a fifth
  // guard would fail the test.
  const around = [
    [200, 0],
    [0, -200],
    [-200, 0],
    [0, 200],
  ];
  expect(posts).toEqual(around.slice(0, guards.length));
  // With a single guard the order of the posts would not be tested at all.
  expect(guards.length).toBeGreaterThan(1);
});

test('while waves come the goddess only cries, and does not talk over that', async () => {
  await begin(pve, PveBattleType.hell, { copyId: STORY_COPIES.gold });
  const talk = vi.spyOn(Game.instance, 'playTalk');
  await game.pass(11_000);
  expect(talk).not.toHaveBeenCalled();
});

async function waitForBoss(): Promise<void> {
  await inField();
  // The boss can be fought once the field has won as many fights in a row as the stage needs;
  // until then the game just plays on.
  const isThere = (): boolean => {
    const [won, needed] = BattleMgr.copyEntity.getWinningStreak();
    return won >= needed;
  };
  await game.passUntil(isThere, 2 * MINUTE);
}

test('a monster that falls while the boss is still to come is no win over him', async () => {
  await waitForBoss();
  await game.passUntil(() => foes().length > 0, MINUTE);
  const sounds = vi.spyOn(Game.instance, 'playSound');
  const battle = BattleMgr.startBattle(pve, PveBattleType.normal)!;
  expect(battle.state).toBe(BattleState.init);
  // The new battle is still in its init state and the monsters of the field still stand, so this
  // is the fall of a field monster reported to a battle whose boss has not come. A sound would
  // mean that it was taken for a victory.
  World.instance.emit(WorldEvent.evt_role_die, foes()[0]);
  expect(sounds).not.toHaveBeenCalled();
});

test.each([
  ['after a dialog of its own', false],
  ['and covers nothing that the player has opened', true],
])('a lost stage boss stops the automatic fights, says so in the field, %s', async (_how, isReading) => {
  const said = vi.spyOn(Game.instance, 'msgBox');
  const user = Game.getEntity('userEntity');
  await waitForBoss();
  await begin(pve, PveBattleType.normal);
  user.setExData({ [extra.autoFight]: 1 });
  // A dialog left from before would count as something the player has open, and would spoil the
  // case without one.
  dialogs.closeAll();
  if (isReading) dialogs.show(new BaseDialog());
  fell(World.instance.findEntitiesByType(EType.hero));
  let isTold = false;
  await game.passUntil(
    () => {
      // Noted while waiting, because the dialog may be closed again by the time the field is back.
      isTold ||= FightRevive.FightReviveOpend;
      return BattleMgr.isNormalBattle;
      // Whoever reads may want to begin another fight.
    },
    isReading ? 3000 : MINUTE,
  );
  expect([user.isAutoFight(), said.mock.calls]).toEqual([false, [[getLang(Lang.autoFightStops)]]]);
  expect(isTold).toBe(!isReading);
});

test('whoever leaves the boss of a stage while the loot flies home has beaten him', async () => {
  await waitForBoss();
  const stage = BattleMgr.curNormalCopy;
  const battle = await begin(pve, PveBattleType.normal);
  fell(foes());
  // The win is settled before the battle ends: the state is still fighting here, and that is the
  // moment in which the player leaves.
  await game.passUntil(() => battle.result.isWin, MINUTE);
  expect(battle.state).toBe(BattleState.fighting);
  Game.getEntity('userEntity').setExData({ [extra.autoFight]: 1 });
  expect(BattleMgr.startBattle(fake, FakeBattleType.monster)).toBeDefined();
  await game.pass(500);
  expect(BattleMgr.curNormalCopy).toBe(stage + 1);
});

// Each row names the message at which the link breaks, the way it breaks and the entries that are
// then gone. Only a dungeon whose end was told costs one.
test.each([
  ['before it has begun', 'cmd_copy_start', 'lost', 0],
  ['before its end is told', 'cmd_copy_end', 'cut', 0],
  ['after its end was told', 'cmd_copy_end', 'lost', 1],
] as const)(
  'a dungeon whose link is lost %s takes an entry only if it paid',
  async (_when, at, how, taken) => {
    await inField();
    const left = () => entriesLeft(player, copyTypeKey.vip7, DUNGEON, clock.now);
    const [before, feathers] = [left(), player.count(item.plumage)];
    const said = vi.spyOn(Game.instance, 'error');
    game.services.mishaps.plan(at, how);
    const battle = BattleMgr.startBattle(pve, PveBattleType.vip7, { copyId: DUNGEON })!;
    await game.passUntil(() => battle.state === BattleState.fighting && foes().length > 0, 3000);
    fell(foes());
    // Both waits are needed: the client is still in the game at first, so waiting only for its
    // return would be over at once.
    await game.passUntil(() => !game.client.inGame, MINUTE);
    await game.passUntil(() => game.client.inGame, MINUTE);
    await game.pass(1000);
    // Entry and feathers go together: either none is taken and nothing is gained, or one is taken
    // and there are more feathers than before.
    expect([before - left(), player.count(item.plumage) > feathers]).toEqual([taken, taken > 0]);
    expect(said).not.toHaveBeenCalled();
  },
);

test('what the player has open stays while bosses of stages come and go, and no other fight', async () => {
  await waitForBoss();
  const open = (): BaseDialog => {
    const dialog = new BaseDialog();
    dialogs.show(dialog);
    return dialog;
  };
  const kept = open();
  // Two ways out of a stage boss, by the battle itself and by the return after login; the same
  // dialog has to outlive both.
  for (const leave of [() => BattleMgr.battle!.returnToField(), () => battles.comeBack()]) {
    await begin(pve, PveBattleType.normal);
    expect([BattleMgr.isNormalCopy, kept.destroyed]).toEqual([true, false]);
    leave();
    expect([BattleMgr.isNormalBattle, kept.destroyed, dialogs.isBusy]).toEqual([true, false, false]);
  }
  // A story is no stage fight: it closes the dialog when it begins, and one opened during it is
  // closed on the way back.
  await begin(fake, FakeBattleType.monster);
  expect(kept.destroyed).toBe(true);
  const closed = open();
  BattleMgr.battle!.returnToField();
  expect([BattleMgr.isNormalBattle, closed.destroyed]).toEqual([true, true]);
});

test('a fallen team returns to the field after five seconds', async () => {
  await inField();
  const battle = BattleMgr.battle!;
  // The heroes of the last fight are still there until the field knows its map.
  await game.passUntil(
    () => battle.copyInfo !== null && World.instance.findEntitiesByType(EType.hero).length > 0,
    MINUTE,
  );
  fell(World.instance.findEntitiesByType(EType.hero));
  expect(await game.passUntil(() => FightRevive.FightReviveOpend, 5000)).toBe(true);
  // The dialog has just opened. After 4500 ms it must still be there with the same battle, and
  // after 5500 ms both must be gone, which puts the five seconds in between.
  await game.pass(4500);
  expect([FightRevive.FightReviveOpend, BattleMgr.battle === battle]).toEqual([true, true]);
  await game.pass(1000);
  expect([FightRevive.FightReviveOpend, BattleMgr.battle === battle]).toEqual([false, false]);
});

test('a team that falls behind a page comes back without disturbing the player', async () => {
  await inField();
  const battle = BattleMgr.battle!;
  await game.passUntil(() => World.instance.findEntitiesByType(EType.hero).length > 0, MINUTE);
  Scene.loadView(screens.Bag.url, Bag.info);
  await game.passUntil(() => Scene.isPageOpen, 5000);
  await game.pass(500);
  let isDisturbed = false;
  // Looks for dialogs at every check, so that one which opens and closes during the wait is
  // noticed too. The wait ends when another battle has taken the place of the old one and has
  // foes.
  const watch = (): boolean => {
    isDisturbed ||= dialogs.count > 0;
    return BattleMgr.battle !== battle && foes().length > 0;
  };
  fell(World.instance.findEntitiesByType(EType.hero));
  expect(await game.passUntil(watch, MINUTE)).toBe(true);
  expect([isDisturbed, Scene.isPageOpen]).toEqual([false, true]);
});

test('partners who join together are welcomed one after the other', async () => {
  await inField();
  dialogs.closeAll();
  const shown: number[] = [];
  // Stands in for the page of a new partner: it notes who is shown and goes back after a second.
  // Half a second after both have joined, only 102 may be noted; 203 has to wait until that page
  // is gone.
  vi.spyOn(PartnerDetail.prototype, 'onOpened').mockImplementation(function (this: PartnerDetail, opening) {
    shown.push(opening.heroId);
    clock.timers.once(1000, this, () => Scene.backView());
  });
  for (const heroId of [102, 203]) Game.getEntity('heroManagerEntity').tell('cp_unlockPartner', heroId);
  await game.pass(500);
  expect(shown).toEqual([102]);
  await game.pass(3000);
  expect([shown, Scene.isRootView]).toEqual([[102, 203], true]);
});

test('while a destiny boss is fought, the pictures of the next one come', async () => {
  await inField();
  // The level and the fund stay with the shared player, as afterEach does not take them back; a
  // test placed after this one would meet him at level 70.
  game.services.game.actFor(player, () => {
    live(player, { ...NOVICE, level: 70 });
    player.user[dsConsts.UserEntity.activity][DESTINY_FUND] = 1;
  });
  const asked = vi.spyOn(files, 'load');
  const [present, next] = [210_005, 210_006];
  // A boss counts as asked for when some loaded path begins with the first of his looks. The next
  // one must be asked for while the battle still has the present one as its boss.
  const isAskedFor = (boss: number): boolean => {
    const [look] = looksOfMonsters([boss]);
    return asked.mock.calls.some(([path]) => path.startsWith(look));
  };
  BattleMgr.startBattle(BattleType.boss, BossBattleType.tianMing, { id: present, mapId: 2 });
  expect(await game.passUntil(() => isAskedFor(next), MINUTE)).toBe(true);
  expect([isAskedFor(present), (BattleMgr.battle as BossBattle).bossId]).toEqual([true, present]);
});
