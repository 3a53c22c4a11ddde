/*
 * Lets battle worlds run on a plain map and checks where roles are drawn against where they stand.
 * `add` puts a role with a picture and a fight on the current map, steps of the shared clock let
 * the pictures settle, and the assertions then read them through `drawnX`, `drawnY` and helpers
 * built on these. One world serves the whole run, stopped and started again before each test,
 * while the map and the kind of battle are set anew. Settings of the platform, the stage and the
 * sorting outlive a test, so a test that changes them puts them back at its end.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { platform } from '../../../core/bridge/platform';
import type { Entity } from '../../../core/ecs/Entity';
import { Action, CpType, Direction, EGroup, EType, FollowWay } from '../../../defs/enums/world';
import { clock } from '../../../platform/clock/Clock';
import { Box } from '../../../platform/controls/Box';
import { Picture } from '../../../platform/controls/Picture';
import { StageNode } from '../../../platform/node/StageNode';
import { stage } from '../../../platform/stage/Stage';
import { useTables } from '../../../rules/testing/useTables';
import { battlefield } from '../battlefield';
import { type FightKind, kinds } from '../kinds';
import { CFight } from '../fight/CFight';
import { distance } from '../geometry';
import { CFollow, type FollowValues } from '../move/CFollow';
import { part } from '../part';
import { SPathFinder } from '../path/SPathFinder';
import { PlainMap } from '../testing/PlainMap';
import { putAtlas } from '../testing/putAtlas';
import { World } from '../World';
import { CAddon } from '../role/CAddon';
import { CAnimRender } from './CAnimRender';
import { drawLowerInFront } from './lowerInFront';
import { SAnimRender } from './SAnimRender';
import { openSideOf } from './room/formation';
import { keepClearOf, keepTeamOff } from './room/panels';
import { keepFree, letCover } from './room/signs';
import { drawnFeet, drawnTop, drawnX, drawnY, RoleSprite } from './RoleSprite';

const { main, friend, enemy } = EGroup;
/** A map on which things stand in the way. */
const WOODS = 100;
/**
 * Tables given to `test.each` are read while the tests are being declared, before `beforeEach` has
 * made a map, so the width has to come from a map of its own.
 */
const MAP_WIDTH = new PlainMap().width;
const world = World.create();
world.isLookedAt = true;
let map: PlainMap;

// Stopping before running again keeps roles of the last test out of the next one. The map comes
// after that, and `battlefield.map` and `map` must be the same object, since `add` hangs pictures
// into `map`.
beforeEach(() => {
  useTables({});
  putAtlas('role/r1_s.atlas', 4);
  world.stop();
  world.run();
  map = new PlainMap();
  // Tests overwrite the kind, so it is set back here. A test that names no kind runs under
  // `kinds.copy`.
  battlefield.kind = kinds.copy;
  battlefield.map = map;
});

/**
 * The returned entity's `transform` is its sprite, so moving it moves the role, while `drawnX` and
 * `drawnY` tell where its picture is. Nothing is drawn aside before the clock runs.
 */
function add(group: EGroup, x: number, y: number, type: EType = EType.hero, zOrder = 5): Entity {
  const entity = world.createEntity(
    part(CAnimRender, { prefix: 'role/r', id: 1, action: Action.idle, parent: map, x, y, zOrder }),
    part(CFight, { skills: [] }),
  );
  // Group and type are set after the components are there but before the clock goes on, so the
  // next step already sees both.
  entity.group = group;
  entity.type = type;
  return entity;
}

const renderOf = (one: Entity) => one.getComponent<CAnimRender>(CpType.AnimRender)!;
const placeOf = ({ transform }: Entity) => [transform!.x, transform!.y];
/**
 * How far right and down of its role a picture is drawn. Rounding lets tests compare with whole
 * numbers: a picture still 0.3 px off counts as being back in its place.
 */
const asideOf = ({ transform: sprite }: Entity) => [
  Math.round(drawnX(sprite!) - sprite!.x),
  Math.round(drawnY(sprite!) - sprite!.y),
];

test('who comes too near to the leader is drawn aside, not moved, and comes back when there is room', () => {
  const [leader, fellow] = [add(main, 500, 500), add(friend, 500, 510)];
  clock.advance(1000);
  const [right, down] = asideOf(fellow);
  // The fellow stands 10 px below the leader, so he has to go more than 20 px sideways. He may be
  // drawn higher than he stands only if he is more than 90 px to the side, where he no longer
  // covers the leader.
  expect([asideOf(leader), placeOf(fellow), Math.abs(right) > 20, Math.abs(right) > 90 || down >= 0]).toEqual(
    [[0, 0], [500, 510], true, true],
  );
  // The leader leaves by 400 px both ways. Nobody is near the fellow then, and his picture has to
  // return to exactly where he stands.
  leader.transform!.moveTo(900, 900);
  clock.advance(5000);
  expect(asideOf(fellow)).toEqual([0, 0]);
});

