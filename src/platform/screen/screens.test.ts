/*
 * Runs dialogs and scenes through their whole life: opening by address or by hand, stacking,
 * closing, and the taps that come just before or after. The tests share one stage, pointer, clock
 * and pair of layers, so whatever a test changes there has to be put back or run out before the
 * next. Time moves by explicit clock calls, which makes the expected milliseconds exact. The two
 * small classes below write their hooks into a common log, whose order is what several tests
 * compare.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../clock/Clock';
import { faults } from '../clock/guard';
import { files } from '../files/Files';
import { pointer } from '../input/Pointer';
import { classes } from '../layout/ClassRegistry';
import { StageNode } from '../node/StageNode';
import { stage } from '../stage/Stage';
import { MemoryFiles, settle } from '../testing/MemoryFiles';
import { BaseDialog } from './BaseDialog';
import { BaseView } from './BaseView';
import { dialogs } from './dialogs';
import { scenes } from './scenes';

let log: string[];

class Box extends BaseDialog {
  /**
   * A plain field is right here, since it is built after the base constructor and no
   * createChildren of this class fills it earlier.
   */
  button = this.add(new StageNode());

  constructor(name = 'box') {
    super();
    this.name = name;
    this.setSize(400, 200);
    this.button.setSize(400, 50);
    this.button.mouseEnabled = true;
  }

  override onOpened(params?: unknown): void {
    log.push(`${this.name} opened ${String(params)}`);
  }
  override onDisable(): void {
    log.push(`${this.name} leaves`);
  }
  override onClosed(kind: string): void {
    log.push(`${this.name} closed by "${kind}"`);
  }
  /**
   * Names the topmost dialog at this moment, which shows that the one being destroyed has already
   * left the list.
   */
  override onDestroy(): void {
    log.push(`${this.name} gone, then ${dialogs.topmost?.name}`);
  }
}

class Page extends BaseView {
  override onAwake(): void {
    log.push('awake');
  }
  override onEnable(): void {
    log.push('enable');
  }
  override onOpened(params?: unknown): void {
    log.push(`opened ${String(params)}`);
  }
}

classes.add('runtime.Page', Page);
classes.add('runtime.Box', Box);
files.put('zel/Page.json', { type: 'View', props: { runtime: 'runtime.Page' } });
files.put('zel/Box.json', { type: 'Dialog', props: { runtime: 'runtime.Box' } });

/**
 * Press and release fall on the same moment, so the time of the press is the clock's present time.
 */
function tap(x: number, y: number): void {
  pointer.press(x, y);
  pointer.release(x, y);
}

// The log is emptied last, because closing the dialogs of the previous test still writes to it.
// Indicators survive closeAll, so a test that shows one closes it itself.
beforeEach(() => {
  dialogs.closeAll();
  dialogs.offAll();
  scenes.destroyChildren();
  log = [];
});

test('a tap that was aimed at a dialog hits nothing when the dialog has just gone by itself', () => {
  const below = new Box('below');
  const clicked = vi.fn();
  below.button.on('click', undefined, clicked);
  dialogs.show(below);
  // Read after the dialog was shown, since showing is what centres it. Ten further in lies on the
  // button, which fills the top 50.
  const { x, y } = below;
  const top = new Box('top');
  dialogs.show(top);
  clock.advance(1000);
  top.expire();
  expect(dialogs.topmost).toBe(below);
  tap(x + 10, y + 10);
  expect(clicked).not.toHaveBeenCalled();
  // The catcher lies over everything for 500 ms after the expiry, so 600 is enough for it to have
  // gone.
  clock.advance(600);
  tap(x + 10, y + 10);
  expect(clicked).toHaveBeenCalledOnce();
});

