/*
 * Plays activities through on a server whose clock the tests set, and checks when they run, what
 * they sell or pay, and what survives an absence or a changed clock. Each test that needs a player
 * calls `begin`, which replaces the shared `ground` and `anna`; the helpers work on whatever these
 * hold at the time. Time moves when a test sets `ground.now`, mostly through `comeBack`, which
 * also runs the entering hook of the activities. Requests then go through `ask` as a client would
 * send them, and `claim` turns a refusal into its name. The moments are chosen by weekday: 4
 * January 2027 is a Monday.
 */
import { expect, test } from 'vitest';
import { activityId, KINDS, plans } from '../../../content/activities/calendar';
import { goods, partner } from '../../../content/activities/goods';
import { NEWCOMER_DAYS } from '../../../content/activities/Plan';
import { parameters, rowOf, rowsOf } from '../../../content/data';
import { WEEK_PRIZES } from '../../../content/tables/chests';
import { activityTaskTypeKey, cTaskTypeKey } from '../../../src/defs/enums/tasks';
import { itemGetTypeKey } from '../../../src/defs/enums/items';
import { mailTypeKey } from '../../../src/defs/enums/mail';
import { cmdID } from '../../../src/defs/models/activityEntity';
import { cmdID as heroes } from '../../../src/defs/models/heroManagerEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import type { Kind } from '../../../src/rules/activity/forms';
import { MASTER, NOVICE } from '../../players/guests';
import { completeKeepsakes } from '../../players/keepsake';
import type { ById } from '../../players/records';
import { turnDay } from '../../players/turnDay';
import { daysLater, serverTime } from '../../services/serverDay';
import { type Guest, Playground } from '../../testing/Playground';
import { refusalOf } from '../../testing/refusalOf';
import { dungeonDeeds } from '../guild/waves';
import { payments } from '../recharge/payments';
import { activities } from './activities';
import { buy } from './claiming';
import { doneIn, STANDINGS } from './doings';
import { drawPrizes, win } from './drawing';
import { Run } from './Run';

const { activity } = dsConsts.ExActivity;
const field = dsConsts.ActivityEntity;
const user = dsConsts.UserEntity;
const mail = dsConsts.MailEntity;

let ground: Playground;
let anna: Guest;

/**
 * `daysHere` makes the account older. That happens after joining, so the activities have to be
 * entered once more to go by the new age.
 */
function begin(moment: string, career = MASTER, daysHere = 0): void {
  ground = new Playground(serverTime(moment));
  anna = ground.join(career);
  anna.player.user[user.createTime] = daysLater(ground.now, -daysHere);
  comeBack(moment);
}

/**
 * Runs the hook of the activities alone, without ending the connection. It sets the clock to any
 * moment, also an earlier one.
 */
function comeBack(moment: string | number): void {
  ground.now = typeof moment === 'string' ? serverTime(moment) : moment;
  ground.game.actFor(anna.player, (call) => activities.entered!(call));
}

/**
 * Gives undefined when the claim succeeds, else the name of the refusal.
 */
const claim = (kind: Kind, index: unknown) =>
  refusalOf(() => anna.ask('a_activity_receive', { activityId: activityId(kind), index }));
/**
 * Reports money as paid without any order, so nothing is bought by it.
 */
const pay = (money: number) =>
  ground.game.actFor(anna.player, () => anna.player.did(payments.moneyPaid, money));
/**
 * Gives the items of each letter with this title, one entry per letter, so that tests can count
 * the letters as well as add up what they hold.
 */
const letters = (title: string) =>
  (anna.ask('a_mail_getList') as Record<string, unknown>[]).flatMap((one) =>
    one[mail.title] === title ? [one[mail.items] as ById<number>] : [],
  );
/** The mornings on which the week card has paid. */
const mornings = (): number =>
  letters('周卡每日钻石').reduce((sum, items) => sum + items[goods.diamond], 0) /
  parameters[id_c_game.mouthlycard]![5]!;