test('among many a fellow who comes to the leader is drawn aside at once, also on a busy machine', () => {
  add(main, 300, 900);
  // Six columns and four rows: number 7, for example, stands at x 160 and y 390. The lowest row is
  // at y 570, far above the leader at 900, so the crowd itself does not press on him.
  const crowd = Array.from({ length: 24 }, (_, n) =>
    add(friend, 60 + (n % 6) * 100, 300 + Math.floor(n / 6) * 90),
  );
  clock.advance(2000);
  const asides = crowd.map((fellow) => {
    const [x, y] = placeOf(fellow);
    fellow.transform!.moveTo(300, 910);
    // One long step instead of many short ones, like a frame on a slow machine. Whoever was just
    // put 10 px below the leader must be more than 40 px aside after this single step.
    clock.step(250);
    const [right, down] = asideOf(fellow);
    // Back to his own place, with a second to settle, so that the next fellow finds the leader
    // alone.
    fellow.transform!.moveTo(x, y);
    clock.advance(1000);
    return Math.hypot(right, down);
  });
  expect(Math.min(...asides)).toBeGreaterThan(40);
});

test('who is put elsewhere at once is seen to run there', () => {
  add(main, 300, 500);
  const fellow = add(friend, 500, 300);
  clock.advance(1000);
  const render = renderOf(fellow);
  SAnimRender.hurryTo(fellow, { x: 500, y: 700 });
  // Checked before any clock step: the role is at its goal at once, and what follows concerns the
  // picture alone.
  expect(placeOf(fellow)).toEqual([500, 700]);
  // The picture starts 400 px above its role and closes the gap while the role stays. Less than 20
  // px in 16 ms rules out a jump, and the action and facing drawn must be those of running down
  // all the way.
  for (let y = 300; y < 680; y = drawnY(fellow.transform!)) {
    clock.step(16);
    expect([drawnY(fellow.transform!) - y < 20, render.drawnAction]).toEqual([true, Action.run]);
    expect(render.drawnAspect).toBe(Direction.down);
  }
  // Fewer than 20 px are left here. The timer set by `hurryTo` ends the run after the way divided
  // by the pace, so the picture must be in place and idle again shortly after.
  clock.advance(100);
  expect([asideOf(fellow), render.drawnAction]).toEqual([[0, 0], Action.idle]);
});

test('strangers give way to the heroes of the player, who keep their places', () => {
  battlefield.kind = kinds.boss;
  const team = [add(main, 500, 500), add(friend, 560, 640)];
  const strangers = [480, 560, 590].map((x) => add(EGroup.other, x, 505));
  clock.advance(2000);
  expect(team.map(asideOf)).toEqual([
    [0, 0],
    [0, 0],
  ]);
  for (const { transform: one } of strangers) {
    // Distances are taken between the pictures, not the roles, which stay as close as 5 px. A list
    // of the heroes who are too near shows more on failure than a plain false would.
    const near = team.filter(({ transform: hero }) => {
      return Math.hypot(drawnX(one!) - drawnX(hero!), drawnY(one!) - drawnY(hero!)) < 70;
    });
    expect(near).toEqual([]);
  }
});

test('whoever stands has found his place after a moment, also where there is no room for all', () => {
  // Thirty fellows within 45 px across and 87 px down cannot all have room. The test asks for rest
  // rather than for a good order: pictures that push one another to and fro would differ after
  // five more seconds.
  const crowd = Array.from({ length: 30 }, (_, place) => add(friend, 500 + (place % 6) * 9, 500 + place * 3));
  clock.advance(3000);
  const before = crowd.map(asideOf);
  clock.advance(5000);
  expect(crowd.map(asideOf)).toEqual(before);
});

test('a boss beside the team is not drawn under the panels', () => {
  battlefield.kind = kinds.boss;
  add(main, 1000, 1000);
  const boss = add(enemy, 850, 1000, EType.boss);
  map.moveViewPort(1000 - map.viewPortWidth / 2, 1000 - map.viewPortHeight / 2);
  clock.advance(2000);
  // `viewPortX` is the negative of the view's left edge, so adding it turns a place on the map
  // into one on the screen. With the left edge at 680, a boss drawn at 850 is at 170 on the
  // screen.
  expect(drawnX(boss.transform!) + map.viewPortX).toBeGreaterThan(battlefield.kind.screen.left + 30);
});

test('a boss who comes close is drawn above the leader and his name, and moves for nobody else', () => {
  const [leader, boss] = [add(main, 500, 500), add(enemy, 510, 450, EType.boss)];
  add(friend, 800, 500);
  // This boss stands to the fellow exactly as the first one stands to the leader, 10 px right and
  // 50 px above. That he stays undisturbed shows that it is the leader who makes a boss move.
  const other = add(enemy, 810, 450, EType.boss);
  clock.advance(2000);
  expect([asideOf(leader), asideOf(other), asideOf(boss)[0], placeOf(boss)]).toEqual([
    [0, 0],
    [0, 0],
    0,
    [510, 450],
  ]);
  expect(drawnY(boss.transform!)).toBeLessThan(443);
});

test('of two bosses the one who stands far above the leader keeps his place', () => {
  add(main, 500, 700);
  // They stand 240 and 320 px above the leader, far enough not to hide him. They are also just 80
  // px from each other, which must not move them either.
  const bosses = [460, 380].map((y) => add(enemy, 510, y, EType.boss));
  clock.advance(3000);
  expect(bosses.map(asideOf)).toEqual([
    [0, 0],
    [0, 0],
  ]);
});

test('around a boss nobody has his head or his bar on the face, wherever he stands', () => {
  const boss = add(enemy, 500, 500, EType.boss);
  const leader = add(main, 500, 480);
  const heroes = [
    [500, 500],
    [470, 420],
    [540, 560],
  ].map(([x, y]) => add(friend, x, y));
  clock.advance(4000);
  const [x, y] = [drawnX(boss.transform!), drawnY(boss.transform!)];
  // One of three ways out is enough for a hero: to the side, above with 50 px between his feet and
  // the boss's top, or well below. The leader counts too, though he started 20 px above the boss.
  for (const { transform } of [leader, ...heroes]) {
    const isBeside = Math.abs(drawnX(transform!) - x) > 55;
    const isAbove = drawnY(transform!) + 50 < drawnTop(boss.transform!);
    const isBelow = drawnY(transform!) > y + 75;
    expect(isBeside || isAbove || isBelow).toBe(true);
  }
});

