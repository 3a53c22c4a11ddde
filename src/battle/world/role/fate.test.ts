/*
 * Plays out death, revival, loot and the change of leader in a real world whose time moves only
 * when a test steps the clock. All tests share one world, which is emptied and started again
 * before each of them. Fighters are put together by small helpers, and the events for a death and
 * for the end of picking are gathered in one list, so that a test can check both what happened and
 * how often.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { Entity } from '../../../core/ecs/Entity';
import { heroPropKey as p } from '../../../defs/enums/heroes';
import { CpType, EGroup, EType, FollowWay, State } from '../../../defs/enums/world';
import { clock } from '../../../platform/clock/Clock';
import { LootItem } from '../../../widgets/loot/LootItem';
import { useLayouts } from '../../../widgets/testing/useLayouts';
import { useTables } from '../../../rules/testing/useTables';
import { battlefield } from '../battlefield';
import { type FightKind, kinds } from '../kinds';
import { CCenterCam } from '../camera/CCenterCam';
import { CFollow } from '../move/CFollow';
import { CMovement } from '../move/CMovement';
import { findWays } from '../path/findWays';
import type { RoleSprite } from '../render/RoleSprite';
import { addFighter, type Fighter } from '../testing/addFighter';
import { PlainMap } from '../testing/PlainMap';
import { putFonts } from '../testing/putFonts';
import { usePlayer } from '../testing/usePlayer';
import { World } from '../World';
import { CAddon } from './CAddon';
import type { Loot } from '../../../rules/battle';
import { SRole } from './SRole';

const { main, friend, enemy } = EGroup;
const ITEM = 18;

const world = World.create();
let map: PlainMap;
let heard: string[];

beforeEach(() => {
  useLayouts();
  putFonts();
  useTables({ t_monster: { 1: { maxHp: 1000 } }, t_item: { [ITEM]: { type: 2 } } });
  usePlayer({ 9: 30 });
  // Drops the listeners of the test before. They push to the variable and not to a certain array,
  // so old ones would write every event into the new list again.
  world.off();
  world.clearMap(false);
  world.run();
  battlefield.kind = kinds.copy;
  battlefield.map = map = new PlainMap();
  heard = [];
  for (const event of [World.evt_role_die, World.evt_empty_loot]) world.on(event, () => heard.push(event));
  // Keeps changeMainRole quiet, which logs when it finds no leader or no follower.
  vi.spyOn(console, 'log').mockImplementation(() => {});
});

function add(group: EGroup, x = 1000): Fighter {
  const fighter = addFighter({ group, x });
  // The type matters beside the group: falling loot only makes way for entities of type hero, and
  // changeMainRole looks for a leader among them.
  fighter.entity.type = group === enemy ? EType.monster : EType.hero;
  fighter.entity.addComponent(new CMovement({ speed: 0.4 }, fighter.entity));
  return fighter;
}

/**
 * The target is the leader's transform itself, because changeMainRole finds followers by comparing
 * exactly that object.
 */
function follow({ entity }: Fighter, leader: Fighter, posIndex = 1): void {
  const target = leader.entity.transform as RoleSprite;
  const values = { target, way: FollowWay.role, duration: 100, maxDistance: 60, posIndex };
  entity.addComponent(new CFollow(values, entity));
}

test.each([
  ['never without revivals', 0, 10_000, kinds.copy, 0],
  ['as often as it may', 2, 10_000, kinds.copy, 2],
  ['never without luck', 2, 0, kinds.copy, 0],
  ['never where the battle service decides', 2, 10_000, kinds.boss, 0],
])('a role lives again: %s', (_name, count, chance, kind, lives) => {
  battlefield.kind = kind;
  const { role, entity } = add(enemy);
  role.setPropByIndex(p.reviveCount, count);
  role.setPropByIndex(p.reviveHPScale, chance);
  // Starts at -1 because the last round is a death and no revival. With two revivals allowed,
  // three rounds count -1 to 0, 1 and 2. The limit of 5 ends the loop if the role never dies.
  let revived = -1;
  for (; revived < 5 && entity.actived; revived++) {
    role.hp = 0;
    clock.step(16);
  }
  // A revival must not be told as a death, so role_die comes once however many lives there were.
  expect([revived, heard]).toEqual([lives, ['role_die']]);
});

test('everybody hears of the new hit points after a revival', () => {
  const { role, entity } = add(enemy);
  role.setPropByIndex(p.reviveCount, 1);
  role.setPropByIndex(p.reviveHPScale, 10_000);
  clock.step(16);
  const told: number[] = [];
  entity.on('update', () => told.push(role.hp));
  role.hp = 0;
  clock.advance(64);
  // The first update goes out before the revival and still shows 0; the second follows because
  // execute returned true.
  expect(told).toEqual([0, 1000]);
});

