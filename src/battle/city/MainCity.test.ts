/*
 * Plays visits to the city in a started game and checks whom the player can reach, what he sees
 * and which requests go out. One game serves all the tests; each of them enters the city anew and
 * leaves it at the end. The player acts through taps, emitted clicks and moveTo, the battle
 * service speaks through hear, and game.pass or passUntil lets time go by in between. Links are
 * listened to and chest requests are caught, so the tests compare what was asked for.
 */
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { neighbours } from '../../../server/players/neighbours';
import { shownHeroes } from '../../../server/players/shownHeroes';
import { PlayedGame } from '../../../tools/fights/PlayedGame';
import { Game } from '../../core/app/Game';
import { presenters } from '../../core/app/presenters';
import { Scene } from '../../core/screen/Scene';
import { GameEvent } from '../../defs/enums/app';
import { CpType, EntityEvent, State, WorldEvent } from '../../defs/enums/world';
import { prop_UserEntity as user } from '../../defs/models/userEntity';
import type { BattleNews } from '../../defs/protocol/battleMessages';
import { screens } from '../../defs/screens/screens';
import { WALK_GRIDS } from '../../defs/consts/walkGrids';
import * as Lang from '../../defs/lang';
import { getLang } from '../../defs/util/lang';
import { faults } from '../../platform/clock/guard';
import { control } from '../../platform/control';
import type { Point } from '../../platform/node/geometry';
import type { StageNode } from '../../platform/node/StageNode';
import { stage } from '../../platform/stage/Stage';
import { Bag } from '../../view/bag/Bag';
import { CityBottomMenu } from '../../view/hud/CityBottomMenu';
import { CityRole } from '../../widgets/banner/CityRole';
import { CityStatue } from '../../widgets/banner/CityStatue';
import { BattleMgr } from '../BattleMgr';
import { MapView } from '../MapView';
import { distance } from '../world/geometry';
import { kinds } from '../world/kinds';
import type { CState } from '../world/state/CState';
import { World } from '../world/World';
import type { MainCity } from './MainCity';
import { GODDESS, npcInfo } from './npcInfo';
import { CITY } from './walking';

const MINUTE = 60_000;

let game: PlayedGame;
let city: MainCity;
let said: string[];
/**
 * Spied on without a replacement, so faults are still handled as usual while afterEach looks for
 * calls.
 */
const report = vi.spyOn(faults, 'report');

beforeAll(async () => {
  for (const kind of ['log', 'warn', 'info'] as const) vi.spyOn(console, kind).mockImplementation(() => {});
  presenters.box = presenters.getItem = presenters.combat = () => {};
  presenters.fly = (text) => said.push(text);
  game = await PlayedGame.start();
  await game.enter('mo');
});

/** The services tell the true level again in the field. */
const openCity = (): void => Game.getEntity('userEntity').setOne(user.lvl, 30);

beforeEach(async () => {
  said = [];
  openCity();
  BattleMgr.enterCity();
  city = BattleMgr.battle as MainCity;
  // The main role is not there at once after entering, and helpers such as placeOfMine take it for
  // granted.
  await game.passUntil(() => World.instance.getMainRole() !== undefined, MINUTE);
  Scene.showRootView(true, true);
});

afterEach(() => {
  BattleMgr.backToNormalBattle();
  expect(report).not.toHaveBeenCalled();
});
afterAll(() => game.close());

/**
 * Copies the coordinates, because the transform itself moves on with the hero and would equal any
 * later reading.
 */
function placeOfMine(): Point {
  const { x, y } = World.instance.getMainRole()!.transform!;
  return { x, y };
}

/** What the battle service says. */
const hear = <M extends keyof BattleNews>(message: M, data: BattleNews[M]): void =>
  BattleMgr.battleEntity.network(message, data);

/**
 * The replaced request answers true and passes nothing on, so the services do not react to a pick;
 * the tests tell the outcome themselves through hear. Whoever calls this has to restore the mocks
 * at the end, or later tests would run without requests.
 */
function spyOnRequests(): string[] {
  const sent: string[] = [];
  vi.spyOn(game.client.app.client, 'request').mockImplementation((cmd, args) => {
    // The cut-off word matches both pickChest and unpickChest.
    if (cmd.includes('ickChest')) sent.push(`${cmd} ${String(args?.chestId)}`);
    return true;
  });
  return sent;
}