test('a boss who runs past the leader and back is drawn before the team all the time, and they look at each other', () => {
  battlefield.kind = kinds.boss;
  const team = [add(main, 1000, 1000), add(friend, 960, 1150), add(friend, 1080, 1240)];
  const boss = add(enemy, 1010, 900, EType.boss);
  map.moveViewPort(1000 - map.viewPortWidth / 2, 1000 - map.viewPortHeight / 2);
  clock.advance(2000);
  const looks = (of: Entity[]) => of.map((one) => renderOf(one).drawnAspect!);
  const { down, up, up_left, up_right } = Direction;
  // Fifty frames of 7 px carry the boss from 900 to 1250, past the leader at 1000, and the second
  // round brings him back. Both he and the leader are told to face the way of the run, which must
  // not show on the boss: he is drawn looking down even while running up.
  for (const [aspect, step] of [
    [down, 7],
    [up, -7],
  ]) {
    for (const one of [boss, team[0]]) Object.assign(renderOf(one), { aspect, action: Action.run });
    for (let frame = 0; frame < 50; frame++) {
      boss.transform!.y += step;
      clock.advance(16);
      // The highest picture of the whole team counts, so the boss has to stay 120 px above
      // everybody in each single frame, not just on average or at the end.
      const highest = Math.min(...team.map(({ transform }) => drawnY(transform!)));
      expect([drawnY(boss.transform!) < highest - 120, ...looks([boss])]).toEqual([true, down]);
    }
    renderOf(team[0]).action = Action.idle;
    // The allowed facings stand on the left and those found on the right, so this passes when
    // whatever the team shows is among the three. The other way round it would demand that all
    // three occur.
    expect([up, up_left, up_right]).toEqual(expect.arrayContaining(looks(team)));
  }
  expect([placeOf(boss), asideOf(team[0])]).toEqual([
    [1010, 900],
    [0, 0],
  ]);
});

test('own heroes who have run far beyond a boss are drawn below their leader, and not on one another', () => {
  battlefield.kind = kinds.boss;
  // The fellows are 350 px to the right and 170 px above the leader, so neither is below him by
  // his own place. Being drawn more than 100 px lower is wholly the work of the drawing.
  const own = [add(main, 1000, 1000), add(friend, 1350, 985), add(friend, 1200, 830)];
  add(enemy, 1040, 950, EType.boss);
  map.moveViewPort(1000 - map.viewPortWidth / 2, 1000 - map.viewPortHeight / 2);
  clock.advance(3000);
  const [leader, ...fellows] = own.map(({ transform }) => ({ x: drawnX(transform!), y: drawnY(transform!) }));
  const [one, other] = fellows;
  expect([Math.min(one.y, other.y) > leader.y + 100, distance(one, other) > 75]).toEqual([true, true]);
});

test('rivals around a boss leave his upper part free, wherever they are', () => {
  battlefield.kind = kinds.boss;
  add(main, 1000, 1000);
  const boss = add(enemy, 1080, 960, EType.boss);
  map.moveViewPort(1000 - map.viewPortWidth / 2, 1000 - map.viewPortHeight / 2);
  const rivals = [-80, -30, 20, 70].map((x) => add(enemy, 1080 + x, 900 + x));
  clock.advance(4000);
  const [x, y] = [drawnX(boss.transform!), drawnY(boss.transform!)];
  const top = drawnTop(boss.transform!);
  // The line halfway down the boss. With his top at 800 and his feet at 960 it is at 880, and a
  // rival in front of him may not reach above that.
  const free = top + (drawnFeet(boss.transform!) - top) / 2;
  expect([Math.abs(x - 1000) < 50, y < 900]).toEqual([true, true]);
  for (const { transform } of rivals) {
    const isBeside = Math.abs(drawnX(transform!) - x) > 60;
    // A rival is out of the way if he is beside the boss, begins below the middle line, or ends
    // above the boss's top.
    expect(isBeside || drawnTop(transform!) > free || drawnFeet(transform!) < top).toBe(true);
  }
});

test('whoever passes before the face of a boss lets him through until he is past, or the boss gone', () => {
  battlefield.kind = kinds.boss;
  const boss = add(enemy, 500, 500, EType.boss);
  const stranger = add(EGroup.other, 500, 490).transform as RoleSprite;
  // With `moveAside` silenced the stranger cannot get out of the way, so his picture has to stay
  // over the boss and turning faint is the one thing left to see.
  const aside = vi.spyOn(stranger, 'moveAside').mockImplementation(() => {});
  clock.advance(500);
  expect(stranger.alpha).toBeLessThan(0.3);
  aside.mockRestore();
  clock.advance(2000);
  // Now he may move aside, and 0.6 is the usual paleness of strangers in a fight, not full
  // strength.
  expect(stranger.alpha).toBe(0.6);
  stranger.moveTo(500, 490);
  // Removing the boss must not leave anyone faint for good, as nobody is there any more to walk
  // past.
  world.removeEntity(boss);
  clock.advance(1000);
  expect(stranger.alpha).toBe(0.6);
});

