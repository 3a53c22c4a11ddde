/*
 * Checks how the guild screens behave over time and when fresh data arrives. Before each test the
 * layouts, tables and game are set up anew. A test then creates a view, calls its handlers or sets
 * its properties as the game would, and compares what the view holds. Timed steps are driven by
 * advancing the clock by hand, queued commands by updating the dispatcher until it is empty, and
 * each test destroys the views it made.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { BattleMgr } from '../../battle/BattleMgr';
import { Game } from '../../core/app/Game';
import { newDate, setStandard } from '../../core/base/serverClock';
import { cmdDispather } from '../../core/model/CmdDispatcher';
import { cmdID, prop_GuildEntity as key } from '../../defs/models/guildEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { putAtlas } from '../../battle/world/testing/putAtlas';
import { ResType } from '../../defs/consts/resources';
import { copyTypeKey } from '../../defs/enums/fights';
import { guildPostKey as post } from '../../defs/enums/guild';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { getResPath } from '../../defs/util/resPath';
import type { GiftPack } from '../../model/guild/gifts';
import type { MemberRow } from '../../model/guild/records';
import type { Title } from '../../model/guild/titles';
import { type ModelGame, useGame } from '../../model/testing/useGame';
import { clock } from '../../platform/clock/Clock';
import { classes } from '../../platform/layout/ClassRegistry';
import { stage } from '../../platform/stage/Stage';
import type { ItemData } from '../../rules/item/ItemData';
import { createRewardItems } from '../../rules/item/rewards';
import { useTables } from '../../rules/testing/useTables';
import { useLayouts } from '../../widgets/testing/useLayouts';
import { GuildCopyBossItem } from './GuildCopyBossItem';
import { GuildCopyDetail } from './GuildCopyDetail';
import { GuildGiftPack } from './GuildGiftPack';
import { GuildGiftPackItem } from './GuildGiftPackItem';
import { GuildMemberDetail } from './GuildMemberDetail';
import { GuildNobility } from './GuildNobility';
import { GuildSetting } from './GuildSetting';
import { GuildTreasureResult } from './GuildTreasureResult';
import { GuildWarDistributeReward } from './GuildWarDistributeReward';
import { GuildWarMain } from './GuildWarMain';

// Registered by name so that layouts which refer to these row classes can create them.
classes.add('runtime.GuildGiftPackItem', GuildGiftPackItem);
classes.add('runtime.GuildCopyBossItem', GuildCopyBossItem);

let game: ModelGame;

/**
 * Carries just the fields these tests need, hence the cast; each member starts with title 1.
 */
const member = (id: number): MemberRow =>
  ({
    memberData: { [dsConsts.GuildMember.userId]: id, [dsConsts.GuildMember.ennoble]: 1 },
    memLv: 9,
  }) as MemberRow;

beforeEach(() => {
  useLayouts();
  useTables({ t_item: { 18: {} }, c_game: { 65: { 4: '10,20' } } });
  game = useGame();
});

test('a card turns when its flash is over, and the last step shows all prizes', () => {
  putAtlas(getResPath(ResType.rt_effect, 81), 3);
  const dialog = stage.add(new GuildTreasureResult());
  dialog.onOpened({ cost: 100, guildAct: 0, rewards: createRewardItems(Array<number>(20).fill(18)) });
  // The advances add up to 150, 450 and 850 ms. Steps start every 100 ms from 0: at 150 no flash
  // is over, at 450 three are, and the step at 700 has put in all 20 cards, though only eight had
  // covers.
  const turned = [150, 300, 400].map((ms) => {
    clock.advance(ms);
    // Covers are made without an item configuration, so counting the cards that have one counts
    // those turned.
    return (dialog.m_list_Reward.array as ItemData[]).filter(({ m_itemCfg }) => m_itemCfg).length;
  });
  expect(turned).toEqual([0, 3, 20]);
  dialog.destroy();
});

// Packs 3 and 7 are expected to scroll the strip to two places before them, 1 and 5. For 2 and 8,
// nearer the ends, no scroll is expected, and lastCall is then undefined.
test.each([
  [2, undefined],
  [3, 1],
  [7, 5],
  [8, undefined],
])('choosing pack %i of ten scrolls the strip to %s', (index, first) => {
  const screen = new GuildGiftPack();
  screen.m_list_Gift.array = Array.from(
    { length: 10 },
    () => ({ giftCfg: {}, rewards: [] }) as unknown as GiftPack,
  );
  // The spy comes after the list is filled, so a scroll caused by filling would not be counted.
  const scroll = vi.spyOn(screen.m_list_Gift, 'scrollTo');
  screen.onSelectGift(index);
  expect(scroll.mock.lastCall?.[0]).toBe(first);
  screen.destroy();
});

test('the only button for a member is centred, until the player rises in the guild', () => {
  const dialog = stage.add(new GuildMemberDetail());
  const { memberData, memLv } = member(7);
  const { m_btn_Grant: grant } = dialog;
  // Read before the dialog is opened, while the button still stands where the layout puts it.
  const besideKick = grant.x;
  dialog.onOpened({
    memLv,
    memberData: { ...memberData, [dsConsts.GuildMember.position]: post.viceChairman },
  });
  // The vice chairman's button must have left its place, and it must be back there once the
  // position becomes chairman.
  const places = [post.viceChairman, post.chairman].map((position) => {
    dialog.cp_memberManager = { position };
    return grant.x === besideKick;
  });
  expect(places).toEqual([false, true]);
  dialog.destroy();
});

