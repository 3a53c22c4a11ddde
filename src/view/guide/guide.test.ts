/*
 * Plays the guides through by hand: a test sets how far the player has come, emits an event,
 * advances the clock, taps the stage, and then reads `isGuiding` and `user.done`. The story, the
 * user and one target button are shared by the tests, while the manager is made anew before each.
 * A test that changes the target's size, name or visibility therefore puts it back itself. The
 * later tests lay the shipped guides' words over real layouts and measure what they cover, and the
 * last ones give `findRoom` bare rectangles.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { viewer } from '../../platform/clock/viewer';
import { files } from '../../platform/files/Files';
import { Label } from '../../platform/controls/Label';
import { Picture } from '../../platform/controls/Picture';
import { pointer } from '../../platform/input/Pointer';
import { StageNode } from '../../platform/node/StageNode';
import { classes } from '../../platform/layout/ClassRegistry';
import { BaseDialog } from '../../platform/screen/BaseDialog';
import { BaseView } from '../../platform/screen/BaseView';
import { dialogs } from '../../platform/screen/dialogs';
import { scenes } from '../../platform/screen/scenes';
import { stage } from '../../platform/stage/Stage';
import { App } from '../../core/app/App';
import { Emitter } from '../../core/base/Emitter';
import { Game } from '../../core/app/Game';
import { Scene } from '../../core/screen/Scene';
import { bindClickEvent } from '../../core/screen/binding';
import { GameEvent } from '../../defs/enums/app';
import { rowsOf } from '../../../content/data';
import {
  EquipChooseUI,
  EquipSmeltUI,
  FairyMainUI,
  ForgeMainUI,
  ForgeStrengthUI,
  PetMainUI,
  RoleSkillUI,
  ShopPetUI,
  TitleMenuUI,
  UnlockAliceUI,
  UnlockJobUI,
} from '../../ui/zel';
import { useTables } from '../../rules/testing/useTables';
import { LoadingCover } from '../../battle/LoadingCover';
import { GuideTips } from '../../widgets/banner/GuideTips';
import { useLayouts } from '../../widgets/testing/useLayouts';
import { WornAbove } from '../equip/WornAbove';
import { OfflineGain } from '../greeting/OfflineGain';
import { fieldColumns } from '../hud/fieldColumns';
import { findRoom } from './findRoom';
import { GuideLayers } from './GuideLayers';
import { getGuideInfo, type GuideStep, hasPlace } from './guideInfo';
import { GuideMgr } from './GuideMgr';
import { NpcGuide } from './NpcGuide';

const app = new App();
const SECOND = 1000;
const TARGET = { x: 100, y: 200 };

/** The player stands on a stage, with its boss ready or not. */
const story = Object.assign(new Emitter(), {
  stage: 1,
  streak: 5,
  // The stage checkers subtract `STAGE_BASE` from this id, so `story.stage` is the stage that the
  // conditions in `rows` are compared with.
  getNormalCurCopyId: () => 100_000 + story.stage,
  getNormalCurCopyPass: () => story.stage,
  getWinningStreak: () => [story.streak, 5],
});
const user = {
  done: 0,
  getGuide: () => user.done,
  checkGuide: (id: number) => id,
  // Below 10_006 the tutorial is still forced and the introducer keeps quiet; tests about
  // introductions therefore start at 10_006.
  isInForceGuide: () => user.done < 10_006,
  setGuide: (id: number) => (user.done = id),
  getItemNum: () => 0,
  checkOpen: () => ({ isOpen: false }),
  get: () => 7,
};
const pets = { getUnlockedPetIndex: () => 0 };
/**
 * Its middle lies exactly on `TARGET`, since `buttonAt` accepts a button whose middle is at most
 * 12 pixels from the place that a step names.
 */
const target = new StageNode();
target.setSize(40, 40);
target.moveTo(TARGET.x - 20, TARGET.y - 20);

const step = { position: `${TARGET.x},${TARGET.y}` };
/**
 * Each guide has a row under its id, and its steps follow as `id_0`, `id_1`. `next` chains the
 * tutorial: with `done` at 10_000 the guide 10001 is due, and it waits until the player has passed
 * stage 1. The rows 1000021 and 1000022 stand outside that chain and belong to the levels 21 and
 * 22.
 */