test("whoever only passes by lets the player's hero through while he is before him", () => {
  battlefield.kind = kinds.boss;
  add(main, 500, 500);
  const stranger = add(EGroup.other, 500, 530).transform as RoleSprite;
  vi.spyOn(stranger, 'moveAside').mockImplementation(() => {});
  clock.advance(500);
  expect(stranger.alpha).toBeLessThan(0.3);
  // From 30 px below the hero to 30 px above: whoever is higher is behind, and so covers him no
  // longer.
  stranger.moveTo(500, 470);
  clock.advance(500);
  expect(stranger.alpha).toBe(0.6);
});

test.each([
  ['beside the buttons', 1290, 900],
  ['below the cards', 1000, 1400],
])('a wave that comes %s stands free from its first moment, and on its side', (_, x, y) => {
  battlefield.kind = kinds.field;
  const leader = { x: 1000, y: 1000 };
  add(main, leader.x, leader.y);
  map.moveViewPort(leader.x - map.viewPortWidth / 2, leader.y - map.viewPortHeight / 2);
  // The leader and the view get one step of their own, so the wave comes into a fight that is
  // already going on.
  clock.step(16);
  const wave = Array.from({ length: 9 }, (_, place) => add(enemy, x, y + place * 10, EType.monster));
  // A single frame is all the wave gets. Nine foes only 10 px apart must be spread at once,
  // without being seen to sort themselves out.
  clock.step(16);
  const places = wave.map(({ transform: one }) => ({ x: drawnX(one!), y: drawnY(one!) }));
  for (const [i, one] of places.entries()) {
    expect(one.x + map.viewPortX).toBeGreaterThan(84);
    expect(one.x + map.viewPortX).toBeLessThan(map.viewPortWidth - 84);
    expect(one.y + map.viewPortY).toBeLessThan(780);
    // The product of two directions from the leader, to the picture and to where the wave came
    // from, is positive when both lie on the same side. From 1290, 900 the way is 290 and -100; a
    // foe drawn at 1200, 950 gives 200 * 290 + 50 * 100 = 63000.
    expect((one.x - leader.x) * (x - leader.x) + (one.y - leader.y) * (y - leader.y)).toBeGreaterThan(0);
    // Beginning after the current one compares each pair once and nobody with himself.
    for (const other of places.slice(i + 1))
      expect(Math.hypot(one.x - other.x, one.y - other.y)).toBeGreaterThan(45);
  }
});

test('in the field a hero whose role steps to and fro over the leader keeps his side, and makes room at a walk', () => {
  battlefield.kind = kinds.field;
  add(main, 1000, 1000);
  map.moveViewPort(1000 - map.viewPortWidth / 2, 1000 - map.viewPortHeight / 2);
  const fellow = add(friend, 900, 1000).transform!;
  clock.advance(1000);
  const places: number[] = [];
  const steps: number[] = [];
  // The role crosses the leader's x of 1000 several times, but the picture has to stay left of 950
  // throughout. Choosing a side anew at each crossing would make it swing over him.
  for (const x of [980, 1030, 990, 1045, 1000]) {
    fellow.moveTo(x, 1000);
    // Read after the role was moved, so the steps measure what the frames do to the picture. Less
    // than 7 px in 16 ms is a walk.
    let last = drawnX(fellow);
    for (let frame = 0; frame < 40; frame++) {
      clock.step(16);
      steps.push(Math.abs(drawnX(fellow) - last));
      last = drawnX(fellow);
    }
    places.push(last);
  }
  expect([Math.max(...places) < 950, Math.max(...steps) < 7]).toEqual([true, true]);
});

test('foes stand where the hero is drawn whom they strike', () => {
  battlefield.kind = kinds.field;
  add(main, 1000, 1000);
  const fellow = add(friend, 1000, 1420).transform!;
  map.moveViewPort(1000 - map.viewPortWidth / 2, 1000 - map.viewPortHeight / 2);
  const foes = [900, 960, 1020, 1080].map((x) => add(enemy, x, 1500, EType.monster));
  clock.advance(2000);
  // The foes stand at 1500, but the hero is drawn above 1250. To be within 200 px of him they must
  // follow his picture, not the place of his role.
  const place = { x: drawnX(fellow), y: drawnY(fellow) };
  expect(place.y).toBeLessThan(1250);
  for (const { transform: foe } of foes)
    expect(distance(place, { x: drawnX(foe!), y: drawnY(foe!) })).toBeLessThan(200);
});

test('while the player walks on, foes who stand are not drawn along with the view', () => {
  battlefield.kind = kinds.field;
  const leader = add(main, 1000, 1000).transform as RoleSprite;
  const look = (): void =>
    map.moveViewPort(leader.x - map.viewPortWidth / 2, leader.y - map.viewPortHeight / 2);
  look();
  const foes = [740, 760, 1240, 1260].map((x) => add(enemy, x, 900, EType.monster));
  clock.advance(2000);
  // The leader then walks 120 px and takes the view along. If the foes' places hung on the view
  // alone, their pictures would slide with it while their roles stand still.
  const before = foes.map(asideOf);
  leader.isRunning = true;
  for (let step = 0; step < 40; step++) {
    leader.moveTo(leader.x + 3, leader.y);
    look();
    clock.advance(16);
  }
  expect(foes.map(asideOf)).toEqual(before);
});