// The patch ends at 1000 at first, and each tap on it moves the end to 700 after that tap if this
// is later. Taps at 400, 800 and 1400 give 1100, 1500 and 2100, so the one at 2000 is still
// caught. A tap at 100 would give 800, and 1000 stays. Tapping on and on stops helping at 3000,
// the limit in all.
test.each<[what: string, taps: readonly number[], through: readonly number[]]>([
  ['what lies behind it hears no hasty taps', [400, 800, 1400, 2000], []],
  ['one that follows at once does not shorten the rest', [100, 900], []],
  ['a tap after a moment gets through', [400, 1200], [1200]],
  ['whoever taps on and on gets through in the end', [600, 1200, 1800, 2400, 3000, 3600], [3000, 3600]],
])('where a tap has closed a dialog, %s', (_what, taps, through) => {
  stage.setScreen(640, 1336);
  stage.scaleMode = 'fixedauto';
  stage.y = 200;
  dialogs.coverFrom(-200);
  const heard: number[] = [];
  const page = scenes.add(new Page());
  page.setSize(640, 1136);
  const top = new Box();
  top.button.on('click', undefined, () => top.closeTapped());
  dialogs.show(top);
  const start = clock.now;
  // The dialog layer starts at the top of the screen, where the box is centred at 568. Its button
  // reaches to 618, so 600 hits it.
  tap(320, 600);
  page.on('click', undefined, () => heard.push(clock.now - start));
  // The patch is 80 wide and reaches from 280 to 360, so a tap at 370 is heard even in the same
  // moment.
  tap(370, 600);
  expect(heard).toEqual([0]);
  for (const at of taps) {
    clock.advance(start + at - clock.now);
    // What opens above for a moment takes taps as well.
    const above = new Box();
    // The tap at 600 must lengthen the patch although a dialog now lies above it. Without that the
    // patch would end at 1000, and the tap at 1200 would get through.
    if (at === 600) dialogs.show(above);
    tap(323, 597);
    above.close();
  }
  expect([top.destroyed, heard.slice(1)]).toEqual([true, through]);
  stage.setScreen(640, 1136);
  stage.y = 0;
  dialogs.coverFrom(0);
  // Lets the patch run out, or it would swallow taps of the next tests on this spot.
  clock.advance(3000);
});

// The patch is laid after the tap at 900, and taps 900 apart keep it there, for each gives it
// another 1000 with no limit in all. The last one at 6300 moves its end to 7300, when a tap is
// heard again.
test('where much would be taken a finger is heard when it has rested, and at once if it has already', () => {
  const page = scenes.add(new Page());
  page.setSize(640, 1136);
  const heard: number[] = [];
  const start = clock.now;
  page.on('click', undefined, () => heard.push(clock.now - start));
  for (let at = 0; at <= 6300; at += 900) {
    clock.advance(start + at - clock.now);
    // A thumb's taps spread.
    tap(at > 900 ? 380 : 320, 600);
    if (at === 900) dialogs.coverUntilRest();
  }
  clock.advance(1000);
  tap(320, 600);
  clock.advance(1000);
  // Lays nothing, as the last press was 1000 ago and the rest is counted from there. The second
  // call follows a fresh press and does cover the spot, until the tap at 500 removes the patch.
  dialogs.coverUntilRest();
  tap(320, 600);
  dialogs.coverUntilRest();
  tap(320, 600);
  // A tap elsewhere is heard, and after it all are.
  tap(500, 600);
  tap(320, 600);
  expect(heard).toEqual([0, 900, 7300, 8300, 8300, 8300]);
});