test('who may join stays as chosen while others change the guild', () => {
  // Pushes a change of guild data as the server would, then empties the command queue, so that the
  // dialog has seen the change before the next check.
  const tell = (fields: object): void => {
    game.push(cmdID.update, { [dsConsts.ExGuildData.guildData]: fields });
    clock.advance(20);
    while (cmdDispather.length > 0) cmdDispather.update();
  };
  tell({ [key.joinCon]: 1, [key.joinLvl]: 10 });
  const dialog = stage.add(new GuildSetting());
  // Changes only the guild's level; the join level on show must stay at 10. The same is tried
  // again below after the player has moved on to 20 without saving.
  tell({ [key.lvl]: 2 });
  expect(dialog.m_txt_Lvl.text).toBe('10');
  dialog.onClickNextLvl();
  tell({ [key.lvl]: 3 });
  expect(dialog.m_txt_Lvl.text).toBe('20');
  dialog.destroy();
});

test('a chosen title stays chosen when the titles come anew', () => {
  // Makes new objects on each call, so a selected flag left on an old row cannot make the test
  // pass.
  const titles = () =>
    [1, 2, 3].map(
      (ennobleId) => ({ ennobleId, isOpen: true, needMemLvl: 0 }) as Title & { selected?: boolean },
    );
  const page = stage.add(new GuildNobility());
  const chosen = () =>
    page.m_list_Nobility.array.findIndex((row) => (row as { selected?: boolean }).selected);
  page.onOpened({ userInfo: member(1), openType: GuildNobility.openType.set });
  page.cp_ennobleInfo = { ennobleList: titles() };
  // The member holds title 1, which is the first row, so that one is chosen at the start.
  expect(chosen()).toBe(0);
  page.onSelectNobility(2);
  page.cp_ennobleInfo = { ennobleList: titles() };
  expect(chosen()).toBe(2);
  page.destroy();
});

test('a chosen member stays chosen when the members are sorted anew, and nobody does when he has left', () => {
  const dialog = stage.add(new GuildWarDistributeReward());
  const chosenOf = (...ids: number[]): number => {
    dialog.cp_memberList = { memberArr: ids.map(member) } as typeof dialog.cp_memberList;
    // With nobody selected the index is -1, which finds no id and gives undefined.
    return ids[dialog.m_list_Mems.selectedIndex];
  };
  chosenOf(1, 2, 3);
  dialog.m_list_Mems.selectedIndex = 1;
  // The calls build on each other: member 2 moves to the third place, then to the first, and is
  // finally gone.
  expect([chosenOf(3, 1, 2), chosenOf(2, 3), chosenOf(3, 1)]).toEqual([2, 2, undefined]);
  dialog.destroy();
});

test("the war's gate lights up when the war opens, however its countdown was rounded", () => {
  // Rounded to whole seconds, the first wait becomes shorter, 9 s, and the second longer, 10 s;
  // the gate must be on time in both cases.
  for (const wait of [9300, 9600]) {
    const page = stage.add(new GuildWarMain());
    clock.advance(100);
    const battleOpenTime = new Date(newDate().getTime() + wait);
    page.cp_guildBattle = {
      battleOpenTime,
      isToday: true,
      firstWeek: false,
      leftDays: 0,
      isChairman: false,
      isExploring: false,
    };
    // Stops 50 ms before the opening, where the gate is still gray; the next 100 ms lead to 50 ms
    // after it.
    clock.advance(wait - 50);
    const before = page.m_btn_GoBattle.gray;
    clock.advance(100);
    expect([before, page.m_btn_GoBattle.gray]).toEqual([true, false]);
    page.destroy();
  }
});

test('a dungeon boss whom the player has beaten often enough today shows no dot, and says so', () => {
  const [chapterId, bossId] = [1, 5];
  useTables({
    c_game: { 98: { 1: 7, 2: 5, 3: 3600 } },
    c_vip: { 0: { guildFbCount: 2 } },
    t_guildCopy: { [chapterId]: { section: [bossId, bossId + 1] } },
    t_guildCopyBoss: { [bossId]: {}, [bossId + 1]: {} },
    t_monster: { [bossId]: {}, [bossId + 1]: {} },
  });
  const now = Date.UTC(2030, 0, 7);
  setStandard(now);
  const copies = Game.getEntity('copyEntity');
  // Replaced so that no battle really starts and the calls can be counted.
  const start = vi.spyOn(BattleMgr, 'startBattle').mockImplementation(() => undefined as never);
  const page = stage.add(new GuildCopyDetail());
  // The first round leaves one fight against the boss, the second none. The count of started
  // battles runs on across both, so 1 in the second round means that no further battle began.
  const seen = [1, 0].map((left) => {
    const { copyType, refreshTime, timesPerDay } = dsConsts.CopyProgressEntity;
    // The refresh time equals the clock set above, so the count belongs to the current day.
    const today = { [refreshTime]: now, [timesPerDay]: { [bossId]: left } };
    copies.init([{ [copyType]: copyTypeKey.guild, ...today }]);
    page.onOpened({ chapterId });
    while (cmdDispather.length > 0) cmdDispather.update();
    page.onClickChanllenge();
    const dots = [copies.checkGuildCopyChapter(chapterId), copies.checkGuildCopyBoss(chapterId, bossId)];
    // The messages are copied because the game's own list may grow in the next round.
    return [...dots, start.mock.calls.length, [...game.said]];
  });
  expect(seen).toEqual([
    [true, true, 1, []],
    [false, false, 1, [[id_c_msgCode.noCopyTimes1]]],
  ]);
  page.destroy();
});