test('in the field nobody who stands gives way to a foe who runs past', () => {
  battlefield.kind = kinds.field;
  add(main, 1000, 1000);
  const runner = add(enemy, 700, 800, EType.monster).transform as RoleSprite;
  const stands = add(enemy, 900, 800, EType.monster);
  map.moveViewPort(1000 - map.viewPortWidth / 2, 1000 - map.viewPortHeight / 2);
  clock.advance(1000);
  const before = asideOf(stands);
  runner.isRunning = true;
  // In 60 steps of 5 px the runner goes from 700 to 1000 and is exactly on the standing foe at
  // step 40. Comparing after each step would show even a short flinch.
  for (let step = 0; step < 60; step++) {
    runner.moveTo(runner.x + 5, runner.y);
    clock.advance(16);
    expect(asideOf(stands)).toEqual(before);
  }
});

test.each([0, 85])('foes come out from under the activities, also below a notch of %i', (notch) => {
  // Kept because all tests share this platform object; the last line of the test gives both
  // heights back.
  const { srHeight, fitHeight } = platform;
  Object.assign(platform, { srHeight: notch, fitHeight: notch });
  battlefield.kind = kinds.field;
  add(main, 1000, 1000);
  map.moveViewPort(1000 - map.viewPortWidth / 2, 1000 - map.viewPortHeight / 2);
  // Taking `viewPortY` off turns a height on the screen into one on the map. The foe starts 180 px
  // below the notch and must end more than 260 px below it.
  const foe = add(enemy, 1000, 180 + notch - map.viewPortY, EType.monster);
  clock.advance(2000);
  expect(drawnY(foe.transform!) + map.viewPortY).toBeGreaterThan(260 + notch);
  Object.assign(platform, { srHeight, fitHeight });
});

test('whoever gives way keeps off closed ground', () => {
  // Both names get the new map: roles are added to `map`, while the battle looks at
  // `battlefield.map`.
  battlefield.map = map = new PlainMap(WOODS);
  add(main, 740, 605);
  // Right below him the trees begin.
  const { transform: fellow } = add(friend, 740, 670);
  clock.advance(2000);
  // The straight way down is closed by the trees, so a fellow who gives way has to leave his x of
  // 740 and still end on open ground.
  const place = { x: drawnX(fellow!), y: drawnY(fellow!) };
  expect([SPathFinder.gridOf(WOODS, map.width, map.height)!.isOpenAt(place), place.x === 740]).toEqual([
    true,
    false,
  ]);
});

test('strangers who come from behind a boss stand beside and below him', () => {
  battlefield.kind = kinds.boss;
  add(main, 1000, 1000);
  const boss = add(enemy, 1000, 960, EType.boss);
  map.moveViewPort(1000 - map.viewPortWidth / 2, 1000 - map.viewPortHeight / 2);
  // They stand 100 px higher than the boss and spread to both sides of him. Even the highest of
  // their pictures has to end up lower than his.
  const strangers = [-90, -50, -10, 30, 70].map((x) => add(EGroup.other, 1000 + x, 860));
  clock.advance(4000);
  const heights = strangers.map(({ transform }) => drawnY(transform!));
  expect(Math.min(...heights)).toBeGreaterThan(drawnY(boss.transform!));
});

test.each([
  ['on a sign', 520],
  ['inside what carries it', 650],
])('nobody stands %s as long as it is there', (_, y) => {
  const sign = new StageNode();
  sign.moveTo(420, 480);
  sign.setSize(170, 280);
  keepFree(sign, 70, 30);
  const guard = add(enemy, 500, y);
  clock.advance(2000);
  expect(Math.hypot(...asideOf(guard))).toBeGreaterThan(50);
  // Taking the sign off the list while it still exists must be enough to let the guard back to his
  // own place.
  letCover(sign);
  clock.advance(2000);
  expect(asideOf(guard)).toEqual([0, 0]);
});

test.each([
  ['a rival', enemy, 1136],
  ['a stranger', EGroup.other, 1136],
  ['a rival on a tall screen', enemy, 1385],
])('%s comes out from under a panel as soon as it shows', (_, group, height) => {
  stage.setSize(640, height);
  battlefield.kind = kinds.boss;
  const screen = stage.add(new Box());
  const panel = screen.add(new Picture());
  // On a screen taller than the design height the panel goes up by the difference, while the
  // limits checked at the end are the same for both heights.
  panel.moveTo(480, 560 + stage.designHeight - height);
  panel.setSize(150, 300);
  panel.visible = false;
  keepClearOf(screen);
  add(main, 320, 500);
  const one = add(group, 550, 700);
  clock.advance(2000);
  // A hidden panel must not push anybody, although it is already registered. It is the change of
  // `visible` that has to be noticed later.
  expect(asideOf(one)).toEqual([0, 0]);
  panel.visible = true;
  clock.advance(2000);
  const [x, y] = [drawnX(one.transform!), drawnY(one.transform!)];
  // The panel is 150 px wide from 480, so these limits leave 30 px free at either side of it.
  expect(x < 450 || x > 660 || y < 510 || y > 940).toBe(true);
  // The stage is shared with the other tests, so screen and size must not stay behind.
  screen.destroy();
  stage.setSize(640, stage.designHeight);
});