const rows = {
  0: { next: 10_000 },
  10000: { next: 10_001, condition: 'onCanFight:1' },
  '10000_0': { ...step, canSkip: 1 },
  10001: { next: 10_002, condition: 'onBossDone:1,2' },
  '10001_0': { ...step, openNew: 1 },
  10002: { next: 10_003, condition: 'onCanFight:2' },
  '10002_0': step,
  10003: { condition: 'onBossDone:2' },
  '10003_0': {},
  1000021: {},
  '1000021_0': { ...step, canSkip: 1, lastTime: 8, showCirclrAni: 1 },
  1000022: {},
  '1000022_0': { ...step, canSkip: 1, lastTime: 8 },
};

/**
 * Searches depth first and takes the node itself into account, so the first match in the order of
 * the children wins. Layout parts are found by `member` as well as by `name`.
 */
function partOf(node: StageNode, name: string): StageNode | undefined {
  if (node.name === name || node.member === name) return node;
  for (const child of node.children) {
    const part = partOf(child, name);
    if (part) return part;
  }
}

let manager: GuideMgr;
const mask = () => stage.childNamed('__guide_mask');

/**
 * The tenth of a second afterwards lets timers and frames follow the tap, so tests that count
 * milliseconds have to include it.
 */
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
    (name) => ({ copyEntity: story, userEntity: user, heroTalismanEntity: pets })[name as string] as never,
  );
  vi.spyOn(Scene, 'isRootView', 'get').mockReturnValue(true);
  Object.assign(story, { stage: 1, streak: 5 });
  // The manager of the test before may still be in a guide or have timers on the shared clock;
  // both would reach into the next test. At the first test there is none yet.
  if (manager) {
    manager.end(0, true);
    clock.timers.clearAll(manager);
  }
  // The old listeners have to go before `__init__`, because the new manager subscribes to the same
  // emitters.
  app.off();
  story.off();
  GuideMgr.__init__();
  manager = GuideMgr.instance!;
  stage.add(target);
  // Some tests strip the target of its handlers to make it deaf to taps, so it gets a fresh one
  // here.
  target.offAll();
  bindClickEvent(target, manager, () => {});
});

// A streak of 2 out of 5 does not meet `onCanFight:1`. The checker looks again when the event
// comes, not when the number changes, hence the `emit`.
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
  // With 10_001 done the guide 10002 is due and its stage fits, so it is the earlier skip alone
  // that holds it back.
  arrive({ stage: 2 }, 10_001);
  expect(manager.isGuiding).toBe(false);
  app.emit(GameEvent.evt_loginSucc);
  clock.advance(SECOND);
  tap(500, 900);
  // The step of 10002 has no `canSkip`, so the same tap that ended the first guide leaves this one
  // standing.
  expect(manager.isGuiding).toBe(true);
});

// Corners stand 6 pixels outside the button on every side: 180 by 72 gives 192 by 84. The button
// of 200 pixels around x = 100 begins at the screen's left edge, so only the right side gains its
// 6, which makes 206.
test.each([
  ['a wide button has corners around it, as large as itself', 180, 72, [192, 84], 0],
  ['on a tall display, too, where the stage begins further down', 180, 72, [192, 84], 120],
  ['at the edge of the screen they end there', 200, 72, [206, 84], 0],
  ['a round button has a circle, as large as the hole', 80, 80, [126, 126], 0],
  ['a high one, which a circle would lie across, has corners', 120, 150, [132, 162], 0],
])('%s', (_what, width, height, size, above) => {
  stage.y = above;
  target.setSize(width, height);
  target.moveTo(TARGET.x - width / 2, TARGET.y - height / 2);
  arrive();
  // The mark is found as the first visible picture in the layers on the stage, and is measured
  // after target and stage have been put back.
  const mark = stage.children
    .flatMap(({ children }) => children)
    .find((node) => node instanceof Picture && node.visible)!;
  target.setSize(40, 40);
  target.moveTo(TARGET.x - 20, TARGET.y - 20);
  stage.y = 0;
  expect([mark.width, mark.height]).toEqual(size);
});

