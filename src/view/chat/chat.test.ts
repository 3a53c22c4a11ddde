/*
 * Runs the chat views on a real stage with small made-up tables and texts, and moves time by hand
 * through the shared clock. The app and its models are set up anew before each test, while
 * layouts, texts and tables are loaded once. Messages are built from raw records by formatChat, so
 * the tests cover the way from a record to the markup, the positions and the commands that come of
 * it.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import type { Label } from '../../platform/controls/Label';
import { RichText } from '../../platform/controls/RichText';
import type { StageNode } from '../../platform/node/StageNode';
import { stage } from '../../platform/stage/Stage';
import { readMarkup } from '../../platform/text/markup';
import { scenes } from '../../platform/screen/scenes';
import { Scene } from '../../core/screen/Scene';
import { screens } from '../../defs/screens/screens';
import { App } from '../../core/app/App';
import { Game } from '../../core/app/Game';
import { setStandard } from '../../core/base/serverClock';
import { BrowserBridge } from '../../core/bridge/BrowserBridge';
import { usePlatform } from '../../core/bridge/platform';
import { cmdDispather } from '../../core/model/CmdDispatcher';
import { GameEvent } from '../../defs/enums/app';
import { cmdID } from '../../defs/models/chatEntity';
import { setLangTexts } from '../../defs/util/lang';
import { type ChatMessage, type ChatRecord, formatChat } from '../../model/chat/messages';
import { registerModels } from '../../model/models';
import { battle } from '../../rules/battle';
import { useLayouts } from '../../widgets/testing/useLayouts';
import { useTables } from '../../rules/testing/useTables';
import { BugChat } from './BugChat';
import { ChatMain } from './ChatMain';
import { ChatSysItem } from './ChatSysItem';
import { formChatMsgInFightScene, formUserChatMsg } from '../../widgets/chat/chatText';
import { Danmu } from './Danmu';
import { SystemNotice } from '../../widgets/chat/SystemNotice';

const ME = 7;
const [SYS, USER] = [1, 2];
const [ALL_SERVERS, GUILD] = [4, 5];

let app: App;

/**
 * Later fields win over the defaults, so a case names just what differs from a plain "hi" by Mo to
 * all servers.
 */
const said = (more: object): ChatMessage =>
  formatChat({ 1: USER, 2: ALL_SERVERS, 6: 8, 8: 'Mo', 9: 'hi', ...more } as ChatRecord, ME);
/**
 * The first argument is the id of a row in c_chatSys, and the others go into its text. For an id
 * without a row, such as 9999, the second argument is the text itself and the third its colour.
 */
const news = (...args: unknown[]): object => ({ 1: SYS, 4: args });
const announced = (...args: unknown[]): ChatMessage => said(news(...args));

beforeAll(() => {
  useLayouts();
  setLangTexts({
    900: '%s won',
    901: 'Dragon',
    902: 'Cave',
    1127: 'M%s',
    2085: 'Join ',
    2086: '[%s] ',
    2087: 'go',
  });
  // The monsters differ in what stands behind the name. Boss 1 has a condition that leads to
  // rebirth 2, hence "Dragon S"; monster 2 has both a magicLvl and a level, and the first wins,
  // hence "M4"; monster 3 has a level alone, hence "Lv9"; monster 4 has no name, so that part
  // falls away.
  useTables({
    c_chatSys: { 5: { text: 900 } },
    c_bossOther: { 1: { cond: [[6, 2]], copyName: 902 }, 2: { mapId: 3 }, 3: {}, 4: {} },
    t_monster: {
      1: { name: 901 },
      2: { name: 901, magicLvl: 4, level: 9 },
      3: { name: 901, level: 9 },
      4: {},
    },
    t_rebirth: { 2: { name: 'S', lvl: 1 } },
  });
});

beforeEach(() => {
  usePlatform(new BrowserBridge());
  // The server clock reads the same clock that the tests advance, so both move together.
  setStandard(clock.now);
  registerModels();
  app = new App();
  app.run();
});

/** What a player reads, with colours and links. */
const read = (markup: string): string =>
  readMarkup(markup)
    .map((run) =>
      run.kind === 'text' ? `${run.look.colour ?? ''}${run.href ? '>' : ''}${run.text}` : 'PICTURE',
    )
    .join('|');

