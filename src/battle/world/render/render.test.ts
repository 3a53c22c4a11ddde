/*
 * Builds figures through one shared world, moves time on by hand and checks which picture a figure
 * shows, where it is drawn and when its action is reported as over. Nothing depends on real time:
 * a new figure has its first animation after a step of the clock, and expected moments include
 * that step's millisecond. Atlases and notices are replaced as well, so frame counts and end times
 * can be worked out exactly. Within a test the order matters, since time adds up from one check to
 * the next.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { remove } from '../../../core/base/pool';
import { System } from '../../../core/ecs/System';
import { Action, Direction, EGroup } from '../../../defs/enums/world';
import { clock } from '../../../platform/clock/Clock';
import { drawing } from '../../../platform/draw/drawing';
import type { Piece } from '../../../platform/draw/pieces';
import { files } from '../../../platform/files/Files';
import type { Atlas, Page, PageSource } from '../../../platform/files/Texture';
import type { Animation } from '../../../widgets/anim/Animation';
import { part } from '../part';
import { PlainMap } from '../testing/PlainMap';
import { putAtlas } from '../testing/putAtlas';
import { World } from '../World';
import { type AnimRenderValues, CAnimRender } from './CAnimRender';
import { ARM, drawnX } from './RoleSprite';
import { STAND_IN } from './standIn';

const world = World.create();
const { idle, run, attack, magic, die } = Action;

/**
 * The given values are spread last and so override the defaults. Callers step the clock before
 * they read the sprite's animation.
 */
function show(values: Partial<AnimRenderValues>): CAnimRender {
  const parent = new PlainMap();
  const entity = world.createEntity(
    part(CAnimRender, { prefix: 'role/r', id: 12, action: idle, parent, ...values }),
  );
  return entity.getComponent<CAnimRender>(5)!;
}

/** What was told, and how many milliseconds after the start. */
function listen(): [number, unknown][] {
  // Times count from this call, so it has to come before the step that starts the action.
  const start = clock.now;
  const heard: [number, unknown][] = [];
  // The real broadcast does not run. A second call within a test replaces this implementation, so
  // the earlier list hears nothing more.
  vi.spyOn(System, 'broadcast').mockImplementation((_from, what) => heard.push([clock.now - start, what]));
  return heard;
}

beforeEach(() => {
  vi.restoreAllMocks();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  world.stop();
  world.run();
  // Six frames each, and only for the pictures that face right. Dying gets none, on which the
  // tests of death rely.
  for (const action of [idle, run, attack, magic]) putAtlas(`role/r12_${action}/2.atlas`, 6);
});

// Left shares the atlas of right and is mirrored by a scaleX of -1. A sub-action becomes part of
// the action's name, as in a2.
test.each([
  [{ action: run, aspect: Direction.left }, 'role/r12_r/2.atlas', -1, 80],
  [{ action: idle, aspect: Direction.right }, 'role/r12_s/2.atlas', 1, 130],
  [{ action: magic, aspect: Direction.right }, 'role/r12_m/2.atlas', 1, 70],
  [{ action: idle, prefix: 'angel/a', id: '2105' }, 'angel/a2105_s.atlas', 1, 130],
  [{ action: attack, subAction: '2', aspect: Direction.up }, 'role/r12_a2/0.atlas', 1, 70],
])('%o shows %s', (values, url, scaleX, interval) => {
  const render = show(values);
  clock.step(1);
  expect(render.sprite.animation).toMatchObject({ url, scaleX, interval });
});

test('a picture looks at somebody until its role turns', () => {
  const render = show({ aspect: Direction.up });
  const seen = () => {
    clock.step(1);
    return [render.sprite.animation!.url, render.aspect];
  };
  render.glance(Direction.down);
  expect(seen()).toEqual(['role/r12_s/4.atlas', Direction.up]);
  // The aspect is up already, yet setting it must end the glance: skipping equal values here would
  // leave 4.atlas on show.
  render.aspect = Direction.up;
  expect(seen()).toEqual(['role/r12_s/0.atlas', Direction.up]);
});