test('a guide that a lost link has ended no longer holds up others', () => {
  arrive();
  expect(manager.m_inGuide).toBe(true);
  // The login now reports more progress than the running guide 10000. The next one, 10002, needs
  // stage 2 while the story is at 1, so nothing new begins and both flags must be down.
  user.done = 10_001;
  app.emit(GameEvent.evt_loginSucc);
  expect([manager.isGuiding, manager.m_inGuide]).toEqual([false, false]);
});

// The number is the last guide done, so the cases run 10001, whose step has `openNew`, and 10002.
// The first gets no screen for nine seconds, the second three taps that nothing answers.
test.each([
  ['a screen that never comes', 10_000, () => clock.advance(9 * SECOND)],
  ['a target that does not answer', 10_001, () => [1, 2, 3].forEach(answer)],
])('%s frees the player, and the guide comes again in the field', (_what, done, wait) => {
  target.offAll();
  arrive({ stage: 2 }, done);
  expect(manager.isGuiding).toBe(true);
  wait();
  // `done` must not move: the guide was given up, not answered, and that is why it can come back.
  expect([manager.isGuiding, user.done]).toEqual([false, done]);
  clock.advance(11 * SECOND);
  expect(manager.isGuiding).toBe(true);
  manager.end(done, true);
  arrive({}, done);
  expect(manager.isGuiding).toBe(true);
});

test('a screen that is slow to load is waited for, until its loading has failed', () => {
  let fail = (): void => {};
  // Holds back the next load alone. Calling `fail` hands `undefined` to whoever waits, as a load
  // without a result does.
  vi.spyOn(files, 'load').mockImplementationOnce((_path, done) => void (fail = () => done?.(undefined)));
  arrive({ stage: 2 }, 10_000);
  scenes.open('zel/Slow.scene');
  // Thirty seconds are far more than the nine that end a guide when nothing is loading; those
  // begin to count once the load has failed.
  clock.advance(30 * SECOND);
  expect(manager.isGuiding).toBe(true);
  fail();
  clock.advance(9 * SECOND);
  expect(manager.isGuiding).toBe(false);
});

test('no guide begins while a dialog is on its way', () => {
  let fail = (): void => {};
  vi.spyOn(files, 'load').mockImplementationOnce((_path, done) => void (fail = () => done?.(undefined)));
  // The dialog is asked for before the player arrives, so its load is already pending when the
  // guide would begin.
  dialogs.open('zel/Slow.scene');
  arrive();
  clock.advance(6 * SECOND);
  expect(manager.isGuiding).toBe(false);
  fail();
  clock.advance(SECOND);
  expect(manager.isGuiding).toBe(true);
});

// The same three taps on a deaf target end a guide when nothing lies above it. Here the indicator
// takes them, and they must not count as failed answers.
test('taps that an indicator swallows do not end the guide', () => {
  arrive({ stage: 2 }, 10_001);
  target.offAll();
  const indicator = Object.assign(new BaseDialog(), { isIndicator: true });
  dialogs.show(indicator);
  [1, 2, 3].forEach(answer);
  dialogs.close(indicator);
  expect(manager.isGuiding).toBe(true);
});

// At stage 3 the guides 10001 and 10002 are passed over. 10003 may begin, as 3 is beyond its stage
// 2, but its step names no position, so it is done at once and `done` ends at 10_003 in both
// cases.
test.each([
  ['to a boss', 10_001],
  ['to what went with a boss', 10_000],
])(
  'a guide %s that has fallen is left out, and a step without anything to tap ends at once',
  (_what, done) => {
    arrive({ stage: 3 }, done);
    expect([user.done, manager.isGuiding]).toEqual([10_003, false]);
  },
);

