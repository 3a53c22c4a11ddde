/*
 * Drives pop-ups with a hand-moved clock and checks what lies on the stage. Messages go in through
 * `app.msgBox` or `presenters.gains`, reach the widgets that `usePopups` has installed, and are
 * then looked up among the stage's children by class. Stage, dialogs and clock are shared by the
 * tests, so before each one the dialogs are closed and five seconds pass, in which pop-ups of the
 * previous test can run out.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { StageNode } from '../../platform/node/StageNode';
import type { BaseDialog } from '../../platform/screen/BaseDialog';
import { dialogs } from '../../platform/screen/dialogs';
import { stage } from '../../platform/stage/Stage';
import { App } from '../../core/app/App';
import type { Message } from '../../core/app/Message';
import { Scene } from '../../core/screen/Scene';
import { GameEvent, msgType } from '../../defs/enums/app';
import { useLayouts } from '../testing/useLayouts';
import { useTables } from '../../rules/testing/useTables';
import { fitScreen } from '../../core/bridge/fitScreen';
import { platform } from '../../core/bridge/platform';
import { presenters } from '../../core/app/presenters';
import type { Label } from '../../platform/controls/Label';
import { CombatTip } from './CombatTip';
import { FlyMsg } from './FlyMsg';
import { GainsTip } from './GainsTip';
import { BossWarning } from '../banner/BossWarning';
import { GetItem } from './GetItem';
import { MsgBox } from './MsgBox';
import { usePopups } from './usePopups';

const app = new App();

beforeAll(() => {
  useLayouts();
  usePopups();
});

beforeEach(() => {
  dialogs.closeAll();
  clock.advance(5000);
});

/**
 * Looks at direct children of the stage only, in their order there, so a pop-up that went back to
 * its pool no longer counts.
 */
const shown = <T extends StageNode>(kind: new (...args: never[]) => T): T[] =>
  stage.children.filter((child): child is T => child instanceof kind);

/**
 * The message is spread last, so a caller can replace the default text. The box has to open during
 * the call, since the topmost dialog is read right after it.
 */
const ask = (message: Message): MsgBox => {
  app.msgBox({ type: msgType.confirm, text: 'Really?', ...message });
  return dialogs.topmost as MsgBox;
};

test('texts start 350 ms apart, lie over each other and go back to their pool', () => {
  for (const text of ['one', 'two', 'three']) app.msgBox(text);
  // The advances add up: the samples are taken at 0, 340, 360 and 710 ms, just around the starts
  // at 350 and 700 ms.
  const counts = [0, 340, 20, 350].map((ms) => {
    clock.advance(ms);
    return shown(FlyMsg).length;
  });
  expect(counts).toEqual([1, 1, 2, 3]);
  // Kept before the texts run out, because `toContain` below compares by identity: the new text
  // must be one of these very objects.
  const used = shown(FlyMsg);
  clock.advance(5000);
  expect(shown(FlyMsg)).toEqual([]);
  app.msgBox('again');
  expect(used).toContain(shown(FlyMsg)[0]);
});

const fit = (height: number): void => {
  stage.setScreen(640, height);
  fitScreen(platform, 0);
};
const headOfBox = (dialog: BaseDialog) => (dialog as MsgBox).m_grp_Info;
/**
 * This title is found by its wording among the dialog's direct children.
 */
const headOfRewards = ({ children }: BaseDialog) =>
  children.find((child) => (child as Label).text === '获得奖励')!;
const rewards: Message = { type: msgType.showRewards, rewardsInfo: { itemData: [] } };