test('a single action tells its end after its frames, whether or not its animation is new, and wherever it looks', () => {
  const render = show({ aspect: Direction.right });
  clock.step(1);
  // The first round needs a new attack animation, the second finds it there, and the third looks
  // down, for which no attack atlas was put up.
  for (const side of [undefined, undefined, Direction.down]) {
    render.sprite.looksTo = side;
    const heard = listen();
    render.action = attack;
    clock.step(1);
    clock.advance(500, 1);
    // One millisecond for the first step and six frames of 70: 1 + 420 = 421.
    expect(heard).toEqual([[421, attack]]);
    render.action = idle;
    clock.step(1);
  }
});

test('a figure leaps at a foe with a blow and comes back, also when its picture changes meanwhile', () => {
  const render = show({ aspect: Direction.right });
  clock.step(1);
  const { sprite } = render;
  const seenAfter = (ms: number): number[] => {
    clock.advance(ms, 1);
    return [sprite.animation!.x, sprite.animation!.y];
  };
  const home = seenAfter(0);
  sprite.leap(0, -90);
  expect(seenAfter(90)).toEqual(home);
  sprite.leap(0, -190);
  render.action = attack;
  // The offset is read on the animation itself, so 30 pixels as drawn are 30 / drawnShare there.
  expect(seenAfter(90)).toEqual([home[0], home[1] - 30 / sprite.drawnShare]);
  expect(seenAfter(200)).toEqual(home);
});

test('whoever dashes at a foe far away is there at once with what hangs on him, and comes back', () => {
  const { sprite } = show({ aspect: Direction.right });
  clock.step(1);
  const x = drawnX(sprite);
  const seenAfter = (ms: number): number => {
    clock.advance(ms, 1);
    return drawnX(sprite) - x;
  };
  sprite.leap(290, 0);
  expect(seenAfter(90)).toBe(0);
  // Lets the first leap run out, so that the next one starts from home.
  clock.advance(500, 1);
  sprite.leap(290, 0, ARM);
  // The waits add up to 0, 200 and 500 ms after the leap: he is 100 away without any time passing,
  // still there at 200, and home at 500.
  expect([seenAfter(0), seenAfter(200), seenAfter(300)]).toEqual([100, 100, 0]);
});

test('a role that turns while it strikes tells its end once', () => {
  const render = show({ action: attack, aspect: Direction.right });
  const heard = listen();
  clock.step(1);
  clock.advance(200, 1);
  render.aspect = Direction.left;
  clock.advance(1000, 1);
  // The turn comes at 201 and starts the six frames anew: 201 + 1 + 420 = 622. The strike that was
  // broken off must not report its own end at 421.
  expect(heard).toEqual([[622, attack]]);
});

test.each([
  [{ action: magic, noPlay: true }, [301, magic]],
  [{ action: magic, id: 404 }, [401, magic]],
  [{ action: die }, [401, die]],
  [{ action: die, delayDie: 800 }, [1201, die]],
])('without pictures %o is over after %o', (values, notice) => {
  show(values);
  const heard = listen();
  clock.step(1);
  // Longer than the slowest case, a death of 400 ms put off by 800, which ends at 1 + 800 + 400 =
  // 1201.
  clock.advance(1500, 1);
  expect(heard).toEqual([notice]);
});

test('somebody who dies shrinks away in light, and the animation can be used again', () => {
  const render = show({ aspect: Direction.left });
  clock.advance(10, 5);
  const { sprite } = render;
  const animation = sprite.animation!;
  render.action = die;
  clock.step(1);
  clock.step(300);
  expect(animation).toMatchObject({ blendMode: 'lighter', isPlaying: false });
  // After 300 of 400 ms the share gone is 0.75 to the fifth power, about 0.24, so the width is
  // about -0.92. It stays negative because he looks left.
  expect(animation.scaleX).toBeCloseTo(-1.2 * (1 - 0.75 ** 5));
  clock.step(100);
  expect(animation).toMatchObject({ blendMode: '', scaleY: 0 });
  world.removeEntity(render.entity!);
  // The sprite goes with its entity, but the animation outlives it and must get its height back,
  // or its next user would be invisible.
  expect([sprite.destroyed, animation.destroyed, animation.scaleY]).toEqual([true, false, 1]);
  const next = show({ aspect: Direction.right });
  clock.step(1);
  expect(next.sprite.animation).toBe(animation);
});

