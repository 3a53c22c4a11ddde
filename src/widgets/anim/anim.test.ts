/*
 * Checks pooled animations from loading to release: how many hold an atlas, how a wrapper hands
 * over between animations, how figures are placed, and how effects end. Atlases are put into
 * `files` beforehand, and only the test about a late picture brings a source that holds its files
 * back. Time moves by hand through `clock`. Pools and counts are shared, so they are emptied
 * before each test, and the effect tests leave `Effect.views` empty behind them.
 */
import { beforeEach, expect, test } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { files } from '../../platform/files/Files';
import type { Atlas } from '../../platform/files/Texture';
import { StageNode } from '../../platform/node/StageNode';
import { MemoryFiles, settle } from '../../platform/testing/MemoryFiles';
import { stage } from '../../platform/stage/Stage';
import { remove } from '../../core/base/pool';
import { Action, Direction } from '../../defs/enums/world';
import { Animation } from './Animation';
import { AnimationWrapper } from './AnimationWrapper';
import { createUIAnime } from './createUIAnime';
import { Effect } from './Effect';
import { playEffect } from './playEffect';
import { showUpAni } from './showUpAni';

/**
 * Three equal frames of 80 by 60, so a pivot in the middle is 40, 30. `height` and `width` change
 * only the texture, which is what a ledge measures.
 */
function putAtlas(path: string, height = 8, width = 8): void {
  const texture = { page: { path, source: undefined }, frame: [0, 0, 8, 8], width, height } as const;
  const frame = { texture, x: 0, y: 0, width: 80, height: 60 };
  files.put(path, { path, frames: [frame, frame, frame] } satisfies Atlas);
}

/**
 * 0 means that the last holder let go, undefined that nobody was ever counted.
 */
const users = (path: string): number | undefined => Animation.urlRefMap.get(path);

beforeEach(() => {
  remove();
  Animation.urlRefMap.clear();
  for (const path of ['a.atlas', 'b.atlas', 'ue/ue37.atlas']) putAtlas(path);
});

test('atlases know how many hold them, those in pools included', () => {
  const first = new Animation().loadAtlas('a.atlas');
  // The same atlas loaded twice by one animation counts once.
  const second = new Animation().loadAtlas('a.atlas').loadAtlas('a.atlas');
  expect(users('a.atlas')).toBe(2);
  // A new source moves the count from one atlas to the other, and `reset` keeps it there.
  second.source = 'b.atlas';
  second.reset();
  expect([users('a.atlas'), users('b.atlas')]).toEqual([1, 1]);
  first.destroy();
  // A second `destroy` must not count down again.
  first.destroy();
  expect([users('a.atlas'), first.url]).toEqual([0, '']);
});

test('a wrapper gives ready animations back to their pool and destroys the others', () => {
  const wrapper = new AnimationWrapper({ x: 5 }, 'a.atlas');
  const ready = wrapper.animation!.loadAtlas('a.atlas');
  const calls: unknown[] = [];
  wrapper.afterReady((...args) => calls.push(args), undefined, [1, 2]);
  expect(calls).toEqual([]);
  // Loading alone does not make a wrapper ready: its user sets the flag and then calls
  // `callReady`.
  wrapper.isReady = true;
  wrapper.callReady();
  // The second call finds no listener any more, so the callback runs once.
  wrapper.callReady();
  wrapper.afterReady(() => calls.push('at once'));
  expect(calls).toEqual([[1, 2], 'at once']);

  // The ready animation is kept as `last` and not given back, so its atlas still has one user.
  const unready = wrapper.changeTo('b.atlas')!.loadAtlas('b.atlas');
  expect([wrapper.isReady, ready.destroyed, users('a.atlas')]).toEqual([false, false, 1]);
  // Going back takes the same animation out of `last`. The one for b was never ready, so it is
  // destroyed and its count falls to 0.
  expect(wrapper.changeTo('a.atlas')).toBe(ready);
  expect([unready.destroyed, users('b.atlas'), ready.x]).toEqual([true, 0, 50]);
  // `letGo` has to pass over an animation that somebody else destroyed.
  ready.destroy();
  expect(wrapper.changeTo()).toBeUndefined();
});

// `animTop` is 50 less half the height, plus the headroom. Without headroom, 140 gives -20 and 160
// gives -30, and -20 has to hold until the second animation is ready.
test('a head is where it was until the next animation knows its size', () => {
  const wrapper = new AnimationWrapper({}, 'role/run');
  expect(wrapper.hasTop).toBe(false);
  const changeTo = (url: string, height: number): number[] => {
    wrapper.changeTo(url);
    const before = wrapper.animTop;
    wrapper.animation!.height = height;
    wrapper.isReady = true;
    wrapper.callReady();
    return [before, wrapper.animTop];
  };
  const [, first] = changeTo('role/run', 140);
  const [late, second] = changeTo('role/strike', 160);
  expect([late, second, wrapper.hasTop]).toEqual([first, first - 10, true]);
});

