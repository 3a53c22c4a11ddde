import { expect, onTestFinished, test } from 'vitest';
import { rowOf } from '../../../content/data';
import { scoreOf } from '../../../content/spoils';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { cmdID } from '../../../src/defs/models/userEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { HOUR } from '../../../src/rules/time/serverDays';
import { NOVICE } from '../../players/guests';
import { serverTime } from '../../services/serverDay';
import { Playground } from '../../testing/Playground';
import { offline } from './offline';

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
    const before = { ...guest.player.user[dsConsts.UserEntity.bag] };
    ground.now += hoursAway * HOUR;
    ground.game.actFor(guest.player, offline.entered!);
    guest.ask('a_user_updateGuide', { guideId });
    for (let beat = 0; beat < 3; beat++) {
      guest.ask('a_user_heartbeat');
      ground.pass(10_000);
    }
    const reports = guest.heard.splice(0).filter(([name]) => name === cmdID.offLineData);
    return reports.map(([, report]) => {
      const [seconds, , , , kept, sold, found] = report as Report;
      expect(found.map(([id]) => [id, guest.player.count(id) - (before[id] ?? 0)])).toEqual(found);
      // A sold piece becomes two stones at least.
      expect(new Map(found).get(item.intensify)).toBeGreaterThanOrEqual(2 * sold);
      return [Math.round(seconds / 3600), kept];
    });
  }

  expect([
    comeBack(0, 0),
    comeBack(3, 10_002),
    comeBack(4, 10_005),
    comeBack(0, 10_006),
    comeBack(2, 10_006),
  ]).toEqual([[], [], [], [[7, 12]], [[2, 12]]]);
});

test('a night brings something better for every place of every hero', () => {
  const ground = new Playground(serverTime('2027-01-04T22:00'));
  onTestFinished(() => ground.close());
  const { player } = ground.join(NOVICE);
  ground.game.actFor(player, offline.entered!);
  ground.now += 9 * HOUR;
  ground.game.actFor(player, offline.entered!);

  const pieces = Object.values(player.user[dsConsts.UserEntity.equipBag]);
  const betterThan = (worn: number): number => {
    const { job, type } = rowOf('t_itemEquip', worn)!;
    const better = pieces.filter(([template, , , isWorn]) => {
      const row = rowOf('t_itemEquip', template)!;
      return !isWorn && row.job === job && row.type === type && scoreOf(template) > scoreOf(worn);
    });
    return better.length;
  };
  const worn = pieces.filter(([, , , isWorn]) => isWorn).map(([template]) => template);
  // Rings and bracelets are worn in pairs.
  expect(worn.map(betterThan)).toEqual(Array(16).fill(2));
});
