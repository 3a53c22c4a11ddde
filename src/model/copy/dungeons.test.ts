/*
 * Checks the dungeons beside the main story: entries and purchases, tickets, VIP copies, team
 * bosses, the tower with its treasury, and sweeps. `ask` posts a command and collects what its
 * sender hears, `sent` holds the requests, and `told` the messages shown to the player. Time is
 * fixed before each test, because free entries, purchases and weekly bosses depend on the day. The
 * player is shared and is put back to FRESH, while tables, client and entity are set up anew.
 */
import { onAnswer } from '../../core/model/answers';
import { beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { Game } from '../../core/app/Game';
import { BaseMap } from '../../core/base/BaseMap';
import { Emitter } from '../../core/base/Emitter';
import { setStandard } from '../../core/base/serverClock';
import type { PlainRecord } from '../../core/base/values';
import { cmdDispather } from '../../core/model/CmdDispatcher';
import { doCmd, getEntityInfo } from '../../core/model/commands';
import { copyTypeKey as kind } from '../../defs/enums/fights';
import { cmdID, prop_CopyEntity as key } from '../../defs/models/copyEntity';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { useTables } from '../../rules/testing/useTables';
import { addDays, setServerDate } from '../../rules/time/serverDays';
import { CopyEntity } from './CopyEntity';
import type { TreasuryInfo } from './treasury';
import { lootRange } from './vipCopies';

const MONDAY = Date.UTC(2030, 0, 7);
const NOON = MONDAY + 12 * 3_600_000;
/**
 * The noon of a Sunday, so this is another day and also another week than NOON. The test of the
 * team bosses relies on the latter.
 */
const YESTERDAY = NOON - 86_400_000;

/** The player as the copies see him. */
const player = Object.assign(new BaseMap(), {
  getUserBuffAddExpRate: () => 0,
  getUserBuffAddGoldRate: () => 0,
  getExpcRate: () => 0,
  getSkillRateAdd: () => [0, 0],
  level: 50,
  card: 0,
  diamonds: 1000,
  items: {} as Record<number, number>,
  today: {} as Record<number, number>,
  story: undefined as Record<number, unknown[]> | undefined,
  heroList: [],
  getLvl: () => player.level,
  getDiamond: () => player.diamonds,
  getItemNum: (id: number) => player.items[id] ?? 0,
  getTodayCount: (counter: number) => player.today[counter] ?? 0,
  getWeekCardRight: () => player.card,
  isWeekUser: () => player.card > 0,
  getExData: () => ({ 51: player.story }),
  // Each need is a pair of kind and value. Kind 5 asks for a passed floor of the tower, and other
  // kinds are read as a level. The first need that fails supplies the tip, so a copy for level 99
  // answers '99'.
  checkOpen: (needs?: readonly (readonly number[])[] | null) => {
    const missing = needs?.find(([what, need]) =>
      what === 5 ? !copies.isTwerPassed(need) : player.level < need,
    );
    return { isOpen: !missing, need: missing?.[1], tips: missing ? `${missing[1]}` : '' };
  },
});
/**
 * The same `items` and `today` objects are handed out before each test, so a test has to replace
 * them and must not write into them.
 */
const FRESH = { level: 50, card: 0, diamonds: 1000, items: {}, today: {}, story: undefined };

let copies: CopyEntity;
let client: Emitter;
let sent: unknown[];
let told: unknown[];
let agrees: boolean;

const record = (type: number, fields: PlainRecord = {}): PlainRecord => ({ 3: type, ...fields });

beforeEach(() => {
  // The clocks come before init and the answers, since a record counts as today's only by
  // comparison with them.
  clock.now = NOON;
  setStandard(NOON);
  setServerDate(MONDAY, addDays(MONDAY, -20), MONDAY);
  // Copies 3000, 3003 and 6503 want level 99, out of reach for the player's 50. Rows 0 and 1 of
  // c_vip belong to a player without and with a card, and their differing counts let the tests
  // tell which one was used.
  useTables({
    c_game: {
      26: ['7,1', '2,1', '8,1'],
      67: [3, 2],
      100: ['8001,8005'],
      133: [50, 50, 50, 40],
      135: ['20049:2'],
      147: [0, 50, 6, 10, 30, 50, 50],
    },
    c_open: { 32: { openRequired: [[1, 22]] } },
    c_vip: {
      0: {
        realmCount: 2,
        buyRealmCount: 1,
        bossCount: 2,
        buyBossCount: 1,
        copyCountV7: 2,
        buyCopyCountV7: 2,
        paTaTreasuryCount: 3,
        buyPaTaTreasuryCount: 5,
      },
      1: { realmCount: 5, buyRealmCount: 1, copyCountV7: 3, buyCopyCountV7: 2, paTaTreasuryCount: 4 },
    },
    c_vipCopy: { 12: { copyIds: [6501, 6504] } },
    t_copy: {
      2001: { type: kind.hell },
      3000: { type: kind.state, cond: [[1, 99]] },
      3001: { type: kind.state },
      3002: { type: kind.state },
      3003: { type: kind.state, cond: [[1, 99]] },
      6501: { type: kind.vip7, lootDisplay: 1 },
      6502: { type: kind.vip7, lootDisplay: 2 },
      6503: { type: kind.vip7, cond: [[1, 99]] },
      6504: { type: kind.vip7 },
      8001: { type: kind.paTa, cond: [], power: 6 },
      8002: { type: kind.paTa, power: 6 },
      8003: { type: kind.paTa, power: 6 },
      8004: { type: kind.paTa, power: 6 },
      8005: { type: kind.paTa, power: 6 },
      20049: { type: kind.abyss },
    },
    t_copyLoot: { 1: { showItems: [[18, 3]] }, 2: { showItems: [[19, 4]] } },
    t_copyLootChild: {
      1: {
        items: [
          [18, 2],
          [19, 4],
        ],
      },
    },
    t_item: {
      1: { color: 3 },
      2: { color: 5 },
      3: { color: 5 },
      4: { color: 2 },
      18: { color: 1 },
      19: { color: 1 },
    },
    t_paTaTreasury: {
      8001: {
        treasury: [
          [1, 1],
          [2, 1],
        ],
        exData: [
          [3, 1],
          [4, 1],
        ],
      },
      8002: {},
      8003: { preview: 1, treasury: [[19, 7]] },
    },
    c_bossOther: {
      980001: { type: 19, nextCopy: 980002 },
      980002: { type: 19, nextCopy: 980003 },
      980003: { type: 19 },
    },
  });
  cmdDispather.off();
  sent = [];
  told = [];
  agrees = true;
  Object.assign(player, FRESH);
  player.set({ 13: 50, 14: NOON, 43: 0 });
  client = Object.assign(new Emitter(), {
    // Only the values of the arguments are kept, in the order in which the sender wrote them, so {
    // copyId: 3001, manyNum: 1 } is recorded as command, 3001, 1.
    request: (command: string, args: object) => sent.push([command, ...Object.values(args)]) > 0,
  });
  const error = ({
    id,
    data = [],
    cb,
  }: {
    id: number;
    data?: unknown[];
    cb?: (answer: string) => void;
  }): void => {
    // Messages with a code are kept as arrays and plain texts as strings, which tells the two
    // apart in `told`. A question is answered at once, before error returns.
    told.push([id, ...data]);
    cb?.(agrees ? 'yes' : 'no');
  };
  Game.instance = { client, error, msgBox: (text: string) => told.push(text) } as unknown as Game;
  vi.spyOn(Game, 'getEntity').mockImplementation(() => player as never);
  copies = new CopyEntity();
  copies.name = 'copyEntity';
  copies.init([]);
  // init was given no records, so it has just asked for the kinds it keeps. That request is no
  // part of a test.
  sent = [];
});

const publish = <T>(value: keyof typeof key, params?: object): T => {
  getEntityInfo('copyEntity', value, params);
  cmdDispather.update();
  return copies.get<T>(key[value])!;
};
const answer = (command: string, value: unknown): void => client.emit(command, command, value);
/** Posts a command and gives what its sender hears. */
function ask(
  command: 'cmd_copy_start' | 'cmd_copy_copyWipe' | 'cmd_copy_paTaTreasury',
  params: object,
): unknown[] {
  const heard: unknown[] = [];
  doCmd(
    command,
    params as never,
    onAnswer(command, (data) => heard.push(data)),
  );
  // The array stays connected to the listener: an answer that comes after this return is still
  // added to it.
  return heard;
}

// The stored number is counted against the 2 free entries of a player without a card. A card
// allows 5 and so adds 3: -2 left becomes 1. A number from an earlier day, or one stored for
// another copy, does not count, and a stored text such as '1' is read as a number.
test.each([
  ['before the first entry', {}, 0, 2],
  ['with a card', {}, 1, 5],
  ['after an entry of today', { 8: NOON, 14: { 3001: '1' } }, 0, 1],
  ['after an entry of yesterday', { 8: YESTERDAY, 14: { 3001: 0 } }, 0, 2],
  ['in another copy', { 8: NOON, 14: { 3002: 0 } }, 0, 2],
  ['with a card that adds its share', { 8: NOON, 14: { 3001: -2 } }, 1, 1],
])('free entries of today %s', (_when, fields, card, left) => {
  player.card = card;
  copies.updateCopyProgress(record(kind.state, fields));
  expect(copies.getCopyCount(3001)).toBe(left);
});

test('VIP copies of one kind share their entries, and each day brings new ones', () => {
  // The counter is 12, the kind, and not a copy id, which is why 6501 and 6502 report the same
  // numbers.
  copies.updateCopyProgress(record(kind.vip7, { 8: NOON, 14: { 12: 0 }, 15: { 12: 1 }, 16: NOON }));
  expect([copies.getCopyCount(6501), copies.getCopyCount(6502), copies.getBuyCopyCount(6502)]).toEqual([
    0, 0, 1,
  ]);
  // Only the time of the purchases moves to yesterday. boughtToday then drops the stored 1 instead
  // of counting it for the new day.
  copies.updateCopyProgress(record(kind.vip7, { 16: YESTERDAY }));
  expect(copies.getBuyCopyCount(6501)).toBe(0);
});

const START = cmdID.start;
const BUY = cmdID.buyCopyCount;
const used = { 8: NOON, 14: { 3001: 0 } };

// The columns are the copy, changes to the player, fields of the progress, the expected messages
// and the expected request. The question for another entry carries the price 50, 0 bought and a
// limit of 1, and it is answered with yes, so either the purchase or the lack of diamonds follows.
// With a card, -3 entries and the 3 it adds make 0. Three of item 78 replace a gold ticket, but
// not after 2 such uses today. Copy 3000 starts although its condition asks for level 99.
test.each([
  ['a story', 3000, {}, {}, [], [START, 3000, 1]],
  ['a closed copy', 3003, {}, {}, ['99']],
  ['no entry left', 3001, {}, used, [[code.noCopyTimes, 50, 0, 1]], [BUY, 3, 3001]],
  ['no diamonds for another', 3001, { diamonds: 49 }, used, [[code.noCopyTimes, 50, 0, 1], [code.noDiamond]]],
  ['all entries bought', 3001, {}, { ...used, 15: { 3001: 1 }, 16: NOON }, [[code.copylimit]]],
  [
    'all bought with a card',
    3001,
    { card: 1 },
    { 8: NOON, 14: { 3001: -3 }, 15: { 3001: 1 }, 16: NOON },
    [[code.copymonthlimit]],
  ],
  ['no ticket', 3001, {}, {}, [[code.gainWay, 2, 1]]],
  ['a ticket', 3001, { items: { 2: 1 } }, {}, [], [START, 3001, 1]],
  ['no gold ticket', 2001, { items: { 78: 2 } }, {}, [[code.gainWay, 8, 1]]],
  ['substitutes for it', 2001, { items: { 78: 3 } }, {}, [], [START, 2001, 1]],
  ['substitutes that are used up', 2001, { items: { 78: 9 }, today: { 3: 2 } }, {}, [[code.gainWay, 8, 1]]],
  ['a floor above others', 8002, {}, {}, ['8001']],
  ['the first floor', 8001, {}, {}, [], [START, 8001, 1]],
])('a fight with %s', (_with, copyId, mine, progress, messages, request = undefined as unknown) => {
  Object.assign(player, mine);
  // The record is filed under kind.state even where the case fights in the tower or for gold.
  // Those cases pass no fields, so it does not affect them.
  copies.updateCopyProgress(record(kind.state, progress));
  const heard = ask(START, { copyId });
  expect(told).toEqual(messages);
  expect(sent).toEqual(request ? [request] : []);
  // Whoever waits for the fight is told at once that there is none.
  expect(heard).toHaveLength(messages.length > 0 ? 1 : 0);
});

// One entry costs 2 tickets, so three cost 6, and with 4 at hand 2 are missing. A floor of the
// tower wants 6 strength and the player has 5. Neither may reach the server.
test('the multiple of an entry counts for tickets of the abyss, strength for the tower', () => {
  player.items = { 2007: 4 };
  ask(START, { copyId: 20_049, manyNum: 3 });
  player.set({ 13: 5 });
  ask(START, { copyId: 8001 });
  expect([told, sent]).toEqual([[[code.gainWay, 2007, 2], [code.strengthUnenough]], []]);
});

test('rows of VIP copies tell what is fought, then what is swept', () => {
  // A function, because the list is computed from the present progress and has to be fetched again
  // after each change.
  const row = () => copies.getNormalCopyList()[0];
  expect(row()).toMatchObject({
    open: true,
    state: 2,
    copyId: 6501,
    freeNum: 2,
    buyNum: 0,
    cost: 0,
    loot: [{ num: 3 }],
  });
  // Below 0 the entries of a card are used that has ended.
  for (const left of [0, -1]) {
    // The free number is passed on as it is, so -1 stays -1, and the 2 entries for sale are not
    // reduced by it.
    copies.updateCopyProgress(
      record(kind.vip7, { 7: { 6501: 1 }, 8: NOON, 10: { 6501: 1 }, 14: { 12: left } }),
    );
    // The third one is closed, so the fourth does not count.
    expect(row()).toMatchObject({
      state: 1,
      copyId: 6502,
      freeNum: left,
      buyNum: 2,
      cost: 40,
      loot: [{ num: 4 }],
    });
  }
});

// A chance of 10_000 is certain and raises both ends, while a smaller one raises only the upper:
// 5, and 5 + 3 = 8. Child row 1 brings 2 or 4 items, so one to three draws range from 2 to 12. Row
// 7 does not exist and adds nothing to the 4 to 8 of two draws. A mere chance of one draw starts
// at 0.
test.each([
  [
    {
      C: [
        [1, 5, 10_000],
        [1, 3, 5000],
      ],
    },
    [5, 8],
  ],
  [{ H: [[1, 10_000]], I: [[1], [3]] }, [2, 12]],
  [
    {
      H: [
        [1, 10_000],
        [7, 10_000],
      ],
      I: [[2]],
    },
    [4, 8],
  ],
  [{ H: [[1, 100]] }, [0, 4]],
])('loot %j brings %j items', (loot, range) => {
  expect(lootRange(loot as never)).toEqual(range);
});

// State 2 can be fought, 1 is done and 0 is closed. A win of last week no longer counts for the
// state, so the first boss is open again and the second closed, yet both keep the part 2 of a boss
// that was beaten.
test.each([
  ['nobody fought', undefined, [2, 0, 0], [1, 0, 0]],
  ['the first is done', { 980001: [1, 0, NOON] }, [1, 2, 0], [2, 1, 0]],
  ['that was last week', { 980001: [1, 0, YESTERDAY], 980002: [1, 0, YESTERDAY] }, [2, 0, 0], [2, 2, 0]],
])('bosses for teams when %s', (_when, story, states, parts) => {
  player.story = story;
  const rows = copies.getTeamCopyList();
  expect([rows.map(({ state }) => state), rows.map(({ tipId }) => tipId)]).toEqual([states, parts]);
});

// Floors are shown in groups of three: 1 is won, 2 is to be fought, 3 is still closed, and 0 is a
// place without a floor, as the last group has only 8004 and 8005. A floor with its award still
// due remains the current one. The treasure number follows the last finished floor but is at least
// 1, and the tower is final at 5.
test.each([
  ['nothing', {}, 1, 1, [2, 3, 3]],
  ['a floor that is passed', { 8001: [-1, 1] }, 2, 1, [1, 2, 3]],
  ['one whose award is still due', { 8001: [0, 1] }, 1, 1, [1, 3, 3]],
  ['a full group', { 8003: [-1, 1] }, 4, 3, [2, 3, 0]],
  ['the last floor, still to win', { 8004: [-1, 1], 8005: [0] }, 5, 4, [1, 2, 0]],
  ['everything', { 8004: [-1, 1], 8005: [-1, 1] }, 5, 5, [1, 1, 0]],
])('the tower after %s', (_after, floors, floorNum, treasureNum, states) => {
  copies.updateCopyProgress(record(kind.paTa, { 7: floors }));
  const info = publish<{ copyList: { state: number }[] }>('cp_expTowerInfo');
  expect(info).toMatchObject({ floorNum, treasureNum, isFinal: treasureNum === 5 });
  expect(info.copyList.map(({ state }) => state)).toEqual(states);
});

test('the treasury shows the most precious things first, and the next one that is special', () => {
  // Colours decide the order: items 2 and 3 have 5, item 1 has 3 and item 4 has 2. Of the equal
  // ones, that of `treasury` precedes that of `exData`. Floor 3 is next because 8003 carries a
  // preview, and its 7 items are what isNext shows.
  const { treasuryList, nextTreasureTower } = publish<TreasuryInfo>('cp_expRewardInfo', { isNext: false });
  expect([treasuryList.map(({ itemInfo }) => itemInfo), nextTreasureTower]).toMatchObject([
    [{ A: 2 }, { A: 3 }, { A: 1 }, { A: 4 }],
    3,
  ]);
  expect(publish<TreasuryInfo>('cp_expRewardInfo', { isNext: true }).treasuryList).toMatchObject([
    { count: 7 },
  ]);
});

// Each refusal changes one thing against a player who could draw. The case with 3 draws today also
// has no strength, which proves that the count is checked before the strength. One item 951 pays
// for a draw even without diamonds.
test.each([
  [1, { level: 21 }, {}, '22'],
  [1, {}, { 43: 0 }, [code.noLevelDown]],
  [1, { level: 49 }, {}, [code.formulaNoOpen, 50]],
  [1, { today: { 25: 3 } }, { 13: 0 }, [code.noFrequency]],
  [1, {}, { 13: 5 }, [code.strengthUnenough]],
  [0, { diamonds: 999 }, {}, [code.noDiamond]],
  [0, { diamonds: 0, items: { 951: 1 } }, {}, undefined],
])('a draw (for strength: %i) by %j %j', (free, mine, fields, message) => {
  // Field 43 has to be 1 for a draw by strength to get past noLevelDown. It comes first so that a
  // case can override it.
  player.set({ 43: 1, ...fields });
  Object.assign(player, mine);
  ask(cmdID.paTaTreasury, { free });
  expect([told, sent]).toEqual(message ? [[message], []] : [[], [[cmdID.paTaTreasury, free]]]);
});

// The three wants are met one after the other, which also fixes the order of the checks. Missing
// stars only show a message, whereas a missing entry or ticket is reported to the sender.
test('a sweep wants stars, an entry and a ticket, and tells what it brought', () => {
  const sweep = (): unknown[] => ask(cmdID.copyWipe, { copyId: 3001, num: 5 });
  expect([sweep(), told]).toEqual([[], [[code.notPerfect]]]);
  copies.updateCopyProgress(record(kind.state, { ...used, 10: { 3001: 3 } }));
  expect(sweep()).toEqual([{ noCopyTimes: 1 }]);
  // Only the used entries are replaced. The three stars from the record before stay, or the sweep
  // would fail on them again.
  copies.updateCopyProgress(record(kind.state, { 14: {} }));
  expect(sweep()).toEqual([{ noItem: 1, itemId: 2, buyNum: 1 }]);
  player.items = { 2: 1 };
  const heard = sweep();
  expect(sent).toEqual([[cmdID.copyWipe, 3001, 5]]);
  // The items under 4 and 14 are joined into one list of rewards. The count under 11 is what was
  // really swept, here 1 of the 5 asked for.
  answer(cmdID.copyWipe, { 1: record(kind.state, { 14: { 3001: 1 } }), 4: { 18: 2 }, 11: 1, 14: { 19: 3 } });
  expect(heard).toMatchObject([
    {
      rewards: [
        { id: 18, num: 2 },
        { id: 19, num: 3 },
      ],
      wipeCount: 1,
    },
  ]);
  expect(copies.getCopyCount(3001)).toBe(1);
});