test('everybody who stands in the city can be reached, and leads on', async () => {
  const links: number[] = [];
  const help = vi.spyOn(Game.instance, 'showHelp').mockImplementation(() => {});
  const follow = (link: number): void => void links.push(link);
  Game.instance.on(GameEvent.evt_linkTo, follow);
  for (const { npcId, link } of npcInfo) {
    city.moveTo(npcId);
    // The goddess opens the help where the others send a link, so her arrival is read from that
    // spy.
    const isThere = (): boolean => (npcId === GODDESS ? help.mock.calls.length > 0 : links.at(-1) === link);
    expect([npcId, await game.passUntil(isThere, MINUTE)]).toEqual([npcId, true]);
    await game.pass(1000);
    // Whatever page the link opened must be gone before the next walk, since an open page holds
    // back the arrival.
    Scene.showRootView(true, true);
  }
  Game.instance.off(GameEvent.evt_linkTo, follow);
});

test('whoever taps the ground on the way to somebody talks to nobody', async () => {
  const follow = vi.fn();
  Game.instance.on(GameEvent.evt_linkTo, follow);
  city.moveTo(npcInfo[0].npcId);
  // He must still be on his way when the ground is tapped; had he arrived, the link would be out
  // already.
  await game.pass(300);
  control.tap(320, 700);
  await game.pass(10_000);
  Game.instance.off(GameEvent.evt_linkTo, follow);
  expect(follow).not.toHaveBeenCalled();
});

test('a page that the player opens on his way to somebody stays; once it is closed, he is led on', async () => {
  const follow = vi.fn();
  Game.instance.on(GameEvent.evt_linkTo, follow);
  const visitAndLookIntoBag = async (npcId: number): Promise<void> => {
    city.moveTo(npcId);
    await game.pass(300);
    Scene.loadView(screens.Bag.url, Bag.info);
    await game.pass(300);
  };
  const [first, next] = npcInfo;
  await visitAndLookIntoBag(first.npcId);
  await game.pass(10_000);
  expect([Scene.isPageOpen, follow.mock.calls]).toEqual([true, []]);

  Scene.backView(true);
  await visitAndLookIntoBag(next.npcId);
  Scene.backView(true);
  await game.passUntil(() => follow.mock.calls.length > 0, MINUTE);
  // Just the second person's link is there: the first visit, held back by the page, is not made up
  // for once a new one begins.
  expect(follow.mock.calls).toEqual([[next.link]]);
  Game.instance.off(GameEvent.evt_linkTo, follow);
});

test('the next visit begins where the last one ended', async () => {
  const start = placeOfMine();
  control.tap(320, 700);
  await game.pass(3000);
  const place = placeOfMine();
  // Without this, a walk that did not start would let the last comparison pass unnoticed.
  expect(place).not.toEqual(start);
  BattleMgr.backToNormalBattle();
  BattleMgr.enterCity();
  await game.passUntil(() => BattleMgr.isCity && World.instance.getMainRole() !== undefined, MINUTE);
  expect(placeOfMine()).toEqual(place);
});

