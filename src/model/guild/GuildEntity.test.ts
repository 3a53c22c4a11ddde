/*
 * Tests the guild model through the paths the game uses: pushes from the server, player commands,
 * and the values and lists read afterwards. Each test starts with a fresh game, a set clock and
 * small tables, and some then call `join` to become a member. Requests and messages are collected
 * in `game.sent` and `game.said`, which the tests compare with what they expect.
 */
import { beforeEach, expect, test } from 'vitest';
import { Game } from '../../core/app/Game';
import { newDate, setStandard } from '../../core/base/serverClock';
import { doCmd } from '../../core/model/commands';
import { spItemIdKey as item } from '../../defs/enums/items';
import { prop_BagEntity } from '../../defs/models/bagEntity';
import { cmdID, prop_GuildEntity as key } from '../../defs/models/guildEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { c_guildGrown_id } from '../../defs/tables/columns';
import { id_c_game, id_c_msgCode as code } from '../../defs/tables/rowIds';
import { getTreasureLevel } from '../../rules/guild';
import { useTables } from '../../rules/testing/useTables';
import { DAY, MINUTE, SECOND } from '../../rules/time/serverDays';
import { type ModelGame, useGame } from '../testing/useGame';
import type { GuildEntity } from './GuildEntity';
import { getRankFileLvl } from './records';
import type { Title } from './titles';
import { work } from './work';

const own = dsConsts.GuildPersonalEntity;
const box = dsConsts.GuildGiftBoxEntity;
const user = dsConsts.UserEntity;
const ME = 9;

let game: ModelGame;
let guild: GuildEntity;

const now = (): number => newDate().getTime();

/**
 * Sets up the player's id and spendable points, then pushes the membership before the guild data.
 * `points` goes into the bag as an item, since that is what the player pays with.
 */
function join(level: number, points = 0): void {
  Game.getEntity('userEntity').set({ [user.id]: ME });
  Game.getEntity('bagEntity').set({ [prop_BagEntity.bag]: { [item.guildAct]: points } });
  game.push(cmdID.personalUpdate, { [own.guildId]: 1 });
  game.push(cmdID.update, {
    [dsConsts.ExGuildData.isGuild]: true,
    [dsConsts.ExGuildData.guildData]: { [key.lvl]: level },
  });
  // Joining may send requests of its own; clearing them lets a test count only those it causes.
  game.sent = [];
}

beforeEach(() => {
  // The clock stands at midday UTC, so a time one `DAY` earlier belongs to the previous day.
  setStandard('2027-01-06T12:00:00Z');
  game = useGame();
  guild = Game.getEntity('guildEntity');
  // Tests lean on these numbers: envelopes of kind 1 cost 50 and those of kind 2 cost 500, while
  // kind 3 has no price. Member level n needs 10 × n contribution, up to row 31.
  useTables({
    c_game: { 65: { 8: 5 }, 70: { 2: 100 }, 130: ['1,50;2,500'] },
    c_lvl: Object.fromEntries(
      Array.from({ length: 31 }, (_, i) => [i + 1, { rankFileNeedAct: 10 * (i + 1) }]),
    ),
    c_guildLvl: {
      1: {
        ennobleCount: [
          [1, 9],
          [3, 2],
        ],
      },
      2: {
        ennobleCount: [
          [1, 9],
          [3, 2],
          [4, 1],
        ],
      },
    },
    c_guildEnnoble: { 1: {}, 3: {}, 4: { ennobleGuildLvlCfg: 2 }, 5: { ennobleGuildLvlCfg: 3 } },
  });
});

test('the levels of members and of the treasury begin exactly at their borders', () => {
  // Level 1 begins at 10 and level 30 at 300. Although row 31 exists and asks for 310, 9999 still
  // gives 30.
  expect([9, 10, 299, 300, 9999].map(getRankFileLvl)).toEqual([0, 1, 29, 30, 30]);
  expect([4, 5, 14, 15, 29, 30].map(getTreasureLevel)).toEqual([0, 1, 1, 2, 2, 3]);
});

test('tasks without a level are there from the start, and what has no order comes first', () => {
  useTables({
    c_game: {
      [id_c_game.guildGrownCfg]: {},
      [id_c_game.guildVitalityCfg]: {},
      [id_c_game.guildWeekVitalityCfg]: {},
    },
    c_guildGrown: { 1: { seniority: 1 }, 2: { openlv: 1 }, 3: { openlv: 2 } },
    c_guildGift: { 1: { seniority: 1, rewardId: 1 }, 2: { rewardId: 1 } },
  });
  join(1);
  const { taskList } = work.values.cp_guildTask(guild);
  // Task 3 needs guild level 2 and is left out at level 1. Task 2 has no `seniority`, which places
  // it before task 1 with its 1.
  expect(taskList.map(({ taskCfg }) => taskCfg[c_guildGrown_id])).toEqual([2, 1]);
  expect(guild.getGuildOutGiftList().map(({ giftId }) => giftId)).toEqual([2, 1]);
});