test("in the field the player's heroes keep off the tag, and off no other panel that lies like it", () => {
  battlefield.kind = kinds.field;
  const screen = stage.add(new Box());
  // Two panels alike in all but height on the screen, both from 50 to 180 across, so that a
  // difference between the fellows can come from `keepTeamOff` alone.
  const [tag, other] = [400, 600].map((y) => {
    const panel = screen.add(new Box());
    panel.moveTo(50, y);
    panel.setSize(130, 40);
    panel.add(new Picture()).setSize(130, 40);
    return panel;
  });
  keepClearOf(screen);
  keepTeamOff(tag);
  add(main, 320, 300);
  const [beside, below] = [420, 620].map((y) => add(friend, 130, y));
  clock.advance(2000);
  // 220 is 40 px beyond the right edge at 180. The second fellow lies just as deep under his panel
  // and yet need not go that far.
  expect(drawnX(beside.transform!)).toBeGreaterThanOrEqual(220);
  expect(drawnX(below.transform!)).toBeLessThan(220);
  other.visible = tag.visible = false;
  clock.advance(3000);
  expect([beside, below].map(asideOf)).toEqual([
    [0, 0],
    [0, 0],
  ]);
  screen.destroy();
});

test('whoever walks to the edge of a map stays clear of the buttons there', () => {
  const leaders = [40, map.width - 40].map((x) => add(main, x, 500));
  clock.advance(2000);
  const shown = leaders.map(({ transform }) => drawnX(transform!));
  expect([shown[0] > 84, shown[1] < map.width - 84]).toEqual([true, true]);
});

test.each([
  ['left', 0, 40, 100],
  ['right', MAP_WIDTH - 640, 560, 510],
])('at the %s end of a map the fight around a boss stays between the panels', (_, viewX, x, bossX) => {
  battlefield.kind = kinds.boss;
  map.moveViewPort(viewX, 500);
  const all = [
    add(main, viewX + x, 1000),
    add(friend, viewX + x, 1130),
    add(enemy, viewX + bossX, 850, EType.boss),
  ];
  clock.advance(3000);
  // Taking the view's left edge off gives places on the screen, so the same limits serve both ends
  // of the map.
  const places = all.map(({ transform }) => drawnX(transform!) - viewX);
  expect(Math.min(...places)).toBeGreaterThan(100);
  expect(Math.max(...places)).toBeLessThan(460);
});

test('companions who shoot from afar stay in view, unless the view is elsewhere', () => {
  add(main, 1000, 1000);
  const [beside, below] = [add(friend, 1290, 1000), add(friend, 1000, 1430)];
  map.moveViewPort(1000 - map.viewPortWidth / 2, 1000 - map.viewPortHeight / 2);
  clock.advance(2000);
  expect(drawnX(beside.transform!) + map.viewPortX).toBeLessThan(map.viewPortWidth - 84);
  expect(drawnY(below.transform!) + map.viewPortY).toBeLessThan(750);
  // The fellows are now out of sight, and pulling them towards the view would draw them far from
  // their roles. Their pictures return instead.
  map.moveViewPort(0, 0);
  clock.advance(5000);
  expect([beside, below].map(asideOf)).toEqual([
    [0, 0],
    [0, 0],
  ]);
});

test('a pet and a fairy keep to both sides of their hero, and share one only where the other is taken', () => {
  const leader = add(main, 320, 500);
  const [pet, fairy] = [EType.pet, EType.angel].map((type) => {
    const companion = world.createEntity(
      part(CAnimRender, { prefix: 'role/r', id: 1, action: Action.idle, parent: map, x: 330, y: 510 }),
      part(CAddon, { target: leader }),
      part<FollowValues>(CFollow, {
        target: leader.transform as RoleSprite,
        way: FollowWay.pet,
        duration: 1000,
        maxDistance: 500,
      }),
    );
    companion.type = type;
    return companion;
  });
  const placesNow = () =>
    [pet, fairy].map(({ transform: one }) => ({ x: drawnX(one!) - 320, y: drawnY(one!) - 500 }));
  const sidesNow = () => placesNow().map(({ x }) => Math.sign(x));
  clock.advance(100);
  const sides = sidesNow();
  // Which of the two goes left is not fixed, so later checks are built on the sides found here.
  expect(sides[0]).toBe(-sides[1]);
  const passer = add(EGroup.other, 120, 470);
  // The stranger passes from 200 px left of the hero to beyond his other side. Looking after each
  // step makes sure that neither companion changes sides even for a moment.
  for (let x = 120; x < 520; x += 8) {
    passer.transform!.moveTo(x, 470);
    clock.step(16);
    expect(sidesNow()).toEqual(sides);
  }
  world.removeEntity(passer);
  // A friend on the fairy's side: with sides -1 and 1 he stands at 405. The fairy then has to join
  // the pet, higher up and farther out.
  add(friend, 320 + 85 * sides[1], 490);
  clock.advance(4000);
  const [low, high] = placesNow();
  expect([Math.sign(low.x), Math.sign(high.x)]).toEqual([sides[0], sides[0]]);
  expect([low.y - high.y > 60, Math.abs(high.x) - Math.abs(low.x) > 20]).toEqual([true, true]);
  // Who says goodbye is seen where he goes.
  pet.removeComponentByType(CpType.Follow);
  pet.transform!.moveTo(900, 700);
  clock.advance(500);
  // The place is relative to the hero at 320, 500, so 900, 700 becomes 580, 200. An exact match
  // means that nothing is left of the place beside him.
  expect(placesNow()[0]).toEqual({ x: 580, y: 200 });
});