// Names, words and arguments that look like markup must come out as plain text: a picture that got
// through would be read as PICTURE. The last case passes such markup as a colour, which is
// dropped, while the text "x" stays.
test.each([
  [
    { 8: '<b>', 9: '<img src="x"> &brkl;1&brkr; &amp; <br>' },
    '#029cd5 <b>: |#ffffff<img src="x"> [1] & <br>',
  ],
  [{ 2: GUILD, 15: 1 }, '#fffc69会长|#029cd5 Mo: |#ffffffhi'],
  [{ 2: GUILD, 15: 3 }, '#029cd5 Mo: |#ffffffhi'],
  [news(5, '<img src="x">'), '<img src="x"> won'],
  [news(9999, '<a>', '#ff0000'), '#ff0000<a>'],
  [news(9999, 'x', '"><img src="x">'), 'x'],
])('one line of a message, case %#', (message, line) => {
  expect(read(formChatMsgInFightScene(said(message)))).toBe(line);
});

// Fight 16 names the monster, fight 19 shows the copyName of the boss in brackets, and fight 3 has
// neither, so just the link is left.
test.each([
  [16, 1, 'Join |#c71e1eDragon S|#52a716>go'],
  [16, 2, 'Join |#c71e1eDragon M4|#52a716>go'],
  [16, 3, 'Join |#c71e1eDragon Lv9|#52a716>go'],
  [16, 4, 'Join |#52a716>go'],
  [19, 1, '[Cave] |#52a716>go'],
  [3, 1, '#52a716>go'],
])('an invitation to fight %i against boss %i', (fight, boss, words) => {
  expect(read(formUserChatMsg(said({ 17: fight, 19: boss })))).toBe(words);
});

/**
 * Collects the rich texts at any depth, in the order of the children, without looking inside a
 * text that it has found.
 */
const texts = (node: StageNode): RichText[] =>
  node.children.flatMap((child) => (child instanceof RichText ? [child] : texts(child)));

test('barrage messages take the first free lane, and wait when there is none', () => {
  const screen = stage.add(new Danmu());
  const fly = (): void => void (screen.cp_danmu = { msg: said({}) });
  const lanes = (): number[] => texts(screen).map(({ y }) => y);
  fly();
  fly();
  expect(lanes()).toEqual([10, 35]);
  const [first] = texts(screen);
  // The 100 and 150 repeat GAP and SPEED of Danmu, so this is the time until the first lane is
  // free again.
  const entering = ((first.contentWidth + 100) / 150) * 1000;
  clock.advance(entering);
  fly();
  expect(lanes()).toEqual([10, 35, 10]);
  // The third text still holds lane 0, so 19 of these 25 fly at once and 6 wait. All 20 lanes are
  // then in use.
  for (let i = 0; i < 25; i++) fly();
  expect(new Set(lanes()).size).toBe(20);
  clock.advance(entering);
  // The lanes are free again and the 6 have set off. None has landed yet, so all 3 + 25 = 28 texts
  // are there.
  expect(lanes()).toHaveLength(28);
  // Together the three steps make the entering time plus the 640 pixels of the crossing, and 50 ms
  // more, which is just past the landing of the first text.
  clock.advance((640 / 150) * 1000 - entering + 50);
  expect(first.destroyed).toBe(true);
  clock.advance(20_000);
  expect(lanes()).toEqual([]);
  screen.destroy();
});

