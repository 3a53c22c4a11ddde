/*
 * Lets days pass for one guest and checks that neighbours have fought him on the ladder, raided
 * him and joined his guild. Raising `ground.now` moves the time, and `come` then runs the
 * feature's `entered` handler, which makes up for the hours since the last visit.
 */
import { expect, onTestFinished, test } from 'vitest';
import { fightTypeKey } from '../../../src/defs/enums/fights';
import { guildJoinConKey } from '../../../src/defs/enums/guild';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { DAY, HOUR } from '../../../src/rules/time/serverDays';
import { MASTER } from '../../players/guests';
import type { ById } from '../../players/records';
import { serverTime } from '../../services/serverDay';
import { Playground } from '../../testing/Playground';
import { fightLog } from '../arena/duels';
import { findGuild, freePlaces, memberIds } from '../guild/guilds';
import { visits } from './visits';

const record = dsConsts.ArenaRecordEntity;

test('neighbours challenge, raid and join a player, also while he is away', () => {
  const ground = new Playground(serverTime('2027-01-05T10:00'));
  onTestFinished(() => ground.close());
  const guest = ground.join(MASTER);
  const come = (): void => ground.game.actFor(guest.player, visits.entered!);
  const rank = (): number => (guest.ask('a_arena_getInfo') as ById<number>)[dsConsts.ArenaEntity.rank];
  const guild = () => findGuild(ground.game, guest.id)!;
  // Keeps the fights of one kind in which the guest was the one attacked.
  const defences = (kind: number) =>
    (fightLog(guest.player, kind) as ById<number>[]).filter((fight) => fight[record.enemyId] === guest.id);

  // To the top of the ladder.
  while (rank() > 1) {
    const [best] = (guest.ask('a_arena_getInfo') as ById<number[]>)[dsConsts.ArenaEntity.fightRanks];
    guest.ask('a_arena_fightStart', { rank: best });
    guest.ask('a_arena_fightEnd', { rank: best, isWin: true });
    ground.now += HOUR;
  }
  guest.ask('a_guild_establishGuild', { name: '星火' });
  come();
  expect(memberIds(guild())).toHaveLength(1);
  const ranks: number[] = [];
  // The time moves one day per round because a visit makes up for 24 hours at most; ten days in
  // one leap would count as one.
  for (let day = 0; day < 10; day++) {
    ground.now += DAY;
    come();
    ranks.push(rank());
    // From the third day on, newcomers have to apply, so that the guild ends up with both members
    // and applicants.
    if (day === 2) guest.ask('a_guild_guildSetting', { joinCon: guildJoinConKey.verify, joinLvl: 1 });
  }
  expect(defences(fightTypeKey.arena).length).toBeGreaterThan(10);
  // The days began at rank 1, so a higher number shows that a neighbour took his place.
  expect(Math.max(...ranks)).toBeGreaterThan(1);
  expect(defences(fightTypeKey.pk).length).toBeGreaterThan(2);
  const times = defences(fightTypeKey.arena).map((fight) => fight[record.fightTime]);
  // Visits follow each other in whole hours, even across logins, so all times leave the same
  // remainder.
  expect(new Set(times.map((time) => time % HOUR)).size).toBe(1);
  expect(new Set(times).size).toBe(times.length);

  expect(memberIds(guild()).length).toBeGreaterThan(2);
  expect(guild().applicants.length).toBeGreaterThan(0);

  // They leave some places to friends.
  for (const tUserId of guild().applicants) guest.ask('a_guild_appliedMembersSet', { tUserId, isConsent: 0 });
  guest.ask('a_guild_guildSetting', { joinCon: guildJoinConKey.can, joinLvl: 1 });
  for (let day = 0; day < 30; day++) {
    ground.now += DAY;
    come();
  }
  expect(freePlaces(guild())).toBe(5);
});