test('sixteen weeks bring every kind, each only while it runs, and never few at a time', () => {
  begin('2027-03-03T10:00');
  const met = new Set<number>();
  for (let day = 0; day < 112; day++) {
    const list = (anna.ask('a_activity_getList') as Record<string, Record<string, number>>[]).map(
      (one) => one[activity],
    );
    expect(list.length).toBeGreaterThan(15);
    // A round includes its start and excludes its end, so an entry whose end is this very moment
    // would already be wrong.
    expect(
      list.filter((one) => one[field.startTime] > ground.now || one[field.endTime] <= ground.now),
    ).toEqual([]);
    for (const one of list) met.add(one[field.id]);
    comeBack(daysLater(ground.now, 1));
  }
  // Names the kinds that were not met on any of the 112 days, so a failure shows which they are.
  expect(KINDS.filter((kind) => !met.has(activityId(kind)))).toEqual([]);
});

test('a season that has begun lasts its weeks, also when the calendar has changed meanwhile', () => {
  begin('2027-02-10T10:00');
  const id = activityId('carnival');
  const { starts } = anna.player.state.more.activityRounds as { starts: Record<number, number> };
  // Writes the start into the player's own notes, as if the season had begun for him that Monday.
  // `Run.at` asks for a begun round before it asks the calendar. The second moment below lies one
  // hour before five full weeks are over.
  starts[id] = serverTime('2027-02-08T00:00');
  const runs = (moment: string): boolean => {
    comeBack(moment);
    return (anna.ask('a_activity_getList') as Record<string, Record<string, number>>[]).some(
      (one) => one[activity][field.id] === id,
    );
  };
  expect(['2027-02-11T10:00', '2027-03-14T23:00'].map(runs)).toEqual([true, true]);
});

test('what an update brings during the day begins at once, and all else goes on until midnight', () => {
  begin('2027-01-04T10:00');
  const { starts } = anna.player.state.more.activityRounds as { starts: Record<number, number> };
  expect(claim('weekLimitShop', '1_5')).toBeUndefined();
  // The same update has moved the shop's week.
  starts[activityId('weekLimitShop')]--;
  // Without a noted start and without progress, the lottery looks like an activity that the player
  // has not met yet.
  delete starts[activityId('lottery')];
  delete anna.player.user[user.activity][activityId('lottery')];
  comeBack('2027-01-04T12:00');
  // The lottery can be used at noon already. The shop still knows the five purchases of the
  // morning, so its round has not been replaced although its noted start no longer fits.
  expect([claim('lottery', 1), claim('weekLimitShop', '1_5')]).toEqual([undefined, 'overBuyTimes']);
  // At midnight the shop's new round begins, and with it a fresh limit.
  comeBack('2027-01-05T00:00');
  expect(claim('weekLimitShop', '1_5')).toBeUndefined();
});

test('who is online when the fish market closes on Sunday evening hears of it once', () => {
  begin('2027-01-10T20:20', MASTER, 5);
  const newsAt = (moment: string): string[] => {
    ground.now = serverTime(moment);
    // The request is there to let the server act for her at the new time; its answer does not
    // matter.
    anna.ask('a_mail_getList');
    return anna.news().filter((name) => name === cmdID.refreshActivityData);
  };
  // Takes away the news that entering has left, so that the counts below begin at nothing.
  newsAt('2027-01-10T20:21');
  expect(['20:29', '20:31', '20:32'].map((hour) => newsAt(`2027-01-10T${hour}`).length)).toEqual([0, 1, 0]);
});

test('every task that an activity sets is counted by some feature', () => {
  begin('2027-01-04T10:00');
  const asked = new Set<number>();
  // `JSON.stringify` serves as a walk through the nested plans: it calls the function for each
  // value in them, and the text it builds is dropped. What has both a type and an amount is taken
  // for a task.
  JSON.stringify(plans, (_name, value?: { type?: number; para?: number }) => {
    if (value?.type && value.para) asked.add(value.type);
    return value;
  });
  // Guards against a walk that finds nothing, with which the last check would pass for no reason.
  expect(asked.size).toBeGreaterThan(10);
  // Pretends that each deed known to the features was done once, and sees which task types that
  // moves.
  const counted = doneIn(new Map([...anna.player.rules.deeds.keys()].map((deed) => [deed, 1])));
  // Types in `STANDINGS` are let through without a deed that counts for them.
  expect([...asked].filter((type) => !STANDINGS[type] && !counted[type])).toEqual([]);
});