// The player's stage and streak already fit here, so the cover is the one thing that delays the
// guide, even for five seconds.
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
  // The first call only sets the level to count from. The second then queues 21 and 22, every
  // level passed on the way.
  introducer.reach(20);
  introducer.reach(22);
  clock.advance(3 * SECOND);
  expect(manager.isGuiding).toBe(false);
  user.done = 10_006;
  // While the tutorial was forced, the introducer gave up without setting a new timer. It needs an
  // event to look again, and then 1.5 quiet seconds, which the two seconds below cover.
  app.emit(GameEvent.evt_noDialog);
  clock.advance(2 * SECOND);
  expect(manager.isGuiding).toBe(true);
  answer();
  expect([manager.isGuiding, user.done]).toEqual([false, 1_000_021]);
  // The next one comes by itself, and goes when nobody answers.
  clock.advance(2 * SECOND);
  expect(manager.isGuiding).toBe(true);
  clock.advance(20 * SECOND);
  expect([manager.isGuiding, user.done]).toEqual([false, 1_000_022]);
});

test('a button that does not show holds up no other, and is introduced once when it does', () => {
  const other = stage.add(new StageNode());
  other.setSize(40, 40);
  other.moveTo(280, 480);
  bindClickEvent(other, manager, () => {});
  // Moves the second introduction to the middle of `other`, so each of the two has its own button
  // and can be told apart by who is showing.
  useTables({ c_guide: { ...rows, '1000022_0': { ...rows['1000022_0'], position: '300,500' } } as never });
  user.done = 10_006;
  target.visible = false;
  manager.introducer.reach(20);
  manager.introducer.reach(22);
  const told: [isGuiding: boolean, done: number][] = [];
  const look = (x: number, y: number): void => {
    app.emit(GameEvent.evt_noDialog);
    clock.advance(2 * SECOND);
    // Read before the tap, since an answered introduction is over by the time `tap` returns.
    const { isGuiding } = manager;
    tap(x, y);
    told.push([isGuiding, user.done]);
  };
  look(300, 500);
  look(300, 500);
  target.visible = true;
  look(TARGET.x, TARGET.y);
  look(TARGET.x, TARGET.y);
  other.destroy();
  // With the target hidden, 1000022 goes first although 1000021 is ahead in the queue. The second
  // look finds nothing to show, the third brings 1000021 once its button is visible, and the
  // fourth proves that neither is repeated.
  expect(told).toEqual([
    [true, 1_000_022],
    [false, 1_000_022],
    [true, 1_000_021],
    [false, 1_000_021],
  ]);
});

// The words come after 1500 milliseconds of quiet, so at 1700 they have stood for 200 and at 2500
// for a whole second.
test.each([
  ['while its circle shrinks', 1700],
  ['once it stands', 2500],
])(
  'a tap beside an introduced button does what it means, %s, and ends the introduction for good',
  (_when, ms) => {
    const other = stage.add(new StageNode());
    const click = vi.fn();
    other.setSize(40, 40);
    other.moveTo(480, 880);
    other.on('click', undefined, click);
    user.done = 10_006;
    manager.introducer.reach(20);
    manager.introducer.reach(21);
    clock.advance(ms);
    expect(manager.isGuiding).toBe(true);
    tap(500, 900);
    other.destroy();
    // Unlike in the tutorial, the tap gets through to the button under it. `done` stays at 10_006,
    // as the introduction was not answered, yet it has left the queue, and coming back to the
    // field does not revive it.
    expect([click.mock.calls.length, manager.isGuiding, user.done]).toEqual([1, false, 10_006]);
    app.emit(GameEvent.evt_topView);
    clock.advance(5 * SECOND);
    expect(manager.isGuiding).toBe(false);
  },
);

// Counted from 1500, the words have stood for 400 milliseconds in the first case and for 3000 in
// the second; the limit for having read them is 2000.
test.each([
  ['before anybody has read it comes again', 1900, true],
  ['later is over for good', 4500, false],
])('an introduction that a window covers goes at once, and %s', (_what, ms, isAgain) => {
  user.done = 10_006;
  manager.introducer.reach(20);
  manager.introducer.reach(21);
  clock.advance(ms);
  expect(manager.isGuiding).toBe(true);
  const reward = new BaseDialog();
  dialogs.show(reward);
  // The introducer looks every 100 milliseconds whether the field is still free, so 200 are enough
  // for it to notice the window.
  clock.advance(200);
  expect([manager.isGuiding, mask()]).toEqual([false, undefined]);
  dialogs.close(reward);
  app.emit(GameEvent.evt_noDialog);
  clock.advance(3 * SECOND);
  expect(manager.isGuiding).toBe(isAgain);
});

