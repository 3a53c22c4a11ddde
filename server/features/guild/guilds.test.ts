import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { afterEach, expect, test } from 'vitest';
import { ENVELOPES } from '../../../content/tables/chests';
import { BossBattleType } from '../../../src/defs/enums/battle';
import { guildMemberOpKey as op } from '../../../src/defs/enums/guild';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { mailTypeKey } from '../../../src/defs/enums/mail';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_msgCode as code } from '../../../src/defs/tables/rowIds';
import { DAY, MINUTE, SECOND } from '../../../src/rules/time/serverDays';
import { MASTER } from '../../players/guests';
import type { Refusal } from '../../services/refuse';
import { serverTime } from '../../services/serverDay';
import { type Guest, Playground } from '../../testing/Playground';
import { findGuild } from './guilds';
import { openGuild, sendEnvelope } from './upkeep';
import { openWars } from './wars';

const SUNDAY = serverTime('2027-01-03T19:00');
const FIGHT = { chapterId: 1, bossId: 700_001 };

let ground: Playground;
afterEach(() => ground.close());

const guildOf = ({ id }: { id: number }) => findGuild(ground.game, id)!;

/** 0 when the request is granted. */
function refusalOf(ask: () => unknown): number {
  try {
    ask();
    return 0;
  } catch (error) {
    return (error as Refusal).code;
  }
}

const mailKinds = (guest: Guest): number[] =>
  (guest.ask('a_mail_getList') as Record<number, number>[]).map((mail) => mail[dsConsts.MailEntity.type]);

function found(folder?: string) {
  ground = new Playground(SUNDAY, undefined, folder);
  const [chairman, vice, member, other] = Array.from({ length: 4 }, () => ground.join(MASTER));
  chairman.ask('a_guild_establishGuild', { name: '星火' });
  const guildId = guildOf(chairman).id;
  for (const guest of [vice, member, other]) guest.ask('a_guild_joinGuild', { guildId });
  chairman.ask('a_guildPerson_opMember', { targetUserId: vice.id, op: op.increase });
  return { chairman, vice, member, other, guildId };
}

type Cast = ReturnType<typeof found> & { applicant: Guest };

const operate = (what: number, whom: 'other' | 'chairman') => (who: Guest, cast: Cast) =>
  who.ask('a_guildPerson_opMember', { targetUserId: cast[whom].id, op: what });

/** What is tried, and who besides the chairman may do it; `undefined` when not even he may. */
const RIGHTS: [string, (who: Guest, cast: Cast) => unknown, 'chairman' | 'vice' | 'member' | undefined][] = [
  ['the notice', (who) => who.ask('a_guild_setNotice', { notice: '你好' }), 'chairman'],
  ['the settings', (who) => who.ask('a_guild_guildSetting', { joinCon: 3, joinLvl: '30' }), 'chairman'],
  ['promoting', operate(op.increase, 'other'), 'chairman'],
  [
    'releasing',
    (who, { vice }) => who.ask('a_guildPerson_opMember', { targetUserId: vice.id, op: op.release }),
    'chairman',
  ],
  ['handing over', operate(op.trans, 'other'), 'chairman'],
  [
    'handing out',
    (who, { other }) => who.ask('a_guild_dealWareHouse', { idx: '7', targetUserId: other.id }),
    'chairman',
  ],
  ['kicking a member', operate(op.kick, 'other'), 'vice'],
  ['kicking the chairman', operate(op.kick, 'chairman'), undefined],
  [
    'accepting',
    (who, { applicant }) => who.ask('a_guild_appliedMembersSet', { tUserId: applicant.id, isConsent: true }),
    'vice',
  ],
  ['resetting the dungeon', (who) => who.ask('a_copy_guildCopyReset'), 'vice'],
  [
    'a title for a member',
    (who, { other }) => who.ask('a_guild_setEnnoble', { targetUserId: other.id, ennobleType: 2 }),
    'vice',
  ],
  [
    'a title for the chairman',
    (who, { chairman }) => who.ask('a_guild_setEnnoble', { targetUserId: chairman.id, ennobleType: 2 }),
    'chairman',
  ],
];