test('a stroller gives way to the player himself, and comes back when he leaves', async () => {
  const people = neighbours(game.services.players, game.mine(user.serverId), 0);
  const isStroller = ({ id }: { id: number }): boolean =>
    id !== BattleMgr.userId && World.instance.getEntitiesById(id).length > 0;
  await game.passUntil(() => people.some(isStroller), MINUTE);
  const someone = people.find(isStroller)!;
  const { id, state } = someone;
  // Asked anew each time, since the entity behind an id is replaced on entering, on a change of
  // looks and on leaving.
  const roles = (): unknown[] => World.instance.getEntitiesById(id);
  const data = { v: shownHeroes(someone) as Record<string, unknown> };
  const posArr = [{ id: state.heroes[0][1], x: 700, y: 1300 }];
  const record = { id, type: 1, name: '', iconId: 1, guildName: '', mhId: 1, hp: 1, maxHp: 1, posArr, data };
  expect(await game.passUntil(() => roles().length === 1, MINUTE)).toBe(true);

  hear('syncEnter', { userList: [record as never] });
  const [role] = World.instance.getEntitiesById(id);
  // Still one entity for the id, now standing where the record says and counted in userList, which
  // holds no strollers.
  expect([roles().length, city.userList.length, role.transform!.x, role.transform!.y]).toEqual([
    1, 1, 700, 1300,
  ]);
  const moved = vi.fn();
  role.on(EntityEvent.move, moved);
  hear('syncPos', { id, type: 1, posArr: [{ ...posArr[0], x: 900 }] });
  await game.pass(1500);
  expect([moved.mock.calls.length, Math.round(role.transform!.x)]).toEqual([1, 900]);

  // The card of somebody at the edge of the screen stays inside, beside his name.
  const { viewPortX, viewPortY, viewPortWidth, viewPortHeight } = MapView.instance!;
  // The view port's offset is taken off to get from the screen to the map: the spot lies 10 px
  // from the right edge and 260 px from the lower one.
  role.transform!.moveTo(viewPortWidth - viewPortX - 10, viewPortHeight - viewPortY - 260);
  role.transform!.emit('click', { stop() {} });
  const card = role.transform!.parent!.children.find((node) => node instanceof CityRole)!;
  // The whole card has to lie more than 100 px to the left of him, as there is no room on his
  // right.
  expect(card.x + card.width).toBeLessThan(role.transform!.x - 100);
  expect(card.y + card.height).toBeLessThan(role.transform!.y + 10);

  // It goes with him, and stays with him until then.
  role.transform!.moveTo(700, 1300);
  await game.pass(100);
  expect(Math.abs(card.x - 700)).toBeLessThan(200);

  // With other looks he walks on.
  hear('syncPos', { id, type: 1, posArr: [{ ...posArr[0], x: 900 }] });
  // He is caught in mid-walk here, so the new entity has to take over the goal at x 900 and not
  // just the place.
  await game.pass(200);
  hear('syncPlayerProfile', record as never);
  await game.pass(1500);
  const [changed] = World.instance.getEntitiesById(id);
  expect([changed === role, Math.round(changed.transform!.x)]).toEqual([false, 900]);

  hear('syncLeave', [id]);
  await game.pass(100);
  expect(card.destroyed).toBe(true);
  // The one entity left for the id is the stroller again, while userList is empty.
  expect([roles().length, city.userList.length, role.destroyed]).toEqual([1, 0, true]);
});

test('strollers cover nobody where they stop', async () => {
  const people = neighbours(game.services.players, game.mine(user.serverId), 0);
  await game.pass(15_000);
  const goals = people.flatMap(({ id }) => World.instance.getEntitiesById(id)[0]?.get<Point>('goal') ?? []);
  // Each goal is measured against the people who stand there, the player and the goals after it,
  // so no pair is counted twice.
  const gaps = goals.flatMap((goal, place) =>
    [...npcInfo, placeOfMine(), ...goals.slice(place + 1)].map((other) => distance(goal, other)),
  );
  // Math.min of nothing is Infinity and would pass, so there must be goals first.
  expect(goals.length).toBeGreaterThan(3);
  expect(Math.min(...gaps)).toBeGreaterThan(70);
});

test('a statue hides whoever is behind it, and pales before the player', async () => {
  expect(await game.passUntil(() => findStatues().length === 3, MINUTE)).toBe(true);
  const [statue] = findStatues();
  const me = World.instance.getMainRole()!.transform!;
  // A negative offset puts him further up the map, behind the statue. The sign tells who is drawn
  // on top: -1 means the statue covers him, and it must then be pale.
  const lookFrom = async (below: number): Promise<unknown> => {
    me.moveTo(statue.x + 100, statue.y + below);
    await game.pass(1500);
    return [Math.sign(me.zOrder - statue.zOrder), statue.alpha < 1];
  };
  expect([await lookFrom(-150), await lookFrom(60)]).toEqual([
    [-1, true],
    [1, false],
  ]);
});

test('at both ends of the city the player stands clear of the menus', async () => {
  const bar = [...nodesOf(stage)].find((node) => node instanceof CityBottomMenu)!;
  const shownAt = async (x: number, row: number, part: Point): Promise<number> => {
    // Grid rows are 40 px high, so row 10 would put him at y 400.
    World.instance.emit(WorldEvent.evt_change_main_role, { x, y: row * 40 });
    await game.pass(1000);
    return World.instance.getMainRole()!.transform!.toStage(part).y;
  };
  const isOpen = (row: string): boolean => row.includes('.');
  // The outermost rows with a dot, that is the highest and the lowest a walker can stand in.
  const [highest, lowest] = [WALK_GRIDS[CITY].findIndex(isOpen), WALK_GRIDS[CITY].findLastIndex(isOpen)];
  // The points are in the hero's own coordinates: one 40 px above his origin has to clear the
  // header, one 97 px below it may overlap the menu by less than 5.
  expect(await shownAt(1640, highest, { x: 50, y: -40 })).toBeGreaterThan(kinds.city.screen.header);
  expect(await shownAt(600, lowest, { x: 50, y: 97 })).toBeLessThan(bar.toStage({ x: 0, y: 0 }).y + 5);
});