// In the second case the words have stood for 4500 milliseconds, more than the 2000 that end them
// when a window comes. Leaving the page is different: they return all the same.
test.each([
  ['leaves at once', 2000],
  ['has read half of it', 6000],
])('an introduction comes again for a player who %s and then does not see the page', (_what, ms) => {
  user.done = 10_006;
  manager.introducer.reach(20);
  manager.introducer.reach(21);
  clock.advance(ms);
  const before = manager.isGuiding;
  viewer.seesPage = false;
  clock.advance(60 * SECOND, 100);
  // Nothing holds up what goes on meanwhile.
  const away = [manager.m_inGuide, mask()];
  viewer.seesPage = true;
  clock.advance(4 * SECOND);
  const back = manager.isGuiding;
  // After the return, 1.5 quiet seconds pass before the words show, so by now they have stood for
  // about 7.5 of their 8 seconds. Had the time before the absence been counted, the second case
  // would be over already.
  clock.advance(5 * SECOND);
  const later = manager.isGuiding;
  clock.advance(20 * SECOND);
  expect([before, away, back, later]).toEqual([true, [false, undefined], true, true]);
  expect([manager.isGuiding, user.done]).toEqual([false, 1_000_021]);
});

test('words of the tutorial wait for a player who does not see the page', () => {
  useLayouts();
  // The layout names its class by this string, so the dialog can be built as an `NpcGuide` only
  // once that is registered.
  classes.add('runtime.NpcGuide', NpcGuide);
  useTables({
    c_guide: {
      ...rows,
      '10000_0': { ...step, talk: 7, talkType: '1,1', lastTime: 8 },
      '10000_1': step,
    } as never,
  });
  arrive();
  clock.advance(4 * SECOND);
  viewer.seesPage = false;
  clock.advance(60 * SECOND);
  viewer.seesPage = true;
  const isSaid = (): boolean[] => [manager.says(7), partOf(dialogs, 'm_txt_Talk') !== undefined];
  // About four of the eight seconds had passed before the player left. The words are still there
  // seven seconds after the return and gone after nine, so the countdown starts afresh.
  clock.advance(7 * SECOND);
  expect(isSaid()).toEqual([true, true]);
  clock.advance(2 * SECOND);
  expect(isSaid()).toEqual([false, false]);
  // The talk running out only ends the first step; the second one still wants its tap before the
  // guide counts as done.
  answer();
  expect(user.done).toBe(10_000);
});

// In the first case the tap takes the waiting introduction out of the queue; in the second it
// comes before level 21, which then queues nothing. `Employ` is among the buttons that show before
// their feature opens, and it is still locked here, so tapping it does not count.
test.each([
  ['is not told of it', 21, 'Task', false],
  ['long ago is not told of it either', 20, 'Task', false],
  ['is told when more than a first look is open to him', 20, 'Employ', true],
])('whoever has found a button by himself %s', (_what, level, name, isTold) => {
  user.done = 10_006;
  target.name = name;
  // The introducer ignores taps on anything outside the field's columns, so the target has to
  // belong to one.
  fieldColumns.lift('left', target);
  manager.introducer.reach(20);
  manager.introducer.reach(level);
  answer();
  manager.introducer.reach(21);
  clock.advance(5 * SECOND);
  target.name = '';
  expect(manager.isGuiding).toBe(isTold);
});

// Both rows look alike to the player, but the one begun by `manager.start` is not the
// introducer's, so `isShowing` is false for it. The report then closes itself, and the guide goes
// on.
test.each([
  ['covers an introduction', () => manager.introducer.reach(21), true],
  ['gives way to a guide', () => manager.start(1_000_022), false],
])('the report of the time away %s', (_what, begin, stays) => {
  useLayouts();
  user.done = 10_006;
  manager.introducer.reach(20);
  begin();
  clock.advance(2 * SECOND);
  expect(manager.isGuiding).toBe(true);
  const report = new OfflineGain();
  dialogs.show(report, false, { offlineTime: 0 });
  clock.advance(SECOND);
  // Exactly one of the two is left in either case: a destroyed report means a running guide, and
  // the other way round.
  expect([report.destroyed, manager.isGuiding]).toEqual([!stays, !stays]);
  dialogs.close(report);
});