test('a target is claimed once when it is reached, and the next round starts from nothing', () => {
  begin('2027-01-10T23:00');
  pay(29);
  expect(claim('rechargeTotal', 0)).toBe('goalNotGet');
  // 29 and 1 make the 30 that the first row asks for. The second row asks for more, so it stays
  // out of reach.
  pay(1);
  expect([0, 0, 1].map((row) => claim('rechargeTotal', row))).toEqual([
    undefined,
    'hasReceivedReward',
    'goalNotGet',
  ]);
  // Midnight to Monday ends the round, and a row that was reached cannot be claimed any more. By
  // February the next round runs, in which the old 30 no longer count.
  comeBack('2027-01-11T00:00');
  expect(claim('rechargeTotal', 0)).toBe('activitiesEnd');
  comeBack('2027-02-01T00:00');
  expect(claim('rechargeTotal', 0)).toBe('goalNotGet');
  pay(30);
  expect(claim('rechargeTotal', 0)).toBeUndefined();
});

test('claims of the gold pass from before its first row was dropped stay with their copies', () => {
  begin('2027-01-04T10:00');
  const { state, user: record } = anna.player;
  const claimed = (): unknown => record[user.activity][activityId('goldPass')];
  // Rows 0, 4 and 1 as they were numbered before. Without the first row each number falls by one:
  // 4 becomes 3, 1 becomes 0, and the claim of the dropped row disappears.
  record[user.activity][activityId('goldPass')] = [0, 4, 1];
  // Without this mark the record passes for an old one, and completing the keepsakes has something
  // to fill in.
  delete (state.more.activityRounds as { isPassMoved?: boolean }).isPassMoved;
  expect(completeKeepsakes(state.more)).toBe(true);
  // The second entering must leave the numbers alone; moved again, they would no longer be 3 and
  // 0.
  for (const round of [1, 2]) {
    comeBack(ground.now);
    expect([round, claimed()]).toEqual([round, [3, 0]]);
  }
});

test('a day counts as paid only from the amount that its page names', () => {
  begin('2027-01-04T10:00');
  pay(6);
  comeBack('2027-01-05T10:00');
  pay(24);
  // The 24 are too little, though yesterday's 6 would make them 30: money does not carry over to
  // the next day. Another 6 on the same day do add up, and that makes one paid day, enough for row
  // 0 but not for row 1.
  expect(claim('rechargeDays', 0)).toBe('goalNotGet');
  pay(6);
  expect([0, 1].map((row) => claim('rechargeDays', row))).toEqual([undefined, 'goalNotGet']);
});

test('a limit holds however the purchases are split, until the week is over', () => {
  begin('2027-01-10T10:00');
  const keys = anna.player.count(goods.goldenKey);
  // The number behind the underscore is how many are bought, and the limit is five. Six at once
  // are refused whole, 3 pass, 3 more would make 6, and 2 fill the limit. A negative count must
  // not pass either, since it could make room again.
  expect(['1_6', '1_3', '1_3', '1_-1', '1_2', '1_1'].map((index) => !claim('weekLimitShop', index))).toEqual([
    false,
    true,
    false,
    false,
    true,
    false,
  ]);
  expect(anna.player.count(goods.goldenKey)).toBe(keys + 5);
  comeBack('2027-01-11T00:00');
  expect(claim('weekLimitShop', '1_5')).toBeUndefined();
});

test('a row with the limit 0 is used up, and one without a limit is not', () => {
  begin('2027-01-04T10:00');
  // Calls `buy` with a made-up row that is free and gives nothing, so the limit alone decides. A 0
  // must not be taken for a missing limit.
  const sell = (num?: number) =>
    refusalOf(() =>
      ground.game.actFor(anna.player, (call) =>
        buy(Run.of(call, 'weekLimitShop')!, [{ items: [], costItems: [], num }], 0, []),
      ),
    );
  expect([sell(0), sell()]).toEqual(['overBuyTimes', undefined]);
});

test.each([
  ['Saturday', '2027-01-05T15:00', '2027-01-09T15:00'],
  ['Monday, since nothing leads to it on Sunday', '2027-01-06T15:00', '2027-01-11T15:00'],
])('a growth gift is sold until %s', (_day, begins, end) => {
  // The gift lasts four days: from Tuesday to Saturday at the same hour. From Wednesday they would
  // end on a Sunday, so it stays a day longer.
  begin(begins);
  // This progress is what the gift waits for; the next entering, at the same moment, starts it.
  anna.player.user[user.activity][activityId('firstRecharge')] = 1;
  comeBack(begins);
  comeBack(end);
  expect(claim('exchangeLimit', 0)).toBeUndefined();
  // The end itself still counts, and one tick later the gift is closed. Another row is asked for,
  // so the purchase before cannot be the cause.
  comeBack(serverTime(end) + 1);
  expect(claim('exchangeLimit', 1)).toBe('activitiesEnd');
});

