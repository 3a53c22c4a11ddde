/*
 * Tests the two mail screens without a server: setters and click handlers are called directly,
 * commands are read from the dispatcher's queue, and answers are emitted by hand.
 */
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { dialogs } from '../../platform/screen/dialogs';
import { App } from '../../core/app/App';
import type { MessageOrder } from '../../core/app/Message';
import { cmdDispather } from '../../core/model/CmdDispatcher';
import { cmdID } from '../../defs/models/mailEntity';
import type { MailInfoRecord } from '../../model/mail/letters';
import type { MailData } from '../../model/mail/MailData';
import { useLayouts } from '../../widgets/testing/useLayouts';
import { MailInfo } from './MailInfo';
import { MailSystem } from './MailSystem';

/**
 * The second test relies on the gains being reported through this app, whose error method it
 * replaces.
 */
const app = new App();

/** Mails that the screen has asked to empty since the last call. */
function claims(): number {
  // Reading empties the queue, so commands counted once are not counted again.
  let count = 0;
  for (let command = cmdDispather.dequeue(); command; command = cmdDispather.dequeue()) {
    if (command.id === cmdID.pickItems) count++;
  }
  return count;
}

beforeAll(useLayouts);
afterEach(() => vi.restoreAllMocks());

test('a mail that was emptied just now does not replace the one that is open', () => {
  const letter = (m_id: number): MailInfoRecord => ({
    info: { m_id, m_title: `${m_id}` } as MailData,
    rewards: [],
  });
  const screen = new MailInfo();
  screen.onOpened(2);
  // The record of mail 1 comes after that of mail 2, which is open, and has to be ignored.
  for (const id of [2, 1]) screen.cp_mailInfo = letter(id);
  expect(screen.m_txt_Title.text).toBe('2');
  screen.destroy();
});

test('mails are emptied one by one, as long as there is room and the player confirms', () => {
  const shown: MessageOrder[] = [];
  // Keeps each message, so that the test can run its closing callback itself.
  vi.spyOn(app, 'error').mockImplementation((order) => void shown.push(order as MessageOrder));
  const warn = vi.spyOn(dialogs, 'open').mockImplementation(() => {});
  const answer = (gains: object): void => cmdDispather.emit(`on_${cmdID.pickItems}`, cmdID.pickItems, gains);
  const screen = new MailSystem();

  screen.cp_equipBagSurplusGrid = 19;
  screen.onClickGet();
  // A room of 19 is one too few: no claim is queued and one dialog opens.
  expect([claims(), warn.mock.calls.length]).toEqual([0, 1]);

  screen.cp_equipBagSurplusGrid = 20;
  screen.onClickGet();
  answer({ 1: { 20: 2 } });
  expect([claims(), shown[0].data]).toEqual([1, [{ 20: 2 }]]);
  shown[0].cb?.('sure');
  answer({ 1: { 20: 3 } });
  shown[1].cb?.('close');
  // Confirming the first gains queued this one claim; closing the second message queued none.
  expect(claims()).toBe(1);

  screen.onClickGet();
  answer({ errorId: 929 });
  // The click queued a claim, but the refusal brings no third message.
  expect([claims(), shown.length]).toEqual([1, 2]);
  screen.destroy();
});
