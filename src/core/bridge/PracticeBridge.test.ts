/*
 * Starts bridges from given settings and drives payment, sharing and the shortcut offer through
 * the platform and its hooks. Time passes only by moving the shared clock, so each check can look
 * at the state before and after a delay. The two shortcut tests build their own bridge and count
 * calls of Scene.loadDialog instead of opening a dialog.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { languageTable } from '../../../content/texts';
import { setLangTexts } from '../../defs/util/lang';
import { ignoreKeys } from '../../defs/consts/switches';
import { clock } from '../../platform/clock/Clock';
import { http } from '../../platform/net/http';
import { dialogs } from '../../platform/screen/dialogs';
import type { MsgBox } from '../../widgets/popup/MsgBox';
import { usePopups } from '../../widgets/popup/usePopups';
import { useLayouts } from '../../widgets/testing/useLayouts';
import { App } from '../app/App';
import { Scene } from '../screen/Scene';
import { callHook, platform } from './platform';
import { PracticeBridge } from './PracticeBridge';
import { startBridge } from './startBridge';

const SHORTCUT = 'zel/Shortcut.scene';

const app = new App();

async function start(settings: object): Promise<void> {
  // Must be replaced before startBridge runs, which gets its settings through this request.
  http.send = async () => JSON.stringify(settings);
  await startBridge({ origin: 'http://play.test', host: 'play.test', protocol: 'http:' });
  platform.config = app.config;
}

beforeAll(() => {
  useLayouts();
  usePopups();
  setLangTexts(languageTable());
});

test.each([
  ['yes', { ret: 0, check: 1 }],
  ['cancel', { ret: 1, code: expect.any(Number) }],
])('paying names the price and waits for the player: %s', async (button, answer) => {
  await start({ practice: true });
  const heard = vi.fn();
  // The price is given only to prePay and pay gets just an order number, so the box can show 648
  // only if the bridge has kept it between the two calls.
  platform.prePay({ price: 648 }, () => platform.pay({ orderNo: 'a' }, heard));
  clock.advance(1000);
  const box = dialogs.topmost as MsgBox;
  expect(box.m_div_Info.innerHTML).toContain('648');
  expect(heard).not.toHaveBeenCalled();
  box.close(button);
  clock.advance(1000);
  // Compares the whole list of calls, so a second answer to the same payment would fail as well.
  expect(heard.mock.calls).toEqual([[answer]]);
});

test.each([
  [{ practice: true }, [false, true, 'NO', 'YES']],
  [{}, [true, undefined, undefined, undefined]],
])(
  'sharing and the home screen work with the settings %o only if they say so',
  async (settings, expected) => {
    await start(settings);
    // Stays undefined when share never calls back, which differs from an answer without success.
    let isShared: boolean | undefined;
    platform.share({}, ({ success }) => (isShared = success));
    clock.step(1);
    const before = platform.fromHomeScreen;
    callHook('fixed_SaveGame');
    expect([platform.ignore(ignoreKeys.invite), isShared, before, platform.fromHomeScreen]).toEqual(expected);
  },
);

test('the shortcut is offered once, in the field, after what a victory shows', () => {
  const here = '//localhost';
  const bridge = new PracticeBridge({ account: here, trace: here, rows: here, secure: false });
  const opened = vi.spyOn(Scene, 'loadDialog').mockImplementation(() => {});
  vi.spyOn(Scene, 'isRootView', 'get').mockReturnValue(true);
  const isFree = vi.spyOn(Scene, 'isNoDialog', 'get').mockReturnValue(true);
  // Both levels are reported, yet only one opening is expected by the end of the test.
  for (const level of [29, 30]) bridge.fixed_ShowShortcut(Scene as never, SHORTCUT, level, true);
  clock.advance(1500);
  // A dialog is now open, which must hold the offer back however long it lasts.
  isFree.mockReturnValue(false);
  clock.advance(10_000);
  expect(opened).not.toHaveBeenCalled();
  isFree.mockReturnValue(true);
  // This state belongs to Scene and is shared, so it is set back below; left as true, it would
  // hold back later offers too.
  Scene.topViewInfo.notNormalBattle = true;
  clock.advance(10_000);
  expect(opened).not.toHaveBeenCalled();
  Scene.topViewInfo.notNormalBattle = false;
  clock.advance(20_000);
  // Reaching the same levels again must not bring a second offer.
  for (const level of [29, 30]) bridge.fixed_ShowShortcut(Scene as never, SHORTCUT, level, true);
  clock.advance(20_000);
  expect(opened.mock.calls).toEqual([[SHORTCUT]]);
});

test('from the level on which the game can be saved, the shortcut follows each reward for that until its own is taken', () => {
  const here = '//localhost';
  const bridge = new PracticeBridge({ account: here, trace: here, rows: here, secure: false });
  // Forgets the calls counted so far, since the numbers below start from 0.
  const opened = vi.spyOn(Scene, 'loadDialog').mockClear();
  const hasIcon = (level: number): boolean =>
    bridge.fixed_ShortcutReward({ getLvl: () => level, isCollected: () => false } as never);
  // With the reward not yet collected, the entry shows from level 30 to 49 and is gone at 50.
  expect([29, 30, 49, 50].map(hasIcon)).toEqual([false, true, true, false]);
  const menu = { m_img_Save: { visible: false } } as never;
  const openedAfter = (isShortcutOpen: boolean, canSave: boolean): number => {
    bridge.fixed_ShowShortcut(Scene as never, SHORTCUT, 50, isShortcutOpen);
    bridge.fixed_ShowSave(menu, canSave);
    clock.advance(20_000);
    // The count is a running total over all calls, not the openings of one step.
    return opened.mock.calls.length;
  };
  // Each change of canSave from true to false stands for a save reward just taken and adds one
  // opening, hence 0, 1, 1, 2. With the shortcut's own entry closed, the same change adds none and
  // the total stays at 2.
  const twoDays = [true, false, true, false].map((canSave) => openedAfter(true, canSave));
  const taken = [true, false].map((canSave) => openedAfter(false, canSave));
  expect([twoDays, taken]).toEqual([
    [0, 1, 1, 2],
    [2, 2],
  ]);
});