test.each(RIGHTS)('%s is left to those whose post allows it', (_what, attempt, lowest) => {
  const cast = { ...found(), applicant: ground.join(MASTER) };
  const [stranger, rival] = [ground.join(MASTER), ground.join(MASTER)];
  rival.ask('a_guild_establishGuild', { name: '对手' });
  cast.chairman.ask('a_guild_guildSetting', { joinCon: 2, joinLvl: 1 });
  cast.applicant.ask('a_guild_joinGuild', { guildId: cast.guildId });
  const saved = JSON.stringify(
    ground.game.act((action) =>
      Object.assign(openGuild(action, cast.guildId), { warehouse: { 7: [18, 1] } }),
    ),
  );
  const tries = { stranger, rival, member: cast.member, vice: cast.vice, chairman: cast.chairman };
  const changers = Object.entries(tries).flatMap(([name, who]) => {
    refusalOf(() => attempt(who, cast));
    const after = ground.game.act((action) => JSON.stringify(openGuild(action, cast.guildId)));
    ground.game.act((action) => {
      const guild = openGuild(action, cast.guildId);
      Object.assign(guild, JSON.parse(saved));
    });
    return after === saved ? [] : name;
  });
  expect(changers).toEqual(lowest === 'vice' ? ['vice', 'chairman'] : lowest ? ['chairman'] : []);
});

test('the flag makes members stronger until they leave, and a chairman takes the guild with him', () => {
  const { chairman, vice, member, guildId } = found();
  const combat = ({ player }: Guest): number => player.user[dsConsts.UserEntity.combat];
  const [before, ofVice] = [combat(member), combat(vice)];
  member.ask('a_guild_exitGuild');
  expect(combat(member)).toBeLessThan(before);
  expect(refusalOf(() => member.ask('a_guild_joinGuild', { guildId }))).toBe(code.enterGuildCd);
  chairman.ask('a_guild_exitGuild');
  expect([guildOf(vice), combat(vice)]).toEqual([undefined, expect.toSatisfy((left) => left < ofVice)]);
  expect(refusalOf(() => chairman.ask('a_guild_establishGuild', { name: '再来' }))).toBe(
    code.gildQuitWaiting,
  );
});

test('a vice-chairman who leaves does not dissolve the guild', () => {
  const { chairman, vice, guildId } = found();
  vice.ask('a_guild_exitGuild');
  expect([guildOf(vice), guildOf(chairman).id]).toEqual([undefined, guildId]);
});

test('donations are limited and fill chests that open once, anew each day', () => {
  const { member } = found();
  const donate = () => member.ask('a_guildPerson_pickAct', { actId: 3 });
  const open = () => member.ask('a_guildPerson_getFuliChest', { index: 1 });
  expect(refusalOf(open)).toBe(code.goalNotGet);
  expect(Array.from({ length: 6 }, () => refusalOf(donate))).toEqual([0, 0, 0, 0, 0, code.noEnjoyTimes]);
  expect([refusalOf(open), refusalOf(open), guildOf(member).level]).toEqual([0, code.haveReceived, 2]);
  ground.now += DAY;
  expect([refusalOf(open), refusalOf(donate)]).toEqual([code.goalNotGet, 0]);
});

test('an envelope opens once for each member, for its price, until it expires', () => {
  const { chairman, member, other, guildId } = found();
  ground.game.act((action) =>
    sendEnvelope(action, openGuild(action, guildId), chairman.player, ENVELOPES[0]),
  );
  const open = (who: Guest) => refusalOf(() => who.ask('a_guild_getGitfBox', { id: 1 }));
  const points = member.player.count(item.guildAct);
  expect([open(member), open(member), points - member.player.count(item.guildAct)]).toEqual([
    0,
    code.haveReceived,
    50,
  ]);
  ground.now += DAY;
  expect(open(other)).toBe(code.noReceivedReward);
});

