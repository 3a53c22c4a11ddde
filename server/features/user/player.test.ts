/*
 * Plays against a server started anew for each test and compares the client's model with what the
 * server answers. `play` has to log in before a test reads `user`. After that, `told` sends a
 * command of the model and waits for the watched value, while `ask` sends a bare request and
 * returns its answer, where a refusal carries a code in `m`. Time stands still for the server
 * until a test raises `now`.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { rowsOf } from '../../../content/data';
import { Game } from '../../../src/core/app/Game';
import type { PlainRecord } from '../../../src/core/base/values';
import { doCmd, getEntityInfo } from '../../../src/core/model/commands';
import type { Command } from '../../../src/defs/models/tables';
import { cmdID, prop_UserEntity as key } from '../../../src/defs/models/userEntity';
import { id_c_msgCode as code } from '../../../src/defs/tables/rowIds';
import { clock } from '../../../src/platform/clock/Clock';
import type { UserEntity } from '../../../src/model/user/UserEntity';
import { HeadlessClient } from '../../testing/HeadlessClient';
import { MORNING } from '../../testing/morning';
import { type RunningGame, startGame } from '../../testing/startGame';

const HOUR = 3_600_000;

let game: RunningGame;
let client: HeadlessClient;
let user: UserEntity;
/**
 * The server reads this variable through the function given to `startGame`, so an assignment in a
 * test moves its time without a restart.
 */
let now: number;
let port: number;

beforeEach(async () => {
  now = MORNING;
  // The pairs of name and password are the ones that the tests hand to `play`.
  game = await startGame({ now: () => now }, 'novice:one,master:two');
  ({ port } = game);
  client = new HeadlessClient(port);
});

afterEach(async () => {
  // This closes whichever client is current: a test that logs in again puts a new one into the
  // variable and closes the old one itself.
  client.close();
  await game.stop();
});

async function play(name: string, password: string): Promise<void> {
  await client.enter('Login', name, password);
  user = Game.getEntity('userEntity');
}

/** What the client's model tells after a command was answered. */
async function told(value: keyof typeof key, command: Command, params?: object): Promise<PlainRecord> {
  let heard: PlainRecord | undefined;
  const hear = (values: PlainRecord): void => void (heard = values[key[value]] as PlainRecord);
  // Watching begins before the command is sent, so that the answer cannot slip by unheard. The
  // same function and key are needed again to end the watching.
  user.watch(hear, undefined, key[value]);
  doCmd(command, params);
  await client.until(() => heard !== undefined);
  user.unwatch(hear, undefined, key[value]);
  return heard!;
}

/** Asks the server, and waits until the client has heard the answer too. */
const ask: HeadlessClient['ask'] = async (...request) => {
  const answer = await client.ask(...request);
  // The checks read `user` right after an `ask`, so the client's clock is stepped once the answer
  // is there.
  clock.step(1);
  return answer;
};

/**
 * Picks one field from each row and keeps the order: rows with `state` 0, 1 and 1 give `[0, 1,
 * 1]`.
 */
const numbers = (list: unknown, field: string): unknown[] => (list as PlainRecord[]).map((row) => row[field]);

test('after the tutorial a player is free, and has the strength for his stage', async () => {
  await play('novice', 'one');
  expect([user.isInForceGuide(), user.getLvl(), Game.getEntity('copyEntity').getNormalCurCopyPass()]).toEqual(
    [false, 8, 5],
  );
  expect(user.getCombat()).toBeGreaterThan(5000);
});

test('for the master nothing is locked but what the month card opens', async () => {
  await play('master', 'two');
  // What stays in the list is what the client's own check calls closed. Comparing keys lets a
  // failure name the rows.
  const locked = rowsOf('c_open').filter(({ openRequired }) => {
    const test = {
      heroId: Game.getEntity('heroManagerEntity').mainHero!.id,
      heroEquipIndex: 0,
      heartStuntId: 1000,
    };
    return !user.checkOpen(openRequired, test).isOpen;
  });
  expect(locked.map(({ key }) => key)).toEqual(['vip21Copy']);
});