test('applications stay when they come before the membership, and go with it', () => {
  const applied = () => guild.get<unknown[]>(key.appliedMembers)?.length;
  const guildData = { [key.appliedMembers]: [{}] };
  // The guild data arrives while the guild id is still 0. Going from 0 to 1 must keep the
  // applications, whereas going from 1 to 0 must drop them.
  game.push(cmdID.update, { [dsConsts.ExGuildData.guildData]: guildData });
  game.push(cmdID.personalUpdate, { [own.guildId]: 1 });
  expect(applied()).toBe(1);
  game.push(cmdID.personalUpdate, { [own.guildId]: 0 });
  expect(applied()).toBeUndefined();
});

// The wait is 15 minutes. After 14 minutes and 1 second, 59 seconds remain, and the message must
// start with 1; at exactly 15 minutes the request goes out.
test.each([
  [14 * MINUTE + SECOND, 0, [[code.cantEnterGuildCd, expect.stringMatching(/^1\D*/)]]],
  [15 * MINUTE, 1, []],
])('joining %i ms after leaving', (since, sent, said) => {
  game.push(cmdID.personalUpdate, { [own.lastQuipGuildTime]: now() - since });
  doCmd(cmdID.joinGuild, { guildId: 1 });
  expect([game.sent.length, game.said]).toEqual([sent, said]);
});

// The first case fails on the guild level alone, the second by a single point, as a hundred draws
// need 10,000.
test.each([
  [4, 10_000, [[code.noGuildLevel, 5]]],
  [5, 9999, [[code.ctrbUnenough]]],
  [5, 10_000, []],
])('a hundred draws at level %i with %i points', (level, points, said) => {
  join(level, points);
  doCmd(cmdID.lottery, { count: 100 });
  // Either one message appears and nothing is sent, or one request is sent in silence: `1 -
  // said.length` covers both.
  expect([game.said, game.sent.length]).toEqual([said, 1 - said.length]);
});

test('envelopes that can be opened come first, opened ones last and the newest of them first', () => {
  join(1, 50);
  const envelope = (id: number, kind: number, takers: number[] = [], left = DAY) => ({
    [box.id]: id,
    [box.giftBoxId]: kind,
    [box.recvers]: takers,
    [box.endTime]: now() + left,
  });
  const [cheap, dear, priceless] = [1, 2, 3];
  game.push(cmdID.giftBoxList, [
    envelope(1, cheap, [ME]),
    envelope(2, cheap, [ME]),
    envelope(3, priceless),
    envelope(4, dear),
    envelope(5, cheap, [ME + 1]),
    envelope(6, cheap),
    envelope(7, cheap, [], 0),
  ]);
  // With 50 points, 5 and 6 can be opened, as the taker of 5 is another member. Next come 3,
  // without a price, and 4, too dear, by rising id. The player has opened 2 and 1, so they end the
  // list by falling id. Number 7 ends at the present moment and is gone.
  expect(guild.getGiftBoxList().map(({ id }) => id)).toEqual([5, 6, 3, 4, 2, 1]);
  // Moving from guild 1 to guild 2 must empty the boxes of the former guild.
  game.push(cmdID.personalUpdate, { [own.guildId]: 2 });
  expect(guild.getGiftBoxList()).toEqual([]);
});

test.each([
  [
    1,
    [
      [1, 9],
      [3, 1],
      [4, 'locked'],
    ],
  ],
  [
    2,
    [
      [1, 9],
      [4, 1],
      [5, 'locked'],
    ],
  ],
])('the titles of a guild of level %i, with their free places', (level, expected) => {
  join(level);
  // One place of title 3 is taken, so at level 1 it shows 2 - 1 = 1. Title 4 needs level 2 and is
  // locked there; at level 2 it opens and 5 becomes the locked one.
  guild.set({ [key.ennobleData]: { 3: 1 } });
  guild.publish('cp_ennobleInfo');
  const { ennobleList } = guild.get<{ ennobleList: Title[] }>(key.cp_ennobleInfo)!;
  expect(ennobleList.map((title) => [title.ennobleId, title.isOpen ? title.ennobleNum : 'locked'])).toEqual(
    expected,
  );
});

test("yesterday's vitality and opened chests do not count today", () => {
  join(1);
  guild.set({ [key.todayHyd]: 400 });
  // The stored 400 and the opened chest are the same in both rounds. Only `actLastTime` differs,
  // so the zeros come from the getters and not from a reset.
  const seen = [now(), now() - DAY].map((time) => {
    game.push(cmdID.personalUpdate, { [own.actLastTime]: time, [own.fuliChests]: [1, 0, 0] });
    return [guild.getTodayHyd(), guild.guildPersonal.fuliChests[0]];
  });
  expect(seen).toEqual([
    [400, 1],
    [0, 0],
  ]);
});