test.each<[what: string, screen: number, message: Message, head: (dialog: BaseDialog) => StageNode]>([
  ['a question', 1136, { type: msgType.confirm }, headOfBox],
  ['what was won', 1136, rewards, headOfRewards],
  ['what was won, on a tall phone', 1422, rewards, headOfRewards],
])('a text that comes with %s flies above its title', (_what, screen, message, head) => {
  fit(screen);
  app.msgBox('done');
  app.msgBox(message);
  clock.advance(100);
  const [text] = shown(FlyMsg);
  const plate = text.children[0];
  const title = head(dialogs.topmost!);
  // Samples the flight at 400, 700, 1000, 1300 and 1600 ms after the text was asked for.
  for (let i = 0; i < 5; i++) {
    clock.advance(300);
    // Stage coordinates grow downwards, so the plate's lower edge needs a smaller y than the
    // title's upper edge.
    expect(plate.toStage({ x: 0, y: plate.height }).y).toBeLessThan(title.toStage({ x: 0, y: 0 }).y);
  }
  // The stage outlives the test, so the tall screen of the last case must not stay for later ones.
  fit(1136);
});

test('a rise of power counts up in steps and closes; a newer one does not disturb it', () => {
  app.msgBox({ type: msgType.combat, combatInfo: { curCombat: 1000, addCombat: 7 } });
  const [tip] = shown(CombatTip);
  // Read at 0, 180, 360 and 900 ms. The count begins at `curCombat` and ends at 1000 + 7.
  const texts = [0, 180, 180, 540].map((ms) => {
    clock.advance(ms, 10);
    return tip.m_txt_Combat.text;
  });
  expect(texts).toEqual(['1000', '1001', '1002', '1007']);
  app.msgBox({ type: msgType.combat, combatInfo: { curCombat: 1007, addCombat: 1 } });
  // The first tip is now 1690 ms old and the second 790 ms; 20 ms later only the first has closed.
  clock.advance(790, 10);
  expect(shown(CombatTip)).toHaveLength(2);
  clock.advance(20, 10);
  expect(shown(CombatTip)).toHaveLength(1);
});

test('gains of heroes take turns under the dialogs, add up while they wait, and keep no fly text waiting', () => {
  // Joins the texts of a card into one string; children without a text count as empty.
  const cards = (): string[] =>
    shown(GainsTip).map(({ children }) => children.map((child) => (child as Label).text ?? '').join(''));
  presenters.gains({ job: '剑士', rises: [['生命', 5]] });
  presenters.gains({ job: '法师', rises: [['生命', 1]] });
  presenters.gains({
    job: '法师',
    rises: [
      ['生命', 2],
      ['攻击', 4],
    ],
  });
  app.msgBox('not open');
  expect([cards(), shown(FlyMsg).length]).toEqual([['剑士生命+5'], 1]);
  expect(shown(GainsTip)[0].zOrder).toBeLessThan(dialogs.zOrder);
  // One card has had its turn. The two waiting gains of the second hero have become one card: 1 +
  // 2 for the first property, and 4 for the one that only the later call brought.
  clock.advance(2000);
  expect(cards()).toEqual(['法师生命+3攻击+4']);
  clock.advance(2000);
  expect(cards()).toEqual([]);
});

test('what a level has brought waits until no page shows, and lets what a piece has brought pass', () => {
  const jobs = (): string[] => shown(GainsTip).map(({ children }) => (children[1] as Label).text);
  // Five properties in one call wait for the page to close, while the first two of them alone are
  // shown over it.
  const rises = ['生命', '攻击', '物防', '法防', '命中'].map((label) => [label, 9] as const);
  vi.spyOn(Scene, 'isPageOpen', 'get').mockReturnValue(true);
  presenters.gains({ job: '剑士', rises });
  presenters.gains({ job: '法师', rises: rises.slice(0, 2) });
  clock.advance(1000);
  expect(jobs()).toEqual(['法师']);
  clock.advance(3000);
  expect(jobs()).toEqual([]);
  // Brings back the real getter. The waiting card then appears without another call to
  // `presenters.gains`.
  vi.restoreAllMocks();
  clock.advance(1000);
  expect(jobs()).toEqual(['剑士']);
});

test('what a level has brought makes room for the warning of a boss, and comes back whole', () => {
  const texts = (): string[] => shown(GainsTip).map(({ children }) => (children[3] as Label).text);
  presenters.gains({ job: '剑士', rises: [['生命', 5]] });
  clock.advance(1000);
  const warning = stage.add(new BossWarning());
  clock.advance(100);
  // Arrives while the warning stands, and is added to the card that was pushed aside: 5 + 2 gives
  // the +7 below.
  presenters.gains({ job: '剑士', rises: [['生命', 2]] });
  clock.advance(2000);
  expect(texts()).toEqual([]);
  warning.destroy();
  clock.advance(600);
  expect(texts()).toEqual(['+7']);
  clock.advance(2000);
  expect(texts()).toEqual([]);
});

