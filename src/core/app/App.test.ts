/*
 * Tests how App deals with refusals and with being thrown out, by emitting events on its client as
 * if a server had answered. Presenters are replaced by mocks that show what the player would read,
 * while cmdDispather shows what a waiting screen hears. The last test also runs dialogs, layouts
 * and the clock, because there the timing of taps and closings counts.
 */
import { expect, test, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { control } from '../../platform/control';
import { useTables } from '../../rules/testing/useTables';
import { ClientStateType, msgType, NetEvent } from '../../defs/enums/app';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { setLangTexts } from '../../defs/util/lang';
import { BaseDialog } from '../../platform/screen/BaseDialog';
import { dialogs } from '../../platform/screen/dialogs';
import { useMessages } from '../../widgets/popup/useMessages';
import { useLayouts } from '../../widgets/testing/useLayouts';
import { platform } from '../bridge/platform';
import { cmdDispather } from '../model/CmdDispatcher';
import { SocketEvent } from '../net/WsClient';
import { App } from './App';
import { presenters } from './presenters';

test('the screen that waits hears of every refusal, the player only of those that he needs to read', () => {
  useTables({ c_msgCode: { 7: { text: 900 } } });
  setLangTexts({ 900: 'worn already' });
  const fly = (presenters.fly = vi.fn());
  const heard = vi.fn();
  const app = new App();
  app.run();
  cmdDispather.on('on_cmd_equip', heard);
  // The untold refusal comes first because the calls of fly add up: the list must still be empty
  // after it, and hold one text after the second.
  for (const isUntold of [true, false]) {
    app.client.emit(SocketEvent.error, app.client, 'cmd_equip', 7, [], isUntold);
    expect([fly.mock.calls, heard.mock.lastCall]).toEqual([
      isUntold ? [] : [['worn already']],
      ['cmd_equip', { cmd: 'cmd_equip', errorId: 7 }],
    ]);
  }
});

test('a refusal in words is shown as it is, and the screen that waits hears of it', () => {
  const fly = (presenters.fly = vi.fn());
  const heard = vi.fn();
  const app = new App();
  app.run();
  cmdDispather.on('on_cmd_equip', heard);
  // Words take the place of a code here, so the screen that waits is given systemError as the
  // errorId.
  app.client.emit(SocketEvent.error, app.client, 'cmd_equip', '服务器已满', []);
  expect(fly.mock.calls).toEqual([['服务器已满']]);
  expect(heard.mock.calls).toEqual([['cmd_equip', { cmd: 'cmd_equip', errorId: id_c_msgCode.systemError }]]);
});

test('whoever is thrown out while he waits can press the button of the message', () => {
  useTables({ c_msgCode: { 22: {} } });
  presenters.waiting = () => new BaseDialog();
  const app = new App();
  app.run();
  // Puts up the waiting dialog, which keeps dialogs busy until the kickout takes it away.
  app.showWaiting(true);
  app.client.emit(NetEvent.kickout, app.client, 22);
  expect(dialogs.isBusy).toBe(false);
});

test('what the field reports before the server has let the player in again is refused without a message', () => {
  useTables({ c_msgCode: { [id_c_msgCode.noLogin]: { text: 901 } } });
  setLangTexts({ 901: 'log in first' });
  const fly = (presenters.fly = vi.fn());
  presenters.waiting = () => new BaseDialog();
  const app = new App();
  app.run();
  app.clientState = ClientStateType.cst_notInGame;
  // No socket is open in the test, so the client is made to look connected.
  vi.spyOn(app.client, 'connected', 'get').mockReturnValue(true);
  app.showWaiting(true);
  const { noLogin, checkYourNet } = id_c_msgCode;
  const refusals = [
    ['cmd_equip', noLogin],
    ['cmd_equip', checkYourNet],
    ['cmd_account_EnterGame', noLogin],
  ] as const;
  // Notes after each refusal how many messages have been shown so far and whether the waiting
  // dialog is still up. The two refusals of cmd_equip change neither. The refusal of entering the
  // game itself is shown and ends the waiting.
  const seen = refusals.map(([command, code]) => {
    app.client.emit(SocketEvent.error, app.client, command, code, []);
    return [fly.mock.calls.length, dialogs.isBusy];
  });
  expect(seen).toEqual([
    [0, true],
    [0, true],
    [1, false],
  ]);
});

test('who is thrown out reads why before the page reloads, whatever closes all dialogs', () => {
  useLayouts();
  useMessages();
  useTables({ c_msgCode: { 22: { region0: msgType.alert } } });
  // Replaced, so that the test can count reloads without causing one.
  const reload = vi.spyOn(platform, 'reload').mockImplementation(() => {});
  const app = new App();
  app.run();
  app.client.emit(NetEvent.kickout, app.client, 22);
  // Closes everything twice, once right after the kickout and once a frame later, with another
  // dialog shown each time. The message has to outlast both.
  dialogs.closeAll();
  dialogs.show(new BaseDialog(), true);
  clock.step(16);
  dialogs.closeAll();
  dialogs.show(new BaseDialog(), true);
  clock.step(16);
  // Taps the button of the message and lets one frame pass, so that the tap takes effect.
  const answer = (): void => {
    control.tapNode('sure');
    clock.step(16);
  };
  // This tap was still meant for the game.
  answer();
  expect(reload).not.toHaveBeenCalled();
  // After this wait the same tap counts as an answer, and the page reloads once.
  clock.advance(2000);
  answer();
  expect(reload).toHaveBeenCalledOnce();
});