test('an activity is closed below its level', () => {
  begin('2027-01-04T10:00', { ...MASTER, level: 19 });
  // The refusal is not the one for an ended round: the lottery runs, and it is the level that is
  // missing.
  expect(claim('lottery', 1)).toBe('noLvlActivity');
});

test('the alchemist pays back once, also after his activity has ended', () => {
  begin('2027-01-10T10:00', MASTER, NEWCOMER_DAYS);
  expect([1, 1].map((row) => claim('exchangeRebate', row))).toEqual([undefined, 'noBuySame']);
  // The payback is due three days after the purchase, to the minute. A minute before there is no
  // letter, and entering again a day later brings no second one.
  comeBack('2027-01-13T09:59');
  expect(letters('等价交换')).toEqual([]);
  comeBack('2027-01-13T10:00');
  comeBack('2027-01-14T10:00');
  expect(letters('等价交换')).toEqual([{ [goods.diamond]: 1500 }]);
});

test('the alchemist stays in the list until his last payback, but sells no more', () => {
  begin('2027-01-10T10:00', MASTER, NEWCOMER_DAYS);
  const id = activityId('exchangeRebate');
  claim('exchangeRebate', 1);
  const seen = ['11T10:00', '13T09:00', '14T10:00'].map((moment) => {
    comeBack(`2027-01-${moment}`);
    // Selling has already ended on the eleventh, yet info and progress stay until the payback of
    // the thirteenth at ten. An hour before, they are still there; a day after, both are gone.
    expect(claim('exchangeRebate', 0)).toBe('activitiesEnd');
    return [
      anna.ask('a_activity_getInfo', { activityId: id }) !== undefined,
      id in anna.player.user[user.activity],
    ];
  });
  expect(seen).toEqual([
    [true, true],
    [true, true],
    [false, false],
  ]);
});

test('a day of the seven is ranked as it stood at midnight, however late its player comes back', () => {
  begin('2027-01-04T10:00');
  const bo = ground.join(MASTER);
  ground.game.actFor(bo.player, activities.entered!);
  const atMidnight = bo.player.user[user.rebirthLvl];
  // The fourth day ranks the rating.
  ground.now = serverTime('2027-01-08T10:00');
  // Bo enters first and changes his rating afterwards. A ranking made from his present state would
  // show the lower value, also to Anna, who comes ten hours later.
  ground.game.actFor(bo.player, (call) => {
    activities.entered!(call);
    call.player.user[user.rebirthLvl]--;
  });
  comeBack('2027-01-08T20:00');
  const { userId, rankValue } = dsConsts.SevenDaysTargetEntity;
  const answer = anna.ask('a_fiveDaysTarget_getInfo2') as ById<ById<ById<number>[]>[]>;
  const ranking = answer[dsConsts.SevenDaysTaret.items][3][dsConsts.ExSevenDaysTargetData.rank];
  expect(ranking.find((one) => one[userId] === bo.id)![rankValue]).toBe(atMidnight);
});

test('a newcomer races others in their first week, and neighbours whom he can catch up with', () => {
  // Weaker than the other two, so that her place shows whether she is compared with them.
  begin('2027-01-04T10:00', { ...MASTER, level: 90, magicLevel: 0, gem: 8 });
  const [veteran, friend] = [20, 3].map((daysHere) => {
    const other = ground.join(MASTER);
    other.player.user[user.createTime] = daysLater(ground.now, -daysHere);
    ground.game.actFor(other.player, activities.entered!);
    return other.id;
  });
  const answer = anna.ask('a_fiveDaysTarget_getInfo2') as ById<ById<ById<number>[]>[]>;
  const ranking = answer[dsConsts.SevenDaysTaret.items][0][dsConsts.ExSevenDaysTargetData.rank];
  const places = [veteran, friend, anna.id].map((id) =>
    ranking.findIndex((one) => one[dsConsts.SevenDaysTargetEntity.userId] === id),
  );
  // The veteran of twenty days is left out, the stronger friend leads, and Anna follows ahead of
  // any neighbour. Two players alone could not fill more than ten places, so neighbours must be
  // among them.
  expect(places).toEqual([-1, 0, 1]);
  expect(ranking.length).toBeGreaterThan(10);
});