test('in a crowd nobody is drawn far from his place, and who is higher on the map stays higher', () => {
  const crowd = Array.from({ length: 12 }, (_, place) => add(friend, 500, 500 + place * 4));
  clock.advance(3000);
  const far = crowd.map((one) => Math.hypot(...asideOf(one)));
  expect(Math.max(...far)).toBeLessThan(111);
  expect(Math.max(...far)).toBeGreaterThan(60);
  // Without its first one the list is shifted by one, so `place` is the index of whoever stands
  // just above: at 0 the second fellow is compared with the first. Those 50 px or more apart
  // across do not overlap and may be in any order.
  for (const [place, one] of crowd.slice(1).entries()) {
    const above = crowd[place].transform!;
    const isNear = Math.abs(drawnX(one.transform!) - drawnX(above)) < 50;
    if (isNear) expect(drawnY(one.transform!)).toBeGreaterThan(drawnY(above) - 4);
  }
});

test('an enemy under the boss bar is drawn clear of it', () => {
  battlefield.kind = kinds.boss;
  add(main, 1000, 1000);
  map.moveViewPort(1000 - map.viewPortWidth / 2, 1000 - map.viewPortHeight / 2);
  const one = add(enemy, 320 - map.viewPortX, 130 - map.viewPortY, EType.monster);
  clock.advance(2000);
  expect(drawnTop(one.transform!) + map.viewPortY).toBeGreaterThan(110);
});

test('in a duel the own team stands below and the rivals above, wherever they fight, and they look at each other', () => {
  battlefield.kind = kinds.duel;
  const own = [add(main, 600, 800), ...[610, 700, 790].map((y) => add(friend, 560, y))];
  const rivals = [640, 750, 830, 900].map((y) => add(enemy, 620, y));
  map.moveViewPort(600 - map.viewPortWidth / 2, 800 - map.viewPortHeight / 2);
  clock.advance(3000);
  const heights = (team: Entity[]) => team.map(({ transform }) => drawnY(transform!));
  // By their roles both teams are mixed between 610 and 900. The highest of the own team against
  // the lowest rival shows that a clear gap parts the pictures.
  expect(Math.min(...heights(own)) - Math.max(...heights(rivals))).toBeGreaterThan(150);
  const looks = (team: Entity[]) => team.map((one) => renderOf(one).drawnAspect!);
  const { up, up_left, up_right, down, down_left, down_right } = Direction;
  expect([up, up_left, up_right]).toEqual(expect.arrayContaining(looks(own)));
  expect([down, down_left, down_right]).toEqual(expect.arrayContaining(looks(rivals)));
  // Index 4 is the first rival, as four of the own team come before. His role has not moved,
  // though his picture has.
  expect([...own, ...rivals].map(placeOf)[4]).toEqual([620, 640]);
});

test('in a duel one gets at the second row from outside, and at the first one straight on', () => {
  battlefield.kind = kinds.duel;
  const leader = add(main, 600, 800);
  const shooters = [add(friend, 560, 900), add(friend, 640, 900)];
  const rival = add(enemy, 600, 700);
  clock.advance(3000);
  // Either shooter may end up at the left, so they are sorted by where they are drawn before their
  // open sides are compared.
  shooters.sort((one, other) => drawnX(one.transform!) - drawnX(other.transform!));
  const sides = [leader, ...shooters, rival].map(({ transform }) => openSideOf(transform!));
  expect(sides).toEqual([0, -1, 1, 0]);
});

test('foes of the gold trial who are under the chat are drawn beside the heroes who fight them', () => {
  // Rings ask for the player's heroes, whom nobody has here.
  battlefield.kind = { ...kinds.goldTrial, isLedByGoddess: false };
  add(main, 1000, 1000);
  map.moveViewPort(1000 - map.viewPortWidth / 2, 1000 - map.viewPortHeight / 2);
  // The height on the map of the view's lower edge. A view 1000 px high whose top is at 500 has a
  // `viewPortY` of -500, which gives 1500.
  const bottom = map.viewPortHeight - map.viewPortY;
  const hero = add(friend, 1000, bottom - 180).transform!;
  const foe = add(enemy, 1040, bottom - 60, EType.monster).transform!;
  clock.advance(3000);
  expect(drawnY(foe) - bottom).toBeLessThan(-250);
  expect(Math.hypot(drawnX(foe) - drawnX(hero), drawnY(foe) - drawnY(hero))).toBeLessThan(180);
});

test('around a boss the own heroes stand together below their leader, and no rival among them', () => {
  battlefield.kind = kinds.boss;
  const own = [
    add(main, 1000, 1000),
    add(friend, 1110, 940),
    add(friend, 840, 1000),
    add(friend, 1000, 1220),
  ];
  add(enemy, 1010, 960, EType.boss);
  const rivals = [900, 960, 1020, 1080].map((x) => add(enemy, x, 1080));
  map.moveViewPort(1000 - map.viewPortWidth / 2, 1000 - map.viewPortHeight / 2);
  clock.advance(4000);
  const [xs, ys] = [drawnX, drawnY].map((of) => own.map(({ transform }) => of(transform!)));
  // The roles are spread over 270 px across, from 840 to 1110, but must be drawn within 190. Index
  // 0 is the leader, whose picture has to be the highest although one fellow stands above him.
  expect([Math.max(...xs) - Math.min(...xs) < 190, Math.min(...ys) === ys[0]]).toEqual([true, true]);
  for (const { transform } of rivals) {
    const [x, y] = [drawnX(transform!), drawnY(transform!)];
    const isBeside = x < Math.min(...xs) - 30 || x > Math.max(...xs) + 30;
    expect(isBeside || y > Math.max(...ys) + 40 || y < Math.min(...ys) - 40).toBe(true);
  }
});