test('whoever is led out of a page in the middle of the tutorial still gets the rest of it', () => {
  arrive({ stage: 2 }, 10_000);
  manager.end(10_001, true);
  // This guide lies outside the tutorial's chain. Were its id kept as progress, 1_000_021 would be
  // above 10_006 and the rest of the tutorial would be lost.
  manager.start(1_000_021);
  clock.advance(SECOND);
  answer();
  expect([manager.isGuiding, user.done]).toEqual([false, 10_000]);
});

/** What a step of the shipped guides says, as it shows. */
function saying(id: string): { step: GuideStep; bubble: GuideTips; done: () => void } {
  const rows = rowsOf('c_guide').map((row) => [row.id, row]);
  useTables({ c_guide: Object.fromEntries(rows) });
  const step = getGuideInfo(id.split('_')[0])!.steps.find((one) => one.id === id)!;
  const layers = new GuideLayers();
  layers.attach();
  // Without the animation the circle has its final size at once, so nothing is measured while it
  // still shrinks.
  layers.aim({ ...step, showCircleAni: false }, () => {});
  layers.say(step);
  const bubble = stage.children
    .flatMap(({ children }) => children)
    .find((node) => node instanceof GuideTips)!;
  // The caller has to run `done` after measuring, or the layers stay on the stage for whatever
  // comes next.
  return { step, bubble, done: () => layers.detach() };
}