test('shares are counted, rewarded and rest for a while', async () => {
  await play('novice', 'one');
  const first = await told('cp_dailyShare', cmdID.puxShare);
  // Only the first row has state 0, and it is the one that can be claimed next; index 1, with
  // state 1, is refused further down.
  expect([numbers(first.threeRewards, 'state'), numbers(first.threeRewards, 'isGet')]).toEqual([[0, 1, 1], [0, 0, 0]]); // prettier-ignore
  const diamonds = user.getDiamond();
  // The model's command takes `index`, while the bare request below takes `idx`.
  const claimed = await told('cp_dailyShare', cmdID.getPuxShareReward, { index: 0 });
  expect([numbers(claimed.threeRewards, 'isGet'), user.getDiamond() - diamonds]).toEqual([[1, 0, 0], 50]);
  expect(await ask('a_user_getPuxShareReward', { idx: 0 })).toMatchObject({
    m: code.hasReceivedReward,
  });
  expect(await ask('a_user_getPuxShareReward', { idx: 1 })).toMatchObject({ m: code.giftNonstandard });
  expect(await ask('a_user_puxShare')).toMatchObject({ m: code.tooFrequently });
  const invited = await told('cp_dailyShare', cmdID.getInviteReward, { index: 0 });
  // `diamonds` was read before both rewards, so 100 is the sum: 50 for the share and 50 for the
  // invitation.
  expect([numbers(invited.fiveRewards, 'isGet'), user.getDiamond() - diamonds]).toEqual([
    [1, 0, 0, 0, 0],
    100,
  ]);
});

test('what the player follows, buys and is paid for once a day', async () => {
  // The fish market opens after a player's first days.
  now += 48 * HOUR;
  await play('master', 'two');
  const boss = rowsOf('c_bossOther').find(({ type }) => type === 14)!.id;
  await ask('a_user_followZhongLiBoss', { id: boss });
  await ask('a_user_followActivity', { activityId: 8, index: 2 });
  // `a_user_followActivity` is a switch: the first request turns the entry at index 2 from 1 to 0,
  // and the same request below turns it back. Bosses have one request for each direction.
  expect([user.getBossFollowList(), user.getExData()[57]]).toEqual([[boss], { 8: [1, 1, 0, 1, 1, 1] }]);
  await ask('a_user_unfollowZhongLiBoss', { id: boss });
  await ask('a_user_followActivity', { activityId: 8, index: 2 });
  expect([user.getBossFollowList(), user.getExData()[57]]).toEqual([[], { 8: [1, 1, 1, 1, 1, 1] }]);

  const card = await told('cp_monthCard', cmdID.buyCard, { cardId: 0 });
  expect([card.isMonthUser, user.getEmployRewardMaxNum()]).toEqual([true, 3]);

  // The price has to be read before buying, because the purchase raises it.
  const price = user.getBuyLingyunCos();
  const before = user.getDiamond();
  await ask('a_user_buyLingyun');
  expect([before - user.getDiamond(), user.getBuyLingyunCount()]).toEqual([price, 1]);
  expect(user.getBuyLingyunCos()).toBeGreaterThan(price);

  expect(user.isGetAddToHomeReward()).toBe(false);
  expect(await ask('a_user_getAddToHomeReward')).not.toHaveProperty('m');
  expect(user.isGetAddToHomeReward()).toBe(true);
  expect(await ask('a_user_getAddToHomeReward')).toMatchObject({ m: code.hasReceivedReward });
});

test('heroes fight on while the player is away: a day at most, and after eight hours for less', async () => {
  await play('master', 'two');
  // These milliseconds are held back from the absence and added after the login, so that each
  // round still moves the time by exactly `hours`.
  const WELCOME = 2000;
  const exp: number[] = [];
  // One minute brings no report, eight hours are paid in full, and 100 hours go beyond the limit
  // of a day.
  for (const hours of [1 / 60, 8, 100]) {
    const gold = user.getGold();
    client.close();
    now += hours * HOUR - WELCOME;
    client = new HeadlessClient(port);
    await play('master', 'two');
    // The report waits until the screens are there.
    now += WELCOME;
    // After the short absence no report is awaited, and the defaults in the next line stand in for
    // it with zeros.
    if (hours > 1) await client.until(() => user.has(key.cp_offLineData));
    const { offlineTime = 0, offlineGold = 0, ...report } = user.get<PlainRecord>(key.cp_offLineData) ?? {};
    // For 100 hours the report has to say 24 * 3600 = 86400 seconds, and the purse must have grown
    // by just the gold it names.
    expect([offlineTime, user.getGold() - gold]).toEqual([
      hours > 1 ? Math.min(hours, 24) * 3600 : 0,
      offlineGold,
    ]);
    exp.push(report.offlineExp as number);
  }
  // A full day counts 8 hours whole and 16 at 0.8, which is 20.8 hours against 8, a ratio of 2.6.
  expect(exp[2] / exp[1]).toBeCloseTo((8 + 0.8 * 16) / 8);
});

test('screens ask for what comes from the server', async () => {
  await play('novice', 'one');
  await told('cp_dailyShare', cmdID.puxShare);
  const heard = vi.fn();
  user.watch(heard, undefined, key.cp_inviteReward);
  getEntityInfo('userEntity', 'cp_inviteReward');
  await client.until(() => heard.mock.calls.length > 0);
  expect(heard.mock.lastCall![0]).toMatchObject({ [key.cp_inviteReward]: [{ itemId: '18', itemNum: 10 }] });
});