test('a boss falls wave by wave and rewards those who fought him; too many fights need a rest', () => {
  const { member, other } = found();
  const fight = (who: Guest, boss = FIGHT) =>
    refusalOf(() => {
      who.ask('a_copy_guildStart', boss);
      who.ask('a_copy_guildEnd', { ...boss, isWin: true });
    });
  const next = { ...FIGHT, bossId: FIGHT.bossId + 1 };
  expect(Array.from({ length: 6 }, () => fight(member))).toEqual([0, 0, 0, 0, 0, code.guildBossDead]);
  expect([member, other].map((who) => mailKinds(who).includes(mailTypeKey.guildBoss))).toEqual([true, false]);
  expect(refusalOf(() => member.ask('a_copy_guildEnd', { ...FIGHT, isWin: true }))).toBe(code.abnormalData);
  expect([fight(member, next), fight(member, next), fight(member, next)]).toEqual([0, 0, code.cding]);
  member.ask('a_copy_clearGuildCopy', next);
  expect(fight(member, next)).toBe(0);
});

test('with the new week a neighbour in the chair resets a cleared dungeon; a player decides for himself', () => {
  const { member } = found();
  const guest = ground.join(MASTER);
  const [ofNeighbours] = guest.ask('a_guild_getGuildList') as Record<number, number>[];
  guest.ask('a_guild_joinGuild', { guildId: ofNeighbours[dsConsts.GuildEntity.id] });
  const dungeons = () =>
    ground.game.act((action) => [guest, member].map((who) => openGuild(action, guildOf(who).id).dungeon));
  const cleared = { 700_008: 5 };
  ground.game.act((action) => {
    for (const who of [guest, member]) openGuild(action, guildOf(who).id).dungeon.waves = cleared;
  });
  ground.now += DAY;
  expect(dungeons().map(({ waves }) => waves)).toEqual([{}, cleared]);
});

test('a war is decided also when everybody has left, and its winners explore; a restart keeps it all', async () => {
  const folder = mkdtempSync(`${tmpdir()}/guild-`);
  const { chairman, member, guildId } = found(folder);
  expect(refusalOf(() => member.ask('a_guild_refreshExplore'))).toBe(code.guildBattleExplore);
  ground.now = serverTime('2027-01-03T20:18');
  member.say('syncEnter', { mapType: BossBattleType.guildBattle });
  const pillar = member.all('syncEnter')[0].monsterList!.find(({ gatherStatus }) => gatherStatus === 0)!;
  member.say('gather', { id: pillar.id });
  ground.pass(16 * SECOND);
  expect(member.last('syncSelf')!.score).toBeGreaterThan(30);
  member.leave();
  ground.pass(2 * MINUTE);
  expect(mailKinds(chairman)).toEqual(
    expect.arrayContaining([mailTypeKey.presidentAward, mailTypeKey.guildWarRank1]),
  );

  const [stranger, rival] = [ground.join(MASTER), ground.join(MASTER)];
  rival.ask('a_guild_establishGuild', { name: '对手' });
  expect([stranger, rival].map((who) => refusalOf(() => who.ask('a_guild_refreshExplore')))).toEqual([
    code.outGuild,
    code.guildBattleExplore,
  ]);
  member.ask('a_guild_refreshExplore');
  const picks = [0, 0, 1, 2, 3].map((index) => refusalOf(() => member.ask('a_guild_explore', { index })));
  expect(picks).toEqual([0, code.haveReceived, 0, 0, code.haveReceived]);
  const deal = () => chairman.ask('a_guild_dealWareHouse', { idx: '1', targetUserId: member.id });
  expect([refusalOf(deal), refusalOf(deal)]).toEqual([0, code.noReceivedReward]);

  const kept = structuredClone(guildOf(member));
  await ground.close();
  ground = new Playground(ground.now, undefined, folder);
  expect([guildOf(member), ground.game.act((action) => openWars(action, 1).last.winnerId)]).toEqual([
    kept,
    guildId,
  ]);
  await ground.close();
  rmSync(folder, { recursive: true });
});