interface Area {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

/**
 * Both corners are converted to the stage, so the scale and place of all parents are included.
 */
function areaOf(node: StageNode): Area {
  const { x: left, y: top } = node.toStage({ x: 0, y: 0 });
  const { x: right, y: bottom } = node.toStage({ x: node.width, y: node.height });
  return { left, top, right, bottom };
}

/**
 * Edges that merely touch do not overlap: an area ending at 150 and one beginning at 150 are
 * apart.
 */
const overlap = (a: Area, b: Area): boolean =>
  a.left < b.right && b.left < a.right && a.top < b.bottom && b.top < a.bottom;

test('every bubble stands on the screen, beside its circle, and its tip points there', () => {
  useLayouts();
  const steps = rowsOf('c_guide').filter(({ talkType }) => talkType?.startsWith('0,'));
  const wrong = steps.filter(({ id }) => {
    const { step, bubble, done } = saying(String(id));
    const { x, y, radius } = step;
    const paper = areaOf(bubble.m_grp_Info1);
    const { m_img_Arrow: tip } = bubble;
    const at = tip.toStage({ x: tip.width / 2, y: 0 }).x;
    const isInside = paper.left >= 0 && paper.right <= 640 && paper.top >= 0 && paper.bottom <= 1136;
    const circle = { left: x - radius, right: x + radius, top: y - radius, bottom: y + radius };
    done();
    return (
      !isInside || overlap(paper, circle) || (hasPlace(step) && tip.visible && Math.abs(at - x) > radius)
    );
  });
  // Without this an empty list of steps would let the test pass with nothing checked.
  expect(steps.length).toBeGreaterThan(25);
  expect(wrong).toEqual([]);
});

// Pages inside the pets' that no words lie on.
for (const page of ['runtime.PetShow', 'runtime.PetCompose']) classes.add(page, BaseView);

/** As if all numbers, names and conditions had come. */
function fillIn(node: StageNode): void {
  // Text that the layout already has is kept. Empty labels would take up no visible room, and
  // words lying over them would go unnoticed.
  if (node instanceof Label) node.text ||= node.wordWrap ? '123456789012\n123456789012' : '123456789012';
  node.children.forEach(fillIn);
}

const forge = (): StageNode => {
  const page = new ForgeMainUI();
  page.m_stk_Oper.add(new ForgeStrengthUI());
  return page;
};

function nothingWorn(): StageNode {
  const dialog = new EquipChooseUI();
  new WornAbove(dialog).hide();
  return dialog;
}

// Each row names a shipped step, the screen it speaks over, and the parts that its words must not
// touch, by name or member. A part that cannot be found makes `areaOf` throw, so a renamed one
// does not slip through.
test.each<[step: string, screen: () => StageNode, free: string[]]>([
  ['10003_3', nothingWorn, ['m_txt_Title']],
  ['10005_1', () => new UnlockAliceUI(), ['m_txt_Word', 'm_btn_Sure1']],
  // With long frames it has not begun to fade in.
  ['10005_1', () => Object.assign(new UnlockAliceUI(), { alpha: 0 }), ['m_txt_Word', 'm_btn_Sure1']],
  ['10005_2', () => new UnlockJobUI(), ['m_txt_Info', 'm_btn_Unlock']],
  [
    '10120_0',
    forge,
    ['m_equip3', 'm_equip8', 'm_grp_Gold', 'm_txt_CurPro', 'm_txt_NextPro', 'm_grp_Cost', 'm_btn_Strength'],
  ],
  ['10121_0', () => new RoleSkillUI(), ['m_txt_AllGold', 'm_txt_CostGold', 'm_btn_UpTen']],
  ['10122_0', () => new EquipSmeltUI(), ['m_txt_Title', 'Melting']],
  ['10123_0', () => new ShopPetUI(), ['m_txt_ItemNum1', 'm_txt_ItemNum2', 'm_img_GanZi', 'm_ckb_Ten']],
  ['10126_0', () => new PetMainUI(), ['m_tab_Pet']],
  ['10138_0', () => new FairyMainUI(), ['m_txt_WingName', 'm_txt_NumTears', 'm_txt_Combat', 'm_btn_Active']],
  ['10139_0', () => new TitleMenuUI(), ['m_txt_Title', 'Back']],
])('the words of step %s leave tabs, prices, titles and buttons free', (id, make, free) => {
  useLayouts();
  const screen = make();
  // The screen has to stand there and be filled before `saying` runs, for the words look for their
  // place among what is already to be read.
  if (screen instanceof BaseDialog) dialogs.show(screen);
  else scenes.add(screen);
  fillIn(screen);
  clock.advance(SECOND);
  const { bubble, done } = saying(id);
  const paper = areaOf(bubble.m_grp_Info1);
  const parts = free.map((name) => partOf(screen, name)!);
  const covered = free.filter((_name, i) => overlap(paper, areaOf(parts[i])));
  done();
  screen.destroy();
  expect(covered).toEqual([]);
});

test.each([
  ['right below them has their tip', [], true],
  ['behind a price has none, for it would point at that', [{ top: 850, bottom: 920 }], false],
])('a button %s', (_what, between, touches) => {
  const words = { left: 150, right: 450, top: 884, bottom: 940 };
  const button = { left: 150, right: 490, top: 940, bottom: 1030 };
  const menu = { top: 1052, bottom: 1136 };
  const taken = [button, ...[menu, ...between].map((area) => ({ left: 0, right: 640, ...area }))];
  const place = findRoom(
    { paper: words, isBelow: false, target: button, top: 0 },
    taken.map((area) => ({ ...area, weight: 1 })),
  );
  expect(place?.touches).toBe(touches);
});

// From the button's middle at 320, words 280 wide begin between 68 and 292 and cover the number in
// every case. Pointing 50 to the left allows a left edge of 270 - 252 = 18, and they end at 298,
// just where the number begins.
test('words over a wide button point beside its middle rather than cover a number there', () => {
  const button = { left: 150, right: 490, top: 1010, bottom: 1100 };
  const number = { left: 298, right: 342, top: 922, bottom: 958, weight: 0.7 };
  const paper = { left: 200, right: 480, top: 940, bottom: 990 };
  const place = findRoom({ paper, isBelow: false, target: button, top: 0 }, [
    { ...button, weight: 1 },
    number,
  ])!;
  expect(place.touches).toBe(true);
  expect(place.left >= number.right || place.left + 280 <= number.left).toBe(true);
  // 320 is the middle of the button, and `aside` is counted from there; the tip must still lie
  // under the paper.
  const tip = 320 + place.aside;
  expect(tip > place.left && tip < place.left + 280).toBe(true);
});
