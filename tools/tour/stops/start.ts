/*
 * Covers the way into the game: login, registration, choice of server, and the first minutes of
 * the tutorial. Strangers begin at the login form, while newcomers are already in the field. Two
 * stops keep tapping the place of the start button during the change of screens, because the chat
 * button appears at the same spot and must not catch those taps.
 */
import { ME, newcomer, stranger, type Stops } from '../Stop';
import { PASSWORD } from '../World';

/** On the start button. The chat has its own there. */
const START = { x: 320, y: 1013 };

/**
 * The first password is fixed, so the argument alone decides the outcome: an equal one registers
 * the account, and a different one leads to the message about passwords.
 */
const register = (again: string) =>
  stranger
    .hurry('Register', 2)
    .type('m_txt_NewAccount', ME)
    .type('m_txt_NewPassword', 'one')
    .type('m_txt_ConfimPassword', again)
    .tap('Sure');

/**
 * Logs in to an account that exists already and stops at the start button, without pressing it.
 */
const entering = stranger
  .other('Bo')
  .type('m_txt_Account', 'Bo')
  .type('m_txt_Password', PASSWORD)
  .tap('Login')
  .see('EnterGame');

export default {
  'an unknown account is told so': stranger
    .type('m_txt_Account', 'nobody')
    .type('m_txt_Password', 'guess')
    .tap('Login')
    .told(/密码/),
  'unequal passwords are told': register('two').told(/密码/).gone('EnterGame'),
  'another server': register('one')
    .photo('registered')
    .tap('ChangeServer')
    .see(['m_list_Server', /服-/])
    .tap('1-20服')
    .photo('servers')
    .tap(['m_list_Server', /^3服/])
    .see(['m_txt_ServerName', /^3服/]),
  'who has logged in elsewhere since logs in again': register('one')
    .mishap('cmd_account_EnterGame', { refuse: 'noLogin' })
    .tap('EnterGame')
    .refused('noLogin')
    .tap('Login', 'EnterGame')
    .until('Welcome'),
  'whoever taps on at the entrance lands in the field': entering
    .step('taps on', (visit) => visit.act('tapFast', START, 66, 20))
    .gone('Index', 'ChatMain')
    .wait(1)
    .step('a calm tap', (visit) => visit.act('tapAt', START))
    .see('ChatMain'),
  'nor does the chat open for a moment on phones, where the menus come first': entering
    .step('taps on', async (visit) => {
      // The display has to change before the first touch, as the order in which menus and chat
      // appear depends on it.
      await visit.ask('useDisplay', 'phone');
      for (let taps = 0; taps < 20; taps++) {
        await visit.ask('touch', START);
        await visit.ask('wait', 50);
        // Asked after each of the 20 touches, since a chat that opens and closes again would
        // escape a single check at the end.
        if (await visit.ask('shows', 'ChatMain')) throw new Error('the chat opens');
      }
    })
    .gone('Index'),
  'no guide begins over a page': newcomer
    .tap('Bag')
    .wait(10)
    .tap('Make')
    .wait(2)
    .gone('__guide_mask')
    .tap('Fight')
    .see('NpcGuide')
    .wait(1),
  'the tutorial begins': newcomer
    .see('Welcome')
    .wait(1)
    .photo('welcome')
    .until('NpcGuide')
    .wait(2)
    .photo('guide')
    .until('点这里，向它挑战')
    .photo('the first boss')
    .tap('TouchBoss')
    .until(['m_txt_WinPro', '第2关'])
    .until('咦，咖啡厅那边怎么有呼噜声？去看看吧！')
    .tap('Alice')
    .see('UnlockAlice')
    .gone('__guide_mask')
    .photo('the sleeping mage')
    .untilGone('UnlockAlice')
    .until('又来了一只，趁热打铁！'),
} satisfies Stops;