// An even number of columns shifts half a column to the left, so one piece still lies at the
// role's own x. Two pieces start at 500 - 50 - 50 = 400. Five make two rows, from 400 - 35 = 365
// to 435, and the fifth begins again at 300.
test.each([
  [1, [[500, 400]]],
  [2, [400, 500].map((x) => [x, 400])],
  [4, [300, 400, 500, 600].map((x) => [x, 400])],
  [5, [...[300, 400, 500, 600].map((x) => [x, 365]), [300, 435]]],
])('%i pieces of loot fall in rows around the dead', (count, places) => {
  const { role, entity } = add(enemy);
  entity.transform!.moveTo(500, 400);
  // dropLoots reads only the second element, the list of pieces.
  role.set('loot', ['7', Array.from({ length: count }, () => [ITEM, 1])] satisfies Loot);
  SRole.dropLoots(role);
  clock.advance(1100);
  expect(LootItem.views.map(({ x, y }) => [x, y])).toEqual(places);
});

test('loot of the field falls beside the heroes, and other loot where they can walk', () => {
  const fallsAt = (kind: FightKind): number => {
    battlefield.kind = kind;
    // Clears the piece of the call before, so that the first view is the one dropped here.
    LootItem.restore();
    const { role, entity } = add(enemy);
    entity.transform!.moveTo(500, 400);
    role.set('loot', ['7', [[ITEM, 1]]] satisfies Loot);
    SRole.dropLoots(role);
    clock.advance(1100);
    return LootItem.views[0].x;
  };
  // The piece would fall at 500, 10 to the right of this hero and so nearer than 70. On the field
  // it moves to 490 + 70 = 560; elsewhere it stays.
  add(main).entity.transform!.moveTo(490, 410);
  expect([fallsAt(kinds.copy), fallsAt(kinds.field)]).toEqual([500, 560]);
});

function drop(...xs: number[]): void {
  for (const x of xs) {
    // With this type the pieces wait for a hero instead of picking themselves.
    const loot = LootItem.get([ITEM, 1], true, LootItem.picType.none);
    loot.moveTo(x, 1000);
  }
}

// The numbers are how many pieces vanish at the first pick and how long the rest may take. At 1000
// the hero has 1050 and 1100 within 300, which makes three, while 3000 is too far.
test.each([
  ['everything around at once in a normal copy', kinds.copy, 3, 600],
  ['one piece after the other in an abyss, and not for ever', kinds.abyss, 1, 4000],
])('the main hero picks %s', (_name, kind, first, end) => {
  battlefield.kind = kind;
  add(main, 880);
  drop(1000, 1050, 1100, 3000);
  SRole.pickLoots();
  const left = LootItem.views.length;
  // Steps until the first pick, so the test does not depend on how long the walk takes.
  while (LootItem.views.length === left) clock.step(16);
  expect(left - LootItem.views.length).toBe(first);
  // Takes away the far piece, so the copy ends for want of loot. In the abyss the end has to come
  // by itself within the given time.
  if (kind === kinds.copy) LootItem.restore();
  clock.advance(end);
  expect(heard).toEqual(['empty_loot']);
});

test('whoever leads next goes on picking; on another map nobody does', () => {
  const hero = add(main, 900);
  const fellow = add(friend, 950);
  follow(fellow, hero);
  drop(1200);
  SRole.pickLoots();
  // The state is set directly and the hit points stay, so no role_die is heard below.
  hero.state.state = State.die;
  clock.advance(1500);
  expect([hero.entity.destroyed, fellow.entity.group, LootItem.views, heard]).toEqual([
    true,
    main,
    [],
    ['empty_loot'],
  ]);
  battlefield.kind = kinds.abyss;
  drop(1500);
  SRole.pickLoots();
  // Clearing the map in the middle of picking leaves the piece lying and tells no end, so both
  // counts stay at 1.
  world.clearMap(true);
  clock.advance(5000);
  expect([LootItem.views.length, heard.length]).toEqual([1, 1]);
  world.clearMap(false);
  SRole.pickLoots();
  // The end is told at once here, without a step of the clock.
  expect(heard.length).toBe(2);
});

test('the newest follower takes the place of a dead leader, with camera and team', () => {
  const [old, first, second] = [add(main, 500), add(friend, 800), add(friend, 900)];
  findWays(100, old.entity);
  old.entity.addComponent(new CCenterCam({ mapView: map }, old.entity));
  follow(first, old, 1);
  follow(second, old, 2);
  const pet = world.createEntity();
  pet.addComponent(new CAddon({ target: old.entity }, pet));
  old.role.hp = 0;
  clock.advance(32);
  // The pet goes first; the old leader keeps his group for a while after his death.
  expect([pet.destroyed, old.entity.group]).toEqual([true, main]);
  clock.advance(500);
  const { entity } = second;
  const followOf = (one: Entity) => one.getComponent<CFollow>(CpType.Follow);
  // The follower added last leads, since changeMainRole takes the first friend it is given.
  expect([old.entity.destroyed, entity.group, first.entity.group]).toEqual([true, main, friend]);
  // Only the old leader was given ways, so this path was added at the handover.
  expect(entity.getComponent(CpType.Path)).toBeDefined();
  expect([followOf(entity), followOf(first.entity)!.target]).toEqual([undefined, entity.transform]);
  expect(entity.getComponent(CpType.CenterCam)).toBeDefined();
});