test('one chest at a time, and only as many as a day allows', async () => {
  const role = placeOfMine();
  const sent = spyOnRequests();
  const chest = (id: number, aside: number) => ({ id, x: role.x + aside, y: role.y - 200, status: 0 });
  hear('syncEnter', { chestList: [chest(1, -150), chest(2, 100)] });
  const pictures = [...findChests(stage)];
  const tap = async (place: number): Promise<void> => {
    pictures[place].emit('click', { stop() {} });
    await game.pass(1500);
  };
  await tap(0);
  await tap(0);
  await tap(1);
  expect(sent).toEqual(['pickChest 1', 'unpickChest 1', 'pickChest 2']);
  hear('syncSelf', { pickedNum: 9, pickMax: 9 });
  hear('syncChestProfile', { ...chest(2, 100), status: 2 });
  said = [];
  await tap(0);
  // Still three requests: the used-up count of 9 out of 9 stops the tap before anything is sent.
  expect([sent.length, said]).toEqual([3, [getLang(Lang.chestsDone)]]);
  vi.restoreAllMocks();
});

test('whoever taps a chest on his way stands still once he is there', async () => {
  const sent = spyOnRequests();
  const { x, y } = placeOfMine();
  hear('syncEnter', { chestList: [{ id: 5, x: x + 150, y, status: 0 }] });
  // Starts a walk over the ground that the tap on the chest has to replace for good.
  control.tap(320, 700);
  await game.pass(300);
  [...findChests(stage)].at(-1)!.emit('click', { stop() {} });
  await game.passUntil(() => sent.length > 0, MINUTE);
  await game.pass(3000);
  const state = World.instance.getMainRole()!.getComponent<CState>(CpType.State)!;
  expect([sent, state.isInState(State.run, State.pathing)]).toEqual([['pickChest 5'], false]);
  vi.restoreAllMocks();
});

test('whoever turns to a chest or to somebody leaves the other alone', async () => {
  const [person, farAway] = npcInfo;
  const sent = spyOnRequests();
  const follow = vi.fn();
  Game.instance.on(GameEvent.evt_linkTo, follow);
  const chestBeside = (id: number, { x, y }: Point) => ({ id, x, y: y + 100, status: 0 });
  hear('syncEnter', { chestList: [chestBeside(3, person), chestBeside(4, farAway)] });
  const tap = (chest: StageNode) => chest.emit('click', { stop() {} });
  const [near, far] = [...findChests(stage)].slice(-2);

  city.moveTo(person.npcId);
  await game.pass(300);
  tap(near);
  expect([await game.passUntil(() => sent.length > 0, MINUTE), follow.mock.calls]).toEqual([true, []]);

  tap(far);
  await game.pass(300);
  city.moveTo(person.npcId);
  expect(await game.passUntil(() => follow.mock.calls.length > 0, MINUTE)).toBe(true);
  await game.pass(MINUTE);
  // Chest 4 is given up though it was never asked for, because letGo reports any chosen chest. The
  // extra minute shows that no late look asks for it after all.
  expect(sent).toEqual(['pickChest 3', 'unpickChest 3', 'unpickChest 4']);
  Game.instance.off(GameEvent.evt_linkTo, follow);
  vi.restoreAllMocks();
});

test('whoever is asked for before the people are there is visited when they are, the last one alone', async () => {
  const links: number[] = [];
  const follow = (link: number): void => void links.push(link);
  Game.instance.on(GameEvent.evt_linkTo, follow);
  BattleMgr.backToNormalBattle();
  // Waits until another map is shown, so that the city is entered afresh and moveTo is called
  // before its people are there.
  await game.passUntil(() => MapView.instance!.url !== MapView.getUrlById(CITY), MINUTE);
  openCity();
  BattleMgr.enterCity(true);
  const [first, last] = npcInfo;
  for (const { npcId } of [first, last]) (BattleMgr.battle as MainCity).moveTo(npcId);
  await game.passUntil(() => links.length > 0, MINUTE);
  Game.instance.off(GameEvent.evt_linkTo, follow);
  expect(links).toEqual([last.link]);
});

function* nodesOf(node: StageNode): Generator<StageNode> {
  yield node;
  for (const child of node.children) yield* nodesOf(child);
}
const findStatues = (): CityStatue[] => [...nodesOf(stage)].filter((node) => node instanceof CityStatue);

function* findChests(node: StageNode): Generator<StageNode> {
  // Chest is not exported, so a node is known by its info, which exists once add has assigned it.
  if ('info' in node) yield node;
  for (const child of node.children) yield* findChests(child);
}