test('orders that were open side by side bring no more day packs than the limit; the rest buys diamonds', () => {
  begin('2027-01-04T10:00');
  const progress = () => anna.player.user[user.activity][activityId('dayLimitRecharge')] as number[];
  // All three orders are opened before any is paid, so at that time none has reached the limit.
  // Refreshing puts an offer into the third field of the progress, and the order is made for that
  // one.
  const orders = [1, 2, 3].map(() => {
    anna.ask('a_activity_refreshDayShop', { activityId: activityId('dayLimitRecharge') });
    return anna.ask('a_recharge_getRequest', { rechargeId: progress()[2] }) as {
      orderNo: string;
      price: number;
    };
  });
  for (const { orderNo } of orders) {
    anna.ask('a_recharge_checkPayResult', { orderNo });
    anna.ask('a_recharge_handleRequest');
  }
  // Two packs are counted. The third order is paid as well, so its price comes back by letter as
  // ten diamonds for each unit of money.
  expect([progress()[0], letters('礼包已售完')]).toEqual([2, [{ [goods.diamond]: orders[2].price * 10 }]]);
});

test("the lottery's heirlooms are of all places, and only for the jobs that the player has", () => {
  begin('2027-01-04T10:00', { ...MASTER, heroes: 1 });
  const hero = anna.player.state.heroes[0];
  const other = rowsOf('t_hero').find(({ job }) => job === 2)!;
  // Turns her one hero into one of job 2, so that gear for another job would stand out.
  hero[dsConsts.HeroEntity.tempId] = other.id;
  // So many draws make it practically certain that even rare prizes turn up.
  const prizes = ground.game.actFor(anna.player, (call) => drawPrizes(Run.of(call, 'lottery')!, 20_000));
  // Each item counts once, and prizes without a row among the gear drop out. Six different pieces
  // remain, each for job 2.
  const gear = [...new Set(prizes.map(([id]) => id))].flatMap((id) => rowOf('t_itemEquip', id) ?? []);
  expect(gear.map(({ job }) => job)).toEqual([2, 2, 2, 2, 2, 2]);
});

test('a week card pays on seven mornings, whether its holder comes or not', () => {
  begin('2027-01-04T10:00');
  anna.ask('a_user_buyMonthlyOrWeekCard', { cardId: 1 });
  // A morning begins at five. The day of purchase pays nothing, the next pays from 05:00 on and
  // once, and after the seventh no more follow, however late she comes.
  const paid = ['05T04:59', '05T05:00', '05T20:00', '15T10:00', '16T10:00'].map((moment) => {
    comeBack(`2027-01-${moment}`);
    return mornings();
  });
  expect(paid).toEqual([0, 1, 1, 7, 7]);
  // Nobody wants to open seven letters.
  expect(letters('周卡每日钻石')).toHaveLength(1);
});

test('what a player is owed waits until he is back, whatever his guild does for him meanwhile', () => {
  begin('2027-01-10T10:00', MASTER, NEWCOMER_DAYS);
  claim('exchangeRebate', 1);
  anna.ask('a_user_buyMonthlyOrWeekCard', { cardId: 1 });
  anna.leave();
  for (let day = 1; day <= 30; day++) {
    ground.now = daysLater(ground.now, 1);
    // The guild's deed runs an action for a player who is away. It must not hand out what is due,
    // nor use it up.
    ground.game.actFor(anna.player, ({ player }) => player.did(dungeonDeeds.guildChapters));
  }
  anna.comeBack();
  // She returns twice, so that a debt paid on each return would show.
  anna.comeBack();
  expect([letters('等价交换'), mornings()]).toEqual([[{ [goods.diamond]: 1500 }], 7]);
});