// This patch reaches 80 to each side and lasts 500 after it is laid and after each tap on it. Taps
// at 250 and 500 move its end to 750 and 1000, so the one at 900 is caught. A single tap at 600
// comes after the end.
test.each<[what: string, x: number, taps: readonly number[], through: readonly number[]]>([
  ['quick taps are not heard', 380, [250, 500, 900], []],
  ['one elsewhere is', 500, [200], [200]],
  ['a calm one on the same spot is', 320, [600], [600]],
])('where a question has opened under a finger, %s', (_what, x, taps, through) => {
  tap(320, 600);
  const question = new Box();
  question.setSize(640, 1136);
  question.mouseEnabled = true;
  const heard: number[] = [];
  const start = clock.now;
  question.on('click', undefined, () => heard.push(clock.now - start));
  dialogs.show(question);
  // Laid after the question is shown, so that the patch lies above it. Its place is that of the
  // last press, at 320.
  dialogs.coverFinger('brief');
  for (const at of taps) {
    clock.advance(start + at - clock.now);
    tap(x, 600);
  }
  expect(heard).toEqual(through);
  clock.advance(3000);
});

test('a dialog closes in one call: off the stage, told, destroyed, then reported', () => {
  dialogs.on('closed', undefined, () => log.push(`${dialogs.count} left`));
  dialogs.show(new Box('below'), false, 1);
  const top = new Box('top');
  dialogs.show(top);
  log = [];
  top.close('sure');
  expect(log).toEqual(['top leaves', 'top closed by "sure"', 'top gone, then below', '1 left']);
  expect(top.destroyed).toBe(true);
});

// The set of open dialogs is taken when toClose is called, not when its result runs, so the later
// dialog is not in it.
test('a late answer closes what was open when it was asked for, and nothing that has opened since', () => {
  const asked = new Box('asked');
  dialogs.show(asked);
  const close = dialogs.toClose();
  const result = new Box('result');
  dialogs.show(result);
  close();
  expect([asked.destroyed, dialogs.all]).toEqual([true, [result]]);
  result.close();
});

test('closing all goes from the top down and spares what opens meanwhile and the indicators', () => {
  const indicator = new Box('waiting');
  indicator.isIndicator = true;
  const first = new Box('first');
  // Opens a dialog in the middle of closeAll. The dialogs to close were listed before the first
  // one went, so this one is left alone.
  first.onClosed = () => dialogs.show(new Box('late'));
  dialogs.show(first);
  dialogs.show(indicator);
  dialogs.show(new Box('second'));
  log = [];
  dialogs.closeAll();
  expect(log.filter((line) => line.endsWith('leaves'))).toEqual(['second leaves', 'first leaves']);
  expect([dialogs.count, dialogs.topmost?.name]).toEqual([2, 'late']);
  // An indicator is taken off the stage but not destroyed, so that it can be shown again.
  indicator.close();
  expect([indicator.destroyed, dialogs.count]).toEqual([false, 1]);
});

test('a group closes alone', () => {
  const boxes = ['a', 'b', 'a'].map((group) => Object.assign(new Box(), { group }));
  for (const box of boxes) dialogs.show(box);
  dialogs.closeGroup('a');
  expect(boxes.map((box) => box.destroyed)).toEqual([true, false, true]);
});

// Showing goes on after onOpened returns, so it has to cope with a dialog that has left the stage
// by then. Either way of ending reports "closed" once, which makes two lines in all.
test('a dialog may close or destroy itself while it opens', () => {
  dialogs.on('closed', undefined, () => log.push('closed'));
  for (const end of ['close', 'destroy'] as const) {
    const box = new Box();
    box.onOpened = () => box[end]();
    dialogs.show(box);
    expect([box.destroyed, dialogs.count]).toEqual([true, 0]);
  }
  expect(log.filter((line) => line === 'closed')).toHaveLength(2);
});

// The names are compared exactly, so those with a capital close nothing. The button's own listener
// runs first and still finds both dialogs open. Only the dialog around the button closes, with the
// button's name as its kind.
test.each(['close', 'cancel', 'sure', 'yes', 'ok', 'Sure', 'OK', 'Close'])('a tap on "%s"', (name) => {
  const box = new Box();
  const heard: string[] = [];
  box.button.name = name;
  box.button.on('click', undefined, () => heard.push(`clicked while ${dialogs.count} open`));
  dialogs.show(new Box('below'));
  dialogs.show(box);
  tap(320, 490);
  expect(heard).toEqual(['clicked while 2 open']);
  expect(dialogs.topmost?.name).toBe(name === name.toLowerCase() ? 'below' : 'box');
  expect(log.includes(`box closed by "${name}"`)).toBe(name === name.toLowerCase());
});