test('gains of unknown items are left out', () => {
  useTables({ t_item: { 7: { color: 9 } } });
  // Item 5 has no row in the table, so only item 7 leaves a plate.
  for (const itemId of [5, 7]) app.msgBox({ type: msgType.getItem, getItemInfo: { itemId, itemNum: 20 } });
  const gains = shown(GetItem);
  expect(gains.map((gain) => [gain.x, gain.y, gain.m_txt_Num.text])).toEqual([[100, 750, 'X 20']]);
  expect(gains[0].m_txt_Name.fontSize).toBe(28);
});

test('plates of gains that follow each other never touch', () => {
  useTables({ t_item: { 7: { color: 9 } } });
  for (let i = 0; i < 5; i++) app.msgBox({ type: msgType.getItem, getItemInfo: { itemId: 7, itemNum: i } });
  const gaps: number[] = [];
  for (let ms = 0; ms < 1500; ms += 50) {
    // Takes the upper and lower edge of each plate that is not fully faded, sorted from top to
    // bottom.
    const plates = shown(GetItem)
      .map(({ m_grp_Content: { alpha, children } }) => ({ alpha, ground: children[0] }))
      .filter(({ alpha }) => alpha > 0)
      .map(({ ground }) => [0, ground.height].map((y) => ground.toStage({ x: 0, y }).y))
      .toSorted(([a], [b]) => a - b);
    // `slice(1)` shifts the index by one, so `plates[i]` is the plate just above the one whose top
    // is read.
    plates.slice(1).forEach(([top], i) => gaps.push(top - plates[i][1]));
    clock.advance(50, 10);
  }
  // Without this the test could pass on nothing, as the minimum of an empty list is Infinity.
  expect(gaps.length).toBeGreaterThan(10);
  expect(Math.min(...gaps)).toBeGreaterThanOrEqual(6);
});

// The height stays between 300 and 600. In between, 16 lines take 16 * 25 - 5 = 395, of which 120
// fit into the lowest box, so it grows by 275 to 575.
test.each([
  [1, 300],
  [16, 300 + 16 * 25 - 5 - 120],
  [60, 600],
])('a box with %i lines is %i high', (lines, height) => {
  const box = ask({ text: Array.from({ length: lines }, () => 'line').join('<br>') });
  expect(box.m_grp_Info.height).toBe(height);
  // A single line is centred in the room of 120; longer texts start at its top.
  expect(box.m_div_Info.y).toBe(lines === 1 ? (120 - box.m_div_Info.contentHeight) / 2 : 0);
});

// Callback and link write to the same log, which shows their order. The second box is left
// unticked and reports false, so the tick of the first does not carry over.
test('a box calls back before it leads to the shop, and only when it was confirmed', () => {
  const log: unknown[] = [];
  app.on(GameEvent.evt_linkTo, (link) => log.push(link));
  const question: Message = { actionType: 2, cb: (...args) => log.push(args) };
  const box = ask(question);
  box.m_ckb_IsCheck.selected = true;
  box.close('yes');
  ask(question).close('cancel');
  expect(log).toEqual([['yes', true], 51, ['cancel', false]]);
});

test('a message in the middle of the tutorial stands before its mask until it is answered', () => {
  // `riseAboveGuide` finds the mask by this name and looks only when it is called, so the mask has
  // to be on the stage before the box opens.
  const mask = stage.add(Object.assign(new StageNode(), { name: '__guide_mask', zOrder: 2000 }));
  const isBefore = (): boolean => stage.children.indexOf(dialogs) > stage.children.indexOf(mask);
  const box = ask({});
  expect(isBefore()).toBe(true);
  box.close('yes');
  expect(isBefore()).toBe(false);
  mask.destroy();
});