test('a frozen role stands still also after it has turned', () => {
  putAtlas('role/r12_s/0.atlas', 6);
  const render = show({ aspect: Direction.right });
  clock.advance(50);
  render.sprite.frozen = true;
  render.aspect = Direction.up;
  // More than two idle frames of 130 ms, so an animation that ran on after the turn would have
  // left index 0.
  clock.advance(300);
  expect(render.sprite.animation).toMatchObject({ url: 'role/r12_s/0.atlas', index: 0, frozen: true });
  render.sprite.frozen = false;
  // Checked before time moves on: thawing reaches the animation at once.
  expect(render.sprite.animation!.frozen).toBe(false);
  clock.advance(300);
  expect(render.sprite.animation!.index).toBeGreaterThan(0);
});

test('a stranger whose pictures stay away for long is a plain figure in the end', () => {
  vi.spyOn(drawing, 'hasPainter', 'get').mockReturnValue(true);
  remove();
  const { sprite, entity } = show({ aspect: Direction.right });
  entity!.group = EGroup.other;
  // The waits add up, so he is looked at after 14 and after 16 seconds.
  const seen = [14_000, 2000].map((ms) => (clock.advance(ms), [sprite.pieces.length, sprite.alpha > 0]));
  expect(seen).toEqual([
    [0, false],
    [STAND_IN.length, true],
  ]);
});

test('a stand-in shows only while one of the own has no pictures at all, and a ring only below its figure', () => {
  vi.spyOn(drawing, 'hasPainter', 'get').mockReturnValue(true);
  const pageOf = (action: Action): Page =>
    files.get<Atlas>(`role/r12_${action}/2.atlas`)!.frames[0].texture.page;
  // A page counts as arrived once it has a source; an empty object will do, as nothing is painted
  // here.
  const arrive = (action: Action): void => void (pageOf(action).source = {} as PageSource);
  remove();
  const render = show({ aspect: Direction.right });
  const ring: readonly Piece[] = [{ kind: 'shape', x: 0, y: 0, outline: { form: 'polygon', points: [] } }];
  // Each look takes 50 ms itself, which counts towards the waits below.
  const seen = (): string[] => {
    clock.advance(50);
    render.sprite.mark = ring;
    const { pieces, children } = render.sprite;
    const drawn = (children as Animation[]).filter(({ hasPictures }) => hasPictures).map(({ url }) => url);
    return pieces.length > 0 ? [pieces === ring ? 'ring' : 'stand-in', ...drawn] : drawn;
  };
  expect(seen()).toEqual([]);
  const entity = render.entity!;
  entity.group = EGroup.other;
  clock.advance(600);
  expect([seen(), render.sprite.alpha]).toEqual([[], 0]);
  entity.group = EGroup.friend;
  render.sprite.standInAfter = 1500;
  clock.advance(200);
  // 950 ms have passed since he was shown, short of the 1500.
  expect([seen(), render.sprite.alpha]).toEqual([[], 1]);
  clock.advance(800);
  // Now it is 1800 ms in all, but only 1100 since the limit was set: the time before that counts
  // too.
  expect(seen()).toEqual(['stand-in']);
  arrive(idle);
  expect(seen()).toEqual(['ring', 'role/r12_s/2.atlas']);
  for (const action of [attack, run]) {
    render.action = action;
    expect(seen()).toEqual(['ring', 'role/r12_s/2.atlas']);
  }
  // The picture has come, but the painter cannot draw it yet.
  pageOf(run).isAwaited = true;
  arrive(run);
  expect(seen()).toEqual(['ring', 'role/r12_s/2.atlas']);
  pageOf(run).isAwaited = false;
  expect(seen()).toEqual(['ring', 'role/r12_r/2.atlas']);
});