test('one veil lies under the topmost modal dialog and takes the taps beside it', () => {
  const page = new Page();
  page.setSize(640, 1136);
  page.on('click', undefined, () => log.push('page clicked'));
  scenes.show(page);
  const [modal, plain] = [new Box('modal'), new Box('plain')];
  modal.isModal = true;
  dialogs.show(modal);
  dialogs.show(plain);
  const names = (): string[] => dialogs.children.map((child) => child.name);
  expect(names()).toEqual(['veil', 'modal', 'plain']);
  plain.isModal = true;
  // Showing an open dialog again takes it off the list and puts it on top, which also places the
  // veil anew, now beneath this one.
  dialogs.show(plain);
  expect(names()).toEqual(['modal', 'veil', 'plain']);
  plain.close();
  // Lies beside both dialogs, so the veil under the remaining modal one gets this tap.
  tap(5, 5);
  expect(log).not.toContain('page clicked');
  modal.close();
  tap(5, 5);
  expect(log).toContain('page clicked');
});

// A node outside all dialogs has place -1, and so is hidden as soon as a modal dialog is open.
// With just an indicator above, the topmost modal place is -1 as well, and nothing is hidden or
// covered.
test('what lies under a modal dialog is not drawn, and out of reach, unless that one only waits', () => {
  const [below, top, waiting] = [new Box('below'), new Box('top'), new Box('waiting')];
  const fields = [stage, below, top].map((parent) => parent.add(new StageNode()));
  const covered = (): string[] => dialogs.all.filter((box) => box.isCovered).map(({ name }) => name);
  const hidden = (): boolean[] => fields.map((field) => dialogs.hides(field));
  top.isModal = waiting.isModal = waiting.isIndicator = true;
  dialogs.show(below);
  dialogs.show(waiting);
  expect([covered(), hidden()]).toEqual([[], [false, false, false]]);
  waiting.close();
  dialogs.show(top);
  expect([covered(), hidden()]).toEqual([['below'], [true, true, false]]);
  // Now the modal dialog is the lower one, at place 0, and nothing lies beneath it.
  dialogs.show(below);
  expect(covered()).toEqual([]);
  dialogs.show(top);
  top.close();
  expect(covered()).toEqual([]);
});

test('dialogs stand in the middle of the whole screen, also above the stage', () => {
  stage.setScreen(640, 1336);
  stage.scaleMode = 'fixedauto';
  stage.y = 200;
  dialogs.coverFrom(-200);
  const box = new Box();
  dialogs.show(box);
  // The layer reaches from -200 over 1336, so a box 200 high stands at 568 in it. Back at 1136 it
  // moves to 468 without being shown again, because centring is kept as a rule and not as a
  // position.
  expect([dialogs.y, dialogs.height, box.x, box.y]).toEqual([-200, 1336, 120, 568]);
  stage.setScreen(640, 1136);
  stage.y = 0;
  dialogs.coverFrom(0);
  expect(box.y).toBe(468);
});

test('opened by address, a screen wakes before it hears its parameters, on a later frame', () => {
  scenes.open('zel/Page.scene', false, 7, (page) => log.push(`done ${page?.url}`));
  dialogs.open('zel/Box', false, 8, (box) => log.push(`done ${box?.url}`));
  // Both layouts are at hand already, yet nothing has run: callers can count on open returning
  // before any hook or callback.
  expect(log).toEqual([]);
  clock.step(16);
  expect(log).toEqual(['awake', 'enable', 'opened 7', 'done zel/Page.scene', 'box opened 8', 'done zel/Box']);
  scenes.close('zel/Page.scene');
  expect(scenes.children).toEqual([]);
});