test('announcements run through one after the other', () => {
  const player = Game.getEntity('userEntity');
  // With 10,006 the bar shows its announcements; with 1, near the end of the test, it stays
  // hidden.
  const learn = (lesson: number): void => player.setExData({ 1: lesson });
  learn(10_006);
  const bar = stage.add(new SystemNotice());
  const { m_div_Notice: words } = bar;
  bar.cp_sysTopNotice = announced(9999, 'x'.repeat(30));
  bar.cp_sysTopNotice = announced(5, 'Mo');
  // Thirty letters measure 300 here, so the text has to go from 200 to -300 to be out of sight.
  expect([bar.visible, words.x, words.contentWidth]).toEqual([true, 200, 300]);
  clock.advance(1000);
  // The text still stands at its start after a second.
  expect(words.x).toBeCloseTo(200);
  // Tells the bar which view has come to the front, and returns whether the bar can be seen over
  // it.
  const showsOver = (info: object): boolean => {
    scenes.emit(Scene.ShowView, info);
    return bar.visible;
  };
  expect([showsOver(screens.Bag.info), showsOver(Scene.topViewInfo)]).toEqual([false, true]);
  clock.advance(4990);
  // At 5,990 ms the text is out on the left and the bar has faded; at 6,010 ms the next
  // announcement stands at the start, fully visible.
  expect([words.x, bar.alpha]).toEqual([-300, 0]);
  clock.advance(20);
  expect([words.innerHTML, words.x, bar.alpha]).toEqual(['Mo won', 200, 1]);
  clock.advance(10_000);
  // The bar is hidden while the four names arrive. A minute later nothing has run off: Ada has
  // been dropped, and Bo stands at the start once the bar is back.
  showsOver(screens.Bag.info);
  for (const name of ['Ada', 'Bo', 'Cy', 'Di']) bar.cp_sysTopNotice = announced(5, name);
  clock.advance(60_000);
  expect([showsOver(Scene.topViewInfo), words.innerHTML, words.x]).toEqual([true, 'Bo won', 200]);
  clock.advance(30_000);
  learn(1);
  bar.cp_sysTopNotice = announced(5, 'Mo');
  expect(bar.visible).toBe(false);
  bar.destroy();
});

test('an invitation is followed once; in the room of a team it only tells to stay', () => {
  // The fight and the message box are replaced by empty functions, so the clicks are counted
  // without starting anything.
  const start = vi.spyOn(battle, 'startBattle').mockImplementation(() => {});
  const say = vi.spyOn(app, 'msgBox').mockImplementation(() => {});
  const close = vi.fn();
  app.on(GameEvent.evt_closeChat, close, undefined);
  for (const noJump of [true, false]) {
    const panel = stage.add(new ChatMain({ noJump }));
    panel.cp_chatUpdate = said({ 17: 16, 18: 50, 19: 2 });
    // A guild message arrives after the invitation, yet the last text on the panel is still the
    // invitation's.
    panel.cp_chatUpdate = said({ 2: GUILD });
    const bubble = texts(panel).at(-1)!.parent!;
    bubble.emit('click');
    bubble.emit('click');
    panel.destroy();
  }
  expect(say).toHaveBeenCalledTimes(1);
  // Each bubble was clicked twice but acted once. The id comes from field 18, the bossId from
  // field 19, and the mapId from row 2 of c_bossOther.
  expect(start.mock.calls).toEqual([[3000, 16, { bossId: 2, id: 50, mapId: 3 }]]);
  expect(close).toHaveBeenCalledTimes(1);
});

test('the customer service shows what was written, and a refused letter stays in its field', () => {
  const page = stage.add(new BugChat());
  page.cp_kefuMsgList = [said({ 9: 'a&brkl;b&brkr; &amp;lt;' }).chatData];
  const [, letter] = page.m_grp_BugChat.children[0].children as Label[];
  // Entities are decoded a single time: "&amp;lt;" becomes "&lt;" and must not go on to become
  // "<".
  expect(letter.text).toBe('a[b] &lt;');
  const send = (answer: object): string => {
    page.m_txt_Input.text = 'help';
    page.onClickBtnSend();
    // The answer is emitted by hand under the name that the command's handler listens to, so no
    // server is needed.
    cmdDispather.emit(`on_${cmdID.sendData}`, cmdID.sendData, answer);
    return page.m_txt_Input.text;
  };
  expect([send({ errorId: 1 }), send({ success: true })]).toEqual(['help', '']);
  page.destroy();
});

test('a long announcement makes room for its text', () => {
  const line = stage.add(new ChatSysItem(announced(5, '长'.repeat(100))));
  const { contentHeight } = line.m_div_Chat;
  // A hundred wide characters must wrap to several lines, and the row has to grow beyond its text.
  expect(contentHeight).toBeGreaterThan(80);
  expect(line.height).toBeGreaterThan(contentHeight);
  line.destroy();
});