// Left is 6: it is drawn from 6 - 4 = 2 and mirrored, so a scale of 2 becomes -2. Up and down keep
// their sign, and idle figures take the slower interval.
test.each([
  [{ id: 7, aspect: Direction.left, action: Action.run }, 'monster/m7_r/2.atlas', -2, 80],
  [{ id: 7, aspect: Direction.up }, 'monster/m7_s/0.atlas', 2, 130],
  [{ id: 7 }, 'monster/m7_s/4.atlas', 2, 130],
])('figure %o', (params, url, scaleX, interval) => {
  const animation = new Animation();
  animation.scaleX = 2;
  createUIAnime(animation, params);
  expect(animation).toMatchObject({ url, scaleX, interval });
});

test('a large figure that is late shows as the field has it, until its own picture is there', async () => {
  const [small, large] = ['monster/m5_s/4.atlas', 'monster_stage/m5_s/4.atlas'];
  putAtlas(small);
  const source = new MemoryFiles({
    [large]: {
      picture: '4.webp',
      density: 4,
      frames: [{ frame: [0, 0, 8, 8], offset: [0, 0], source: [8, 8] }],
    },
    'monster_stage/m5_s/4.webp': 0,
  });
  files.source = source;
  // Atlas and picture are held apart, because the large figure may return only when both are
  // there.
  source.hold(large);
  source.hold('monster_stage/m5_s/4.webp');
  const animation = new Animation();
  createUIAnime(animation, { id: 5, preix: 'monster_stage/m' });
  const seen = [animation.url];
  // Past the 150 ms after which the small figure stands in.
  clock.advance(200);
  // The list around it shows its data anew meanwhile.
  createUIAnime(animation, { id: 5, preix: 'monster_stage/m' });
  seen.push(animation.url);
  // The atlas alone changes nothing; the picture's arrival brings the large url back.
  for (const file of [large, 'monster_stage/m5_s/4.webp']) {
    source.release(file);
    await settle();
    seen.push(animation.url);
  }
  expect(seen).toEqual([large, small, small, large]);
});

test('who is too deep, tall or broad for a ledge is drawn smaller on it, and those after them are not', () => {
  putAtlas('monster/m8_s/4.atlas', 80);
  putAtlas('monster/m9_s/4.atlas', 40);
  putAtlas('monster/m10_s/4.atlas', 40, 60);
  putAtlas('monster/m11_s/4.atlas', 30);
  const animation = new Animation();
  // The pivot is at 30, so the feet lie at the texture's height less 30. For 8 that is 50, and 25
  // / 50 gives 0.5. For 9 the height allows 60 / 40 = 1.5 instead of 2, and y moves by 10 * 0.5 to
  // keep the feet in place. For 10 the width allows 60 / 60 = 1, which moves y by 10. 11 fits at
  // the full 2.
  const drawn = [8, 9, 10, 11].map((id) => {
    createUIAnime(animation, { id, ledge: { scale: 2, y: 100, depth: 25, height: 60, width: 60 } });
    clock.step(1);
    return [animation.scaleY, animation.y];
  });
  expect(drawn).toEqual([
    [0.5, 100],
    [1.5, 105],
    [1, 110],
    [2, 100],
  ]);
});

test('an effect plays once, goes back to its pool and comes again with its pivot', () => {
  showUpAni(4, [320, 900], 300);
  const [effect] = Effect.views;
  expect(effect).toMatchObject({ parent: stage, x: 320, y: 900, zOrder: 2000, url: 'ue/ue37.atlas' });
  clock.step(1);
  // The middle at 30 and the height of 300.
  expect(effect.pivotY).toBe(330);
  // The run starts at frame 1, so two frames of 100 ms are left.
  clock.advance(250);
  expect(Effect.views).toEqual([]);
  expect([effect.parent, effect.destroyed]).toEqual([null, false]);
  // The pooled effect comes back, and `close` has taken the height out of its pivot. As it loops,
  // it does not close itself.
  expect(Effect.get('ue/ue37.atlas', true)).toBe(effect);
  expect([effect.pivotX, effect.pivotY]).toEqual([40, 30]);
  effect.play();
  clock.advance(1000);
  expect(Effect.views).toEqual([effect]);
  Effect.restore();
  // It is no longer in `views`, so closing again does nothing.
  effect.close();
  expect(Effect.views).toEqual([]);
});

test('what succeeded is told until the next press, which may open something below it', () => {
  const finished: unknown[] = [];
  showUpAni(4, [320, 900]);
  const [effect] = Effect.views;
  clock.step(1);
  stage.emit('press');
  expect([Effect.views, effect.parent]).toEqual([[], null]);
  // It comes again as new, and a press means nothing to what belongs to a screen.
  const screen = stage.add(new StageNode());
  // The same effect is used again, so a press listener left from its first use would close it
  // here.
  playEffect(37, [0, 0], 1, screen, { done: () => finished.push('done') });
  expect(Effect.views).toEqual([effect]);
  stage.emit('press');
  expect(effect.parent).toBe(screen);
  clock.advance(400);
  expect(finished).toEqual(['done']);
});

test('an effect without frames does not wait in its pool', () => {
  // With no frames it would never complete, so `close` destroys it and its count returns to 0.
  const effect = Effect.get('nowhere.atlas');
  Effect.restore();
  expect([effect.destroyed, users('nowhere.atlas')]).toEqual([true, 0]);
});
