/*
 * Plays through absences and visits on a playground whose clock the tests move, then reads the
 * offline reports that the guest has heard. The tests cover when time away is paid, how much of
 * it, and whether the finds are good enough to wear.
 */
import { expect, onTestFinished, test } from 'vitest';
import { rowOf, rowsOf } from '../../../content/data';
import { scoreOf } from '../../../content/spoils';
import { BossBattleType } from '../../../src/defs/enums/battle';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { cmdID } from '../../../src/defs/models/userEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { HOUR, MINUTE } from '../../../src/rules/time/serverDays';
import { MASTER, NOVICE } from '../../players/guests';
import { serverTime } from '../../services/serverDay';
import { Playground } from '../../testing/Playground';
import { offline } from './offline';

const ILLUSION_BOSS = rowsOf('c_bossOther').find(({ type }) => type === BossBattleType.huanjingBoss)!.id;

type Report = [
  seconds: number,
  exp: number,
  gold: number,
  level: number,
  kept: number,
  sold: number,
  found: [id: number, count: number][],
];

test('whoever leaves during the lessons is paid for that time once, when they are over', () => {
  const ground = new Playground(serverTime('2027-01-04T10:00'));
  onTestFinished(() => ground.close());
  const guest = ground.join();

  /** Hours and kept pieces in the reports that he sees after being away and learning on. */
  function comeBack(hoursAway: number, guideId: number): number[][] {
    // A copy, because the counts from before are still needed once the bag has changed.
    const before = { ...guest.player.user[dsConsts.UserEntity.bag] };
    ground.now += hoursAway * HOUR;
    ground.game.actFor(guest.player, offline.entered!);
    guest.ask('a_user_updateGuide', { guideId });
    // The beats let `payAway` run after the guide has moved on, and the time after each lets the
    // delayed report arrive.
    for (let beat = 0; beat < 3; beat++) {
      guest.ask('a_user_heartbeat');
      ground.pass(10_000);
    }
    // Taking everything out of `heard` keeps these reports from being seen again by the next call.
    const reports = guest.heard.splice(0).filter(([name]) => name === cmdID.offLineData);
    return reports.map(([, report]) => {
      const [seconds, , , , kept, sold, found] = report as Report;
      // The bag must have grown by exactly what the report lists as found.
      expect(found.map(([id]) => [id, guest.player.count(id) - (before[id] ?? 0)])).toEqual(found);
      // A sold piece becomes two stones at least.
      expect(new Map(found).get(item.intensify)).toBeGreaterThanOrEqual(2 * sold);
      return [Math.round(seconds / 3600), kept];
    });
  }

  // The 3 and 4 hours pile up during the lessons and come as one report of 7 once the guide
  // reaches 10,006. The last call pays its own 2 hours only.
  expect([
    comeBack(0, 0),
    comeBack(3, 10_002),
    comeBack(4, 10_005),
    comeBack(0, 10_006),
    comeBack(2, 10_006),
  ]).toEqual([[], [], [], [[7, 12]], [[2, 12]]]);
});

// Numbers in `deeds` are hours, and `paid` lists the hours of each expected report. Two visits of
// 0.8 with the field between them stay under an hour each and bring nothing, but without the field
// they add up to 1.6. A page closed after 2 hours in the city and opened 3 hours later gives 5.
test.each<[what: string, deeds: ('city' | 'boss' | 'field' | 'cut' | 'enter' | number)[], paid: number[]]>([
  ['a night in the city', ['city', 6, 'field', 'field'], [6]],
  ['a night with an illusion boss', ['boss', 6, 'field'], [6]],
  ['a night in the field', ['field', 6, 'field'], []],
  ['short visits', ['city', 0.8, 'field', 'city', 0.8, 'field', 'boss', 0.8, 'field'], []],
  ['from the city straight to a boss', ['city', 0.8, 'boss', 0.8, 'field'], [1.6]],
  ['a link lost after a long visit', ['city', 2, 'cut', 'enter', 'field', 0.5, 'field'], [2]],
  ['a link lost after a short visit', ['city', 0.8, 'cut', 'enter', 'city', 0.8, 'field'], []],
  ['a page closed in the city', ['city', 2, 'cut', 3, 'enter', 'field'], [5]],
  ['a clock that is put back', ['city', -2, 1.5, 'field'], [1.5]],
])('long visits count as time away, once the player is in the field again: %s', (_what, deeds, paid) => {
  const ground = new Playground(serverTime('2027-01-04T10:00'));
  onTestFinished(() => ground.close());
  const guest = ground.join(MASTER);
  guest.comeBack();
  // The heartbeat falls between two rooms. It must neither add to the visit nor end it, since only
  // being back in the field does that.
  const goTo = (room: object): void => {
    guest.say('syncLeave');
    // The next map takes a while to load.
    guest.ask('a_user_heartbeat');
    guest.say('syncEnter', room);
  };
  const does = {
    city: () => goTo({ mapType: BossBattleType.city, posArr: [] }),
    boss: () => goTo({ id: ILLUSION_BOSS }),
    field() {
      guest.say('syncLeave');
      guest.ask('a_fight_getAndInitNextLoot');
      // Long enough for the report, which is sent 2 seconds after the pay.
      ground.pass(5000);
    },
    cut: () => guest.leave(),
    enter: () => guest.comeBack(),
  };
  for (const deed of deeds) {
    // Online, time passes in minutes with a heartbeat each. Offline, or when the clock goes back,
    // it jumps in one step.
    if (typeof deed === 'string') does[deed]();
    else if (deed < 0 || !ground.game.online.has(guest.id)) ground.now += deed * HOUR;
    else {
      for (let beat = 0; beat < 60 * deed; beat++) {
        ground.now += MINUTE;
        guest.ask('a_user_heartbeat');
      }
    }
  }
  const reports = guest.heard.filter(([name]) => name === cmdID.offLineData);
  // Seconds become hours with one decimal: 5760 / 360 = 16, and a tenth of that is 1.6.
  expect(reports.map(([, report]) => Math.round((report as Report)[0] / 360) / 10)).toEqual(paid);
});

test('a night brings something better for every place of every hero', () => {
  const ground = new Playground(serverTime('2027-01-04T22:00'));
  onTestFinished(() => ground.close());
  const { player } = ground.join(NOVICE);
  // This entry notes when the player was seen, so the next one finds nine hours to pay. The ninth
  // lies beyond the full rate and counts as 0.8.
  ground.game.actFor(player, offline.entered!);
  ground.now += 9 * HOUR;
  ground.game.actFor(player, offline.entered!);

  const pieces = Object.values(player.user[dsConsts.UserEntity.equipBag]);
  const betterThan = (worn: number): number => {
    const { job, type } = rowOf('t_itemEquip', worn)!;
    const better = pieces.filter(([template, , , isWorn]) => {
      const row = rowOf('t_itemEquip', template)!;
      // Worn pieces are left out, so only what lies ready in the bag counts.
      return !isWorn && row.job === job && row.type === type && scoreOf(template) > scoreOf(worn);
    });
    return better.length;
  };
  // For each of the 16 worn pieces exactly two better ones are expected, as many as the heroes
  // keep of one kind for one job.
  const worn = pieces.filter(([, , , isWorn]) => isWorn).map(([template]) => template);
  // Rings and bracelets are worn in pairs.
  expect(worn.map(betterThan)).toEqual(Array(16).fill(2));
});