test('rivals stand at both sides of the team before a boss, with a gap, also while all of them walk', () => {
  battlefield.kind = kinds.boss;
  const own = [add(main, 1000, 1000), ...[970, 1030, 1090].map((x) => add(friend, x, 1020))];
  add(enemy, 1010, 960, EType.boss);
  const rivals = [940, 990, 1000, 1010, 1060].map((x) => add(enemy, x, 1040));
  map.moveViewPort(1000 - map.viewPortWidth / 2, 1000 - map.viewPortHeight / 2);
  clock.advance(3000);
  for (let step = 0; step < 40; step++) {
    // The whole crowd walks 80 px in small steps while the boss stays. Rivals must keep 70 px off
    // the team's outermost pictures after each step, not merely once everybody stands.
    for (const { transform } of [...own, ...rivals]) transform!.moveTo(transform!.x + 2, transform!.y);
    clock.advance(50);
    const xs = own.map(({ transform }) => drawnX(transform!));
    const inside = rivals.filter(({ transform }) => {
      return drawnX(transform!) > Math.min(...xs) - 70 && drawnX(transform!) < Math.max(...xs) + 70;
    });
    expect(inside).toEqual([]);
  }
});

test('of many rivals who come to a boss from one side some go to the other', () => {
  battlefield.kind = kinds.boss;
  add(main, 1000, 1000);
  add(enemy, 1010, 960, EType.boss);
  const rivals = Array.from({ length: 12 }, (_, i) => add(enemy, 1200 + i * 5, 1000 + i * 5));
  map.moveViewPort(1000 - map.viewPortWidth / 2, 1000 - map.viewPortHeight / 2);
  for (let step = 0; step < 60; step++) {
    clock.advance(50);
    // They come 180 px to the left in all, so even the first ends at 1020, still right of the
    // boss. Whoever is drawn left of 900 has been sent to the other side on purpose.
    for (const { transform } of rivals) transform!.moveTo(transform!.x - 3, transform!.y);
  }
  clock.advance(4000);
  expect(rivals.filter(({ transform }) => drawnX(transform!) < 900).length).toBeGreaterThan(1);
});

test('whoever has come or passed another is in front of him at once, also between two sorts', () => {
  const [high, low] = [add(main, 500, 500), add(friend, 530, 600)];
  world.enableSortRoleEntities(true);
  clock.advance(24 * 16);
  const late = add(enemy, 520, 450);
  // The names tell how the two began: `high` is now the lowest, 100 px below `low`, and has to be
  // drawn last.
  high.transform!.moveTo(500, 700);
  // Five frames only, so that a newcomer and a change of places must show long before another
  // second has gone by.
  clock.advance(5 * 16);
  const order = map.root.children.filter((one) => one instanceof RoleSprite);
  expect(order).toEqual([late, low, high].map(({ transform }) => transform));
  // The world goes on into the next tests, so the sorting is switched off again.
  world.enableSortRoleEntities(false);
});

test.each([
  ['unsorted roles keep their depths', false],
  ['roles that were sorted have their depths again', true],
])('%s, and of two with the same depth the lower one is in front', (_name, wereSorted) => {
  const [low, high] = [add(main, 500, 900), add(friend, 500, 300)];
  const boss = add(enemy, 500, 1200, EType.boss, 3);
  world.enableSortRoleEntities(wereSorted);
  clock.advance(1000);
  world.enableSortRoleEntities(false);
  clock.advance(1000);
  // The boss stands lowest of the three and would be last by height. Unsorted, his lower depth of
  // 3 counts first, and height decides just between the two with 5.
  expect(map.root.children).toEqual([boss, high, low].map(({ transform }) => transform));
  // Lining up gives a role the depth of the one whose place it takes, so sorting can overwrite
  // these numbers and they have to be brought back afterwards.
  expect([low, high, boss].map(({ transform }) => transform!.zOrder)).toEqual([5, 5, 3]);
});

test.each([
  [30, true],
  [60, false],
])('a fellow who passes %i px below the leader is drawn behind him: %s', (below, isBehind) => {
  const pair = [add(main, 500, 500), add(friend, 500, 500 + below)];
  // Called directly, before any clock step draws somebody aside. In a fight the leader counts 40
  // px lower than he stands, at 540: a fellow at 530 goes behind him, one at 560 stays in front.
  drawLowerInFront(pair, false);
  const [leader, fellow] = pair;
  const { children } = map.root;
  expect(children.indexOf(fellow.transform!) < children.indexOf(leader.transform!)).toBe(isBehind);
});

test('where people fight the own team stands on rings, in the city only the player, and strangers are paler', () => {
  const own = [add(main, 500, 500), add(friend, 700, 500)];
  const stranger = add(EGroup.other, 900, 500);
  // The kind has to be in force for a moment before the rings are looked at, since roles take them
  // on or off while the clock runs. A sprite without pieces has no ring.
  const rings = (kind: FightKind): boolean[] => {
    battlefield.kind = kind;
    clock.advance(200);
    return [...own, stranger].map(({ transform }) => transform!.pieces.length > 0);
  };
  expect(rings(kinds.boss)).toEqual([true, true, false]);
  // Has to come before the city is tried, as it looks at the same roles while the boss fight is
  // still in force.
  expect([...own, stranger].map(({ transform }) => transform!.alpha)).toEqual([1, 1, 0.6]);
  expect(rings(kinds.city)).toEqual([true, false, false]);
});