test('who taps twice before a dialog has come gets it once, and later again', async () => {
  const layout = { type: 'Dialog', props: { runtime: 'runtime.Box' } };
  const source = new MemoryFiles({ 'zel/Slow.json': layout });
  files.source = source;
  source.hold('zel/Slow.json');
  const openAll = async (): Promise<number> => {
    // Two records with the same id make one order, and the other id a second one.
    for (const id of [1, 1, 2]) dialogs.open('zel/Slow.scene', false, { id });
    for (let tap = 0; tap < 2; tap++) dialogs.open('zel/Fails.scene');
    await settle();
    return dialogs.count;
  };
  expect(await openAll()).toBe(0);
  source.release('zel/Slow.json');
  // The first round's orders are still waiting when these come, so they merge with them: two
  // dialogs, not four. In the third round nothing waits any more, and two more open along with the
  // one that failed before.
  expect(await openAll()).toBe(2);
  files.put('zel/Fails.json', layout);
  expect(await openAll()).toBe(2 + 3);
});

test.each([
  ['Page', 'onAwake', scenes, Page],
  ['Page', 'onOpened', scenes, Page],
  ['Box', 'onOpened', dialogs, Box],
] as const)('a %s whose %s throws is reported and leaves nothing behind', (name, hook, layer, kind) => {
  const fault = new Error('unexpected value');
  const report = vi.spyOn(faults, 'report').mockImplementation(() => {});
  vi.spyOn(kind.prototype as Page, hook).mockImplementationOnce(() => {
    throw fault;
  });
  const done = vi.fn();
  layer.open(`zel/${name}.scene`, false, undefined, done);
  clock.step(16);
  // Reported exactly once, so taking the half-opened screen down again raises no further fault.
  // The caller still gets its answer, an undefined one.
  expect([done.mock.calls, report.mock.calls]).toEqual([[[undefined]], [[fault]]]);
  expect([layer.children, dialogs.count]).toEqual([[], 0]);
  vi.restoreAllMocks();
});

test('a layout opens after its pictures; one that is missing or of the wrong kind opens nothing', async () => {
  const source = new MemoryFiles({
    'zel/Late.json': { type: 'View', props: { name: 'late' }, loadList: ['prefab/a.prefab', 'ui/a.png'] },
    'ui/a.png': '',
  });
  files.source = source;
  source.hold('ui/a.png');
  const done: unknown[] = [];
  for (const url of ['zel/Late.scene', 'zel/Nothing.scene'])
    scenes.open(url, false, 1, (one) => done.push(one?.url));
  // This layout makes a view, which is no dialog. It is destroyed, and the caller hears undefined,
  // as for the missing file.
  dialogs.open('zel/Page.scene', false, undefined, (dialog) => done.push(dialog));
  await settle();
  expect(done).toEqual([undefined, undefined]);
  source.release('ui/a.png');
  await settle();
  expect(done[2]).toBe('zel/Late.scene');
  // The picture is asked for only after its layout has come. The prefab in the same list is not
  // fetched, nor is the page that was put among the files beforehand.
  expect(source.asked).toEqual(['zel/Late.json', 'zel/Nothing.json', 'ui/a.png']);
});

test('on a display a dialog grows into view about its middle, and only then', () => {
  stage.display = 'desktop';
  const box = new Box();
  box.isShowEffect = true;
  dialogs.show(box);
  // At 0.86 a width of 400 loses 56. Half of that on each side moves the left edge from 120 to
  // 148, so the middle stays in place.
  expect([box.scale, box.alpha, box.x]).toEqual([0.86, 0, 148]);
  clock.advance(220);
  expect([box.scale, box.alpha, box.x]).toEqual([1, 1, 120]);
  stage.display = 'none';
  dialogs.show(box);
  expect(box.scale).toBe(1);
});