test('a prize of the seven days arrives at once, or when its winner is back', () => {
  begin('2027-01-04T10:00');
  const bo = ground.join(MASTER);
  ground.game.actFor(bo.player, activities.entered!);
  const prizes = (guest: Guest): number[] =>
    (guest.ask('a_mail_getList') as ById<unknown>[])
      .filter((one) => one[mail.type] === mailTypeKey.temp7day)
      .flatMap((one) => Object.keys(one[mail.items] as object).map(Number));
  const [first, second] = WEEK_PRIZES;
  anna.leave();
  ground.now = serverTime('2027-01-05T10:00');
  ground.game.actFor(bo.player, activities.entered!);
  // The first day is over. Bo has his prize for the second place at once, while Anna, who is away,
  // has no letter yet although she leads.
  expect([prizes(anna), prizes(bo)]).toEqual([[], [second]]);
  ground.now = serverTime('2027-02-05T10:00');
  ground.game.actFor(bo.player, activities.entered!);
  anna.comeBack();
  anna.comeBack();
  // The first of Bo's has expired.
  expect([prizes(anna), prizes(bo)]).toEqual([Array(7).fill(first), Array(6).fill(second)]);
});

test.each([
  ['was ahead', '2027-01-04T10:00', '2027-02-04T10:00'],
  ['was ahead when it was bought', '2027-02-04T10:00', '2027-02-04T10:00'],
])('a week card pays no more mornings than it has days after a clock that %s', (_when, bought, ahead) => {
  begin(bought);
  anna.ask('a_user_buyMonthlyOrWeekCard', { cardId: 1 });
  comeBack(ahead);
  ground.now = serverTime('2027-01-04T10:00');
  // Setting the clock back does nothing by itself; turning the day lets the features bring back
  // what they had noted for the future.
  ground.game.actFor(anna.player, turnDay);
  // Ten mornings are more than the card has, so a card that started anew with the clock would show
  // up here as more than seven.
  for (let day = 1; day <= 10; day++) comeBack(daysLater(serverTime('2027-01-04T10:00'), day));
  expect(mornings()).toBe(7);
  // The first card is used up by now. Long after the second has run out, the letters again hold no
  // more than seven mornings.
  anna.ask('a_user_buyMonthlyOrWeekCard', { cardId: 1 });
  comeBack('2027-03-20T10:00');
  expect(mornings()).toBe(7);
});

test('a partner who is won is introduced by the page of the draw, one who is given by the field', () => {
  begin('2027-01-04T10:00', { ...NOVICE, level: 20 });
  // Picks out of what the client has heard how each new partner was said to be gained; that
  // decides which page introduces him.
  const sources = (): unknown[] =>
    anna.heard.flatMap(([name, news]) =>
      name === heroes.eventHeroSkin
        ? [(news as Record<number, { getType: number }>)[dsConsts.GameEvent.evData].getType]
        : [],
    );
  // Hands over a chosen partner as a prize, without leaving it to chance whether one is drawn.
  ground.game.actFor(anna.player, (call) => win(Run.of(call, 'lottery')!, [[partner(103), 1]]));
  expect(sources()).toEqual([itemGetTypeKey.event]);
  comeBack('2027-01-05T10:00');
  expect(claim('sevenLogin', 1)).toBeUndefined();
  expect(sources()).toEqual([itemGetTypeKey.event, itemGetTypeKey.copy]);
});

test('free draws pile up to two, and score stands in for missing tickets', () => {
  begin('2027-01-04T10:00');
  const { player } = anna;
  const hold = (tickets: number) =>
    ground.game.actFor(player, () => {
      // Pays away whatever tickets she has before giving the wanted number, so the count is exact.
      player.pay([[goods.lottery, player.count(goods.lottery)]]);
      player.give([[goods.lottery, tickets]]);
    });
  comeBack('2027-01-07T10:00');
  const drawn = [1, 2, 3].map(() => {
    // Set back before each draw, so that tickets gained meanwhile cannot pay for the next one.
    hold(0);
    return !claim('lottery', 1);
  });
  // Three days have passed since the start, but two free draws are the most that wait.
  expect(drawn).toEqual([true, true, false]);
  hold(4);
  const score = player.count(goods.dScore);
  expect(claim('lottery', 10)).toBeUndefined();
  // Four tickets cover four of the ten draws; the six others cost 10 points of score each.
  expect(score - player.count(goods.dScore)).toBe(60);
});

test('different deeds of one kind of task add up', () => {
  // The two keys are separate objects, so the map keeps both, though their task is the same. Their
  // 2 and 3 must come out as 5 and not as the later one alone.
  const steps = new Map([2, 3].map((times) => [{ task: cTaskTypeKey.hell }, times]));
  expect(doneIn(steps)).toEqual({ [activityTaskTypeKey.passHellCopyNum]: 5 });
});
