import { beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { files } from '../../platform/files/Files';
import { pointer } from '../../platform/input/Pointer';
import { StageNode } from '../../platform/node/StageNode';
import { BaseDialog } from '../../platform/screen/BaseDialog';
import { dialogs } from '../../platform/screen/dialogs';
import { scenes } from '../../platform/screen/scenes';
import { stage } from '../../platform/stage/Stage';
import { App } from '../../core/app/App';
import { Emitter } from '../../core/base/Emitter';
import { Game } from '../../core/app/Game';
import { Scene } from '../../core/screen/Scene';
import { bindClickEvent } from '../../core/screen/binding';
import { GameEvent } from '../../defs/enums/app';
import { useTables } from '../../rules/testing/useTables';
import { LoadingCover } from '../../battle/LoadingCover';
import { GuideTips } from '../../widgets/banner/GuideTips';
import { useLayouts } from '../../widgets/testing/useLayouts';
import { GuideLayers } from './GuideLayers';
import { getGuideInfo } from './guideInfo';
import { GuideMgr } from './GuideMgr';

const app = new App();
const SECOND = 1000;
const TARGET = { x: 100, y: 200 };

/** The player stands on a stage, with its boss ready or not. */
const story = Object.assign(new Emitter(), {
  stage: 1,
  streak: 5,
  getNormalCurCopyId: () => 100_000 + story.stage,
  getNormalCurCopyPass: () => story.stage,
  getWinningStreak: () => [story.streak, 5],
});
const user = {
  done: 0,
  getGuide: () => user.done,
  checkGuide: (id: number) => id,
  isInForceGuide: () => user.done < 10_006,
  setGuide: (id: number) => (user.done = id),
  getItemNum: () => 0,
  get: () => 7,
};
const target = new StageNode();
target.setSize(40, 40);
target.moveTo(TARGET.x - 20, TARGET.y - 20);

const step = { position: `${TARGET.x},${TARGET.y}` };
const rows = {
  0: { next: 10_000 },
  10000: { next: 10_001, condition: 'onCanFight:1' },
  '10000_0': { ...step, canSkip: 1 },
  10001: { next: 10_002, condition: 'onBossDone:1' },
  '10001_0': { ...step, openNew: 1 },
  10002: { next: 10_003, condition: 'onCanFight:2' },
  '10002_0': step,
  10003: { condition: 'onBossDone:2' },
  '10003_0': {},
  10221: {},
  '10221_0': { ...step, canSkip: 1, lastTime: 8 },
  10222: {},
  '10222_0': { ...step, canSkip: 1, lastTime: 8 },
};

let manager: GuideMgr;
const mask = () => stage.childNamed('__guide_mask');

function tap(x: number, y: number): void {
  pointer.press(x, y);
  pointer.release(x, y);
  clock.advance(SECOND / 10);
}
const answer = (): void => tap(TARGET.x, TARGET.y);

/** The player comes to the field. */
function arrive(at: Partial<typeof story> = {}, done = 0): void {
  Object.assign(story, at);
  user.done = done;
  app.emit(GameEvent.evt_topView);
  clock.advance(SECOND);
}

beforeEach(() => {
  useTables({ c_guide: rows as never });
  vi.spyOn(Game, 'getEntity').mockImplementation(
    (name) => (name === 'copyEntity' ? story : name === 'userEntity' ? user : undefined) as never,
  );
  vi.spyOn(Scene, 'isRootView', 'get').mockReturnValue(true);
  Object.assign(story, { stage: 1, streak: 5 });
  if (manager) manager.end(0, true);
  app.off();
  story.off();
  GuideMgr.__init__();
  manager = GuideMgr.instance!;
  stage.add(target);
  target.offAll();
  bindClickEvent(target, manager, () => {});
});

test('an answered guide is kept, and the next one waits for its own condition', () => {
  arrive({ streak: 2 });
  expect(manager.isGuiding).toBe(false);
  story.streak = 5;
  story.emit('evt_winningStreak');
  clock.advance(SECOND);
  expect(manager.isGuiding).toBe(true);
  answer();
  expect([user.done, manager.isGuiding, mask()]).toEqual([10_000, false, undefined]);
  arrive({ stage: 2 }, 10_000);
  expect(manager.isGuiding).toBe(true);
});

test('a tap beside the target is caught; where the step allows it, it ends the guide until the next login', () => {
  arrive();
  tap(500, 900);
  expect([user.done, manager.isGuiding]).toEqual([0, false]);
  arrive({ stage: 2 }, 10_001);
  expect(manager.isGuiding).toBe(false);
  app.emit(GameEvent.evt_loginSucc);
  clock.advance(SECOND);
  tap(500, 900);
  expect(manager.isGuiding).toBe(true);
});

test.each([
  ['a screen that never comes', 10_000, () => clock.advance(9 * SECOND)],
  ['a target that does not answer', 10_001, () => [1, 2, 3].forEach(answer)],
])('%s frees the player, and the guide comes again in the field', (_what, done, wait) => {
  target.offAll();
  arrive({ stage: 2 }, done);
  expect(manager.isGuiding).toBe(true);
  wait();
  expect([manager.isGuiding, user.done]).toEqual([false, done]);
  clock.advance(11 * SECOND);
  expect(manager.isGuiding).toBe(true);
  manager.end(done, true);
  arrive({}, done);
  expect(manager.isGuiding).toBe(true);
});

test('a screen that is slow to load is waited for, until its loading has failed', () => {
  let fail = (): void => {};
  vi.spyOn(files, 'load').mockImplementationOnce((_path, done) => void (fail = () => done?.(undefined)));
  arrive({ stage: 2 }, 10_000);
  scenes.open('zel/Slow.scene');
  clock.advance(30 * SECOND);
  expect(manager.isGuiding).toBe(true);
  fail();
  clock.advance(9 * SECOND);
  expect(manager.isGuiding).toBe(false);
});

test('taps that an indicator swallows do not end the guide', () => {
  arrive({ stage: 2 }, 10_001);
  target.offAll();
  const indicator = Object.assign(new BaseDialog(), { isIndicator: true });
  dialogs.show(indicator);
  [1, 2, 3].forEach(answer);
  dialogs.close(indicator);
  expect(manager.isGuiding).toBe(true);
});

test('guides to bosses that have fallen are left out, and a step without anything to tap ends at once', () => {
  arrive({ stage: 3 }, 10_001);
  expect([user.done, manager.isGuiding]).toEqual([10_003, false]);
});

test('a guide waits until the cover over the field has lifted', () => {
  let isReady = false;
  stage.add(new LoadingCover(() => isReady));
  arrive({ stage: 1, streak: 5 });
  clock.advance(5 * SECOND);
  expect(manager.isGuiding).toBe(false);
  isReady = true;
  clock.advance(SECOND);
  expect(manager.isGuiding).toBe(true);
});

test('buttons that new levels have opened are introduced one after the other, once the player is free', () => {
  user.done = 10_005;
  const { introducer } = manager;
  introducer.reach(20);
  introducer.reach(22);
  clock.advance(3 * SECOND);
  expect(manager.isGuiding).toBe(false);
  user.done = 10_006;
  app.emit(GameEvent.evt_noDialog);
  clock.advance(2 * SECOND);
  expect(manager.isGuiding).toBe(true);
  answer();
  expect([manager.isGuiding, user.done]).toEqual([false, 10_221]);
  // The next one comes by itself, and goes when nobody answers.
  clock.advance(2 * SECOND);
  expect(manager.isGuiding).toBe(true);
  clock.advance(20 * SECOND);
  expect([manager.isGuiding, user.done]).toEqual([false, 10_222]);
});

test('a tap beside an introduced button puts it off until the player is in the field again, twice', () => {
  user.done = 10_006;
  manager.introducer.reach(20);
  manager.introducer.reach(21);
  for (const isBack of [true, true, true, false]) {
    app.emit(GameEvent.evt_topView);
    clock.advance(2 * SECOND);
    expect(manager.isGuiding).toBe(isBack);
    tap(500, 900);
    expect(manager.isGuiding).toBe(false);
    clock.advance(5 * SECOND);
    expect(manager.isGuiding).toBe(false);
  }
});

test.each([
  ['right above the target', '200,300', true, 90],
  ['at the edge of the screen', '100,300', true, 175],
  ['above something else', '200,200', false, 90],
  ['right below the target', '200,580', true, 90],
  ['far below the target', '200,700', false, 90],
])('a bubble %s points at nothing but the target', (_where, talkPosition, points, tip) => {
  useLayouts();
  const rows = { 7: {}, '7_0': { position: '500,500', talk: 1, talkType: '0,1', talkPosition } };
  useTables({ c_guide: rows as never });
  const layers = new GuideLayers();
  layers.attach();
  layers.say(getGuideInfo(7)!.steps[0]);
  const bubble = stage.children
    .flatMap(({ children }) => children)
    .find((node) => node instanceof GuideTips)!;
  expect([bubble.m_img_Arrow.visible, bubble.m_img_Arrow.centerX]).toEqual([points, tip]);
  layers.detach();
});
