/*
 * Plays the guild feature as clients would: guests send requests and room messages, and the tests
 * read back guild records, letters, chat and refusal codes. Each test builds its own playground in
 * the shared `ground`, mostly through `found` or with `joinNeighbours`, and the hook closes it
 * afterwards, so the helpers work only once a test has set it. Tests jump in time by setting
 * `ground.now`, and use `ground.pass` where a running war has to go on meanwhile. Where a state
 * would take long to play, they write it straight into the guild, the war or the player's
 * standing.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { afterEach, expect, test, vi } from 'vitest';
import { rowsOf } from '../../../content/data';
import { ENVELOPES, WAR_SPOILS } from '../../../content/tables/chests';
import { wordsOf } from '../../../content/tables/mail';
import { BossBattleType } from '../../../src/defs/enums/battle';
import { chatChannelTypeKey } from '../../../src/defs/enums/chat';
import { guildJoinConKey, guildMemberOpKey as op, guildPostKey } from '../../../src/defs/enums/guild';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { mailTypeKey } from '../../../src/defs/enums/mail';
import { otherBuffIdKey as buff, userExDataKey } from '../../../src/defs/enums/player';
import { cTaskTypeKey as task } from '../../../src/defs/enums/tasks';
import { cmdID } from '../../../src/defs/models/guildEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_msgCode as code } from '../../../src/defs/tables/rowIds';
import { DAY, HOUR, MINUTE, SECOND } from '../../../src/rules/time/serverDays';
import { MASTER } from '../../players/guests';
import { isNeighbour, isNeighbourId, neighbours } from '../../players/neighbours';
import type { Player } from '../../players/Player';
import { distance } from '../../rooms/grounds';
import { openSaves } from '../../saves/openSaves';
import type { Saves } from '../../saves/Saves';
import type { Refusal } from '../../services/refuse';
import { serverTime } from '../../services/serverDay';
import { Guest, Playground } from '../../testing/Playground';
import { chairmanOf, findGuild, freePlaces, guilds, memberIds, newMember } from './guilds';
import { membership } from './membership';
import { standingOf } from './standing';
import { doTask, openGuild, sendEnvelope, tasksOf } from './upkeep';
import { closeWars } from './warResults';
import { openWars } from './wars';
import { lastEndedWar, warOfWeek } from './warTimes';

/**
 * An hour before the war of that evening. Tests that fight it jump to 20:18, from where two more
 * minutes lead past its end, and one day more leads into a new week.
 */
const SUNDAY = serverTime('2027-01-03T19:00');
const FIGHT = { chapterId: 1, bossId: 700_001 };

const user = dsConsts.UserEntity;

let ground: Playground;
afterEach(() => ground.close());

/**
 * The `!` quiets the type checker and promises nothing: after a player has left, or his guild is
 * dissolved, this gives undefined, and several tests check for just that.
 */
const guildOf = ({ id }: { id: number }) => findGuild(ground.game, id)!;

/** 0 when the request is granted. */
function refusalOf(ask: () => unknown): number {
  try {
    ask();
    return 0;
  } catch (error) {
    // Whatever is thrown is read as a refusal. A plain error without a code gives undefined, which
    // equals neither 0 nor a message code, so a comparison still fails on it.
    return (error as Refusal).code;
  }
}

/**
 * A letter has one type but may hold several of these rewards, so `mailKinds` also searches its
 * content for the wording of each.
 */
const REWARDS = [mailTypeKey.presidentAward, mailTypeKey.guildWarRank1, mailTypeKey.guildWarRank3];

/** What letters are about; one may hold several rewards. */
const mailKinds = (guest: Guest): number[] =>
  (guest.ask('a_mail_getList') as Record<number, unknown>[]).flatMap(
    ({ [dsConsts.MailEntity.type]: type, [dsConsts.MailEntity.content]: content }) => [
      type as number,
      ...REWARDS.filter((kind) => (content as string).includes(wordsOf(kind, [1]).content)),
    ],
  );

/**
 * Leaves a guild of four on server time `SUNDAY`: the chairman, one vice-chairman and two of the
 * rank and file. Saves are passed in by tests that restart the server and need the guild to
 * outlive its playground.
 */
function found(saves?: Saves) {
  ground = new Playground(SUNDAY, undefined, saves);
  const [chairman, vice, member, other] = Array.from({ length: 4 }, () => ground.join(MASTER));
  chairman.ask('a_guild_establishGuild', { name: '星火' });
  const guildId = guildOf(chairman).id;
  // A new guild takes people in at once, so the promotion below finds the vice already a member.
  for (const guest of [vice, member, other]) guest.ask('a_guild_joinGuild', { guildId });
  chairman.ask('a_guildPerson_opMember', { targetUserId: vice.id, op: op.increase });
  return { chairman, vice, member, other, guildId };
}

type Cast = ReturnType<typeof found> & { applicant: Guest };

/**
 * Builds an attempt for the table of rights. The target is named and not given, because the guests
 * do not exist until the test has made its cast.
 */
const operate = (what: number, whom: 'other' | 'chairman') => (who: Guest, cast: Cast) =>
  who.ask('a_guildPerson_opMember', { targetUserId: cast[whom].id, op: what });

/**
 * Must ascend in rank: the test expects success from the lowest allowed post to the end of this
 * list, so 'vice' stands for vice and chairman.
 */
const POSTS = ['member', 'vice', 'chairman'] as const;

type Right = [
  what: string,
  attempt: (who: Guest, cast: Cast) => unknown,
  /** `undefined` when not even the chairman may do it. */
  lowest: (typeof POSTS)[number] | undefined,
  /** Where it is not simply that the guild has changed. */
  hasHappened?: (who: Guest, cast: Cast) => boolean,
];

/**
 * Unless a row brings its own check, its attempt has to change the guild's record to count as
 * done; that is why the settings and the notice differ from what the guild has. Dissolving needs a
 * check of its own, since a simple member who leaves changes the record too. Exploring needs one
 * because its trace is looked for in the player's data.
 */
const RIGHTS: Right[] = [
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
  ['dissolving', (who) => who.ask('a_guild_exitGuild'), 'chairman', (_who, { other }) => !guildOf(other)],
  [
    'exploring after a won war',
    (who) => who.ask('a_guild_refreshExplore'),
    'member',
    ({ player }) => userExDataKey.guildExplore in player.user[dsConsts.UserEntity.exData],
  ],
];

test.each(RIGHTS)('%s is left to those whose post allows it', (_what, attempt, lowest, hasHappened) => {
  const cast = { ...found(), applicant: ground.join(MASTER) };
  const [stranger, rival] = [ground.join(MASTER), ground.join(MASTER)];
  // The rival is chairman of another guild, which shows that a post counts for nothing outside
  // one's own.
  rival.ask('a_guild_establishGuild', { name: '对手' });
  // From here on, joining takes an officer's consent, so the applicant on the next line stays an
  // applicant and there is somebody to accept.
  cast.chairman.ask('a_guild_guildSetting', { joinCon: 2, joinLvl: 1 });
  cast.applicant.ask('a_guild_joinGuild', { guildId: cast.guildId });
  // Prepares what some rows need: the guild has won the last ended war, which opens exploring, and
  // slot 7 of its warehouse holds something to hand out. The state is kept as text, so that later
  // attempts cannot change the copy along with the guild.
  const saved = ground.game.act((action) => {
    Object.assign(openWars(action, 1).last, {
      opens: lastEndedWar(action.now).opens,
      winnerId: cast.guildId,
    });
    return JSON.stringify(Object.assign(openGuild(action, cast.guildId), { warehouse: { 7: [18, 1] } }));
  });
  // The chairman has to be the last: once he has dissolved the guild, there is none left to
  // restore for another attempt.
  const tries = { stranger, rival, member: cast.member, vice: cast.vice, chairman: cast.chairman };
  const doers = Object.entries(tries).flatMap(([name, who]) => {
    // Each doer starts from the same guild; otherwise a change made by one would be taken for the
    // work of the next.
    ground.game.act((action) => Object.assign(openGuild(action, cast.guildId), JSON.parse(saved)));
    // The code of a refusal does not matter here. What counts is whether the deed has happened.
    refusalOf(() => attempt(who, cast));
    const isDone =
      hasHappened?.(who, cast) ?? JSON.stringify(guilds.find(ground.game, cast.guildId)) !== saved;
    return isDone ? name : [];
  });
  // With 'vice' this expects vice and chairman; without a lowest post it expects nobody, as for
  // kicking the chairman.
  expect(doers).toEqual(lowest ? POSTS.slice(POSTS.indexOf(lowest)) : []);
});

test('the flag makes members stronger until they leave, and a chairman takes the guild with him', () => {
  const { chairman, vice, member, guildId } = found();
  const combat = ({ player }: Guest): number => player.user[dsConsts.UserEntity.combat];
  // Both values are taken while the guild still stands, since the vice loses his strength later,
  // without a request of his own.
  const [before, ofVice] = [combat(member), combat(vice)];
  member.ask('a_guild_exitGuild');
  expect(combat(member)).toBeLessThan(before);
  expect(refusalOf(() => member.ask('a_guild_joinGuild', { guildId }))).toBe(code.enterGuildCd);
  // The same request that took one member out dissolves the guild when the chairman sends it: the
  // vice is without a guild and weaker, and the chairman has to wait before he may found another.
  chairman.ask('a_guild_exitGuild');
  expect([guildOf(vice), combat(vice)]).toEqual([undefined, expect.toSatisfy((left) => left < ofVice)]);
  expect(refusalOf(() => chairman.ask('a_guild_establishGuild', { name: '再来' }))).toBe(
    code.gildQuitWaiting,
  );
});

test('the flag makes no neighbour stronger for whom guilds are not open yet', () => {
  ground = new Playground(SUNDAY);
  const people = neighbours(ground.game.world.players, 1, ground.now);
  const combatUnder = (player: Player, level: number): number => {
    // Sets the flag directly and has the strength worked out anew, so the difference between
    // levels 20 and 0 is what the flag alone gives.
    standingOf(player).flag.level = level;
    player.strengthen();
    return player.user[user.combat];
  };
  // The two levels lie on either side of the one that opens guilds: at 24 the flag must add
  // nothing, at 30 something. Server 1 must have a neighbour of each level.
  const gains = [24, 30].map((level) => {
    const one = people.find((player) => player.user[user.lvl] === level)!;
    return combatUnder(one, 20) - combatUnder(one, 0);
  });
  expect(gains).toEqual([0, expect.toSatisfy((gain) => gain > 0)]);
});

test('the guild reads in its channel who comes, rises, takes over and leaves', () => {
  const { chairman, vice, member, other } = found();
  chairman.ask('a_guildPerson_opMember', { targetUserId: vice.id, op: op.trans });
  vice.ask('a_guildPerson_opMember', { targetUserId: member.id, op: op.kick });
  const { guildMsgList } = dsConsts.AllChatData;
  // Read by the one member whom none of these changes touches, so he sees the whole course of
  // events.
  const lists = other.ask('a_chat_getNewList') as Record<number, Record<number, unknown>[]>;
  const nameOf = ({ player }: Guest) => player.user[user.nickName];
  const [joined, left, promoted, newChairman] = [19, 20, 21, 22];
  // The order is that of the events. The founder's own arrival is not announced, and a member who
  // is kicked is reported like one who has left.
  expect(lists[guildMsgList].map((message) => message[dsConsts.ChatData.sysArgs])).toEqual([
    ...[vice, member, other].map((guest) => [joined, nameOf(guest)]),
    [promoted, nameOf(vice)],
    [newChairman, nameOf(vice)],
    [left, nameOf(member)],
  ]);
});

test('neighbours without a post give up their places to players who are really taken in', () => {
  const { chairman, guildId } = found();
  const people = neighbours(ground.game.world.players, 1, ground.now).filter(isNeighbour);
  ground.game.act((action) => {
    const guild = openGuild(action, guildId);
    // Leaves a single place free. The guild has 4 members and room for 22, so 18 places are free;
    // the slice from 1 to 18 gives 17 neighbours, one of them deputy and 16 of the rank and file,
    // which makes 21 members.
    const [deputy, ...others] = people.slice(1, freePlaces(guild)).map(({ id }) => id);
    guild.members[deputy] = newMember(guildPostKey.viceChairman);
    for (const id of others) guild.members[id] = newMember(guildPostKey.rankFile);
  });
  const count = () => {
    const ids = memberIds(guildOf(chairman));
    return [ids.length, ids.filter(isNeighbourId).length];
  };
  const join = (guest = ground.join(MASTER)) => refusalOf(() => guest.ask('a_guild_joinGuild', { guildId }));
  const accept = ({ id }: { id: number }) =>
    chairman.ask('a_guild_appliedMembersSet', { tUserId: id, isConsent: true });

  // The last free place goes to a player, and no neighbour has to leave for it yet.
  expect([count(), join(), count()]).toEqual([[21, 17], 0, [22, 17]]);

  chairman.ask('a_guild_guildSetting', { joinCon: guildJoinConKey.verify, joinLvl: 1 });
  const [friend, neighbour] = [ground.join(MASTER), people.at(-1)!];
  // Written into the list directly, so that a neighbour stands among the applicants of a full
  // guild. He is told that it is full, for neighbours do not give way to one another.
  ground.game.act((action) => openGuild(action, guildId).applicants.push(neighbour.id));
  // The friend's request is granted, but it only makes him an applicant; the count stays until he
  // is accepted.
  expect([join(friend), accept(neighbour), count()]).toEqual([
    0,
    { [dsConsts.ExGuildData.isMembersMax]: true },
    [22, 17],
  ]);
  // Accepting a player into the full guild costs one neighbour his place, so the total stays at
  // 22.
  expect([accept(friend), count()]).toEqual([{}, [22, 16]]);

  chairman.ask('a_guild_guildSetting', { joinCon: guildJoinConKey.can, joinLvl: 1 });
  const answers = Array.from({ length: 16 }, () => join());
  // Of the 16 neighbours left, 15 have no post and give way one by one. The sixteenth player, at
  // index 15, is refused, because the deputy keeps his place.
  expect([answers.indexOf(code.guildMembersMax), count()]).toEqual([15, [22, 1]]);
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
  // Five donations a day are granted. Together they also fill the first chest and lift the guild
  // to level 2, as the next expectation shows.
  expect(Array.from({ length: 6 }, () => refusalOf(donate))).toEqual([0, 0, 0, 0, 0, code.noEnjoyTimes]);
  expect([refusalOf(open), refusalOf(open), guildOf(member).level]).toEqual([0, code.haveReceived, 2]);
  ground.now += DAY;
  // The new day empties the chest, which is therefore locked again and not merely already opened,
  // and it gives the donations back.
  expect([refusalOf(open), refusalOf(donate)]).toEqual([code.goalNotGet, 0]);
});

test('a critical donation counts double, and so does the next', () => {
  const { member } = found();
  const gains: Record<number, Set<number>> = { 0: new Set(), 1: new Set() };
  for (let i = 0; i < 50; i++) {
    // Moves on after five donations, the daily limit, so that none of the fifty is refused.
    if (i % 5 === 0) ground.now += DAY;
    // Read before donating, because it tells about the donation before, and that decides what this
    // one may bring.
    const { wasCritical, contribution } = standingOf(member.player);
    member.ask('a_guildPerson_pickAct', { actId: 2 });
    gains[wasCritical].add(standingOf(member.player).contribution - contribution);
  }
  // After a plain donation the next brings 60, or 120 if it is critical itself; after a critical
  // one it brings 120 either way. The sets drop repetitions, so each outcome has to turn up at
  // least once among the fifty.
  expect(gains).toEqual({ 0: new Set([60, 120]), 1: new Set([120]) });
});

test('an envelope opens once for each member, for its price, until it expires', () => {
  const { chairman, member, other, guildId } = found();
  ground.game.act((action) =>
    sendEnvelope(action, openGuild(action, guildId), chairman.player, ENVELOPES[0]),
  );
  const open = (who: Guest) => refusalOf(() => who.ask('a_guild_getGitfBox', { id: 1 }));
  const points = member.player.count(item.guildAct);
  // The points are counted after both attempts: 50 in all means that the refused one cost nothing.
  expect([open(member), open(member), points - member.player.count(item.guildAct)]).toEqual([
    0,
    code.haveReceived,
    50,
  ]);
  // The other member has not opened it, so it is the envelope's age that refuses him.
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
  // The boss has five waves, and each won fight fells one; the sixth attempt finds him dead.
  expect(Array.from({ length: 6 }, () => fight(member))).toEqual([0, 0, 0, 0, 0, code.guildBossDead]);
  expect([member, other].map((who) => mailKinds(who).includes(mailTypeKey.guildBoss))).toEqual([true, false]);
  // The end of a fight counts only if one has been begun, and the last start was refused.
  expect(refusalOf(() => member.ask('a_copy_guildEnd', { ...FIGHT, isWin: true }))).toBe(code.abnormalData);
  // Five fights with the first boss and two with the next are allowed in a row; the one after that
  // has to wait until the member clears his rest.
  expect([fight(member, next), fight(member, next), fight(member, next)]).toEqual([0, 0, code.cding]);
  member.ask('a_copy_clearGuildCopy', next);
  expect(fight(member, next)).toBe(0);
});

test('a member beats the same boss five times a day, and once more with a card; defeats do not count', () => {
  const { chairman, member } = found();
  const fight = (isWin: boolean) =>
    refusalOf(() => {
      member.ask('a_copy_guildStart', FIGHT);
      member.ask('a_copy_guildEnd', { ...FIGHT, isWin });
    });
  const win = () => fight(true);
  // The defeat comes first and leaves all five wins of the day untouched.
  expect([fight(false), ...Array.from({ length: 5 }, win)]).toEqual([0, 0, 0, 0, 0, 0]);
  // Brings the boss back to life. Without it the next refusal would be about a dead boss and would
  // say nothing of the member's own limit.
  chairman.ask('a_copy_guildCopyReset');
  expect(win()).toBe(code.noCopyTimes1);
  // Gives him the weekly card for seven days, which raises his limit from five wins to six.
  member.player.user[user.buff][buff.week] = [0, ground.now + 7 * DAY];
  expect([win(), win()]).toEqual([0, code.noCopyTimes1]);
  ground.now += DAY;
  expect(win()).toBe(0);
});

test('a fight that was begun in one guild fells no wave in another', () => {
  const { chairman, member } = found();
  member.ask('a_copy_guildStart', FIGHT);
  chairman.ask('a_guildPerson_opMember', { targetUserId: member.id, op: op.kick });
  // Whoever was kicked may found a guild at once, so his unfinished fight now meets a guild other
  // than the one it was begun in.
  member.ask('a_guild_establishGuild', { name: '另起炉灶' });
  expect(refusalOf(() => member.ask('a_copy_guildEnd', { ...FIGHT, isWin: true }))).toBe(code.abnormalData);
});

test('neighbours fell the waves that their guild counts', () => {
  ground = new Playground(SUNDAY);
  const guest = joinNeighbours();
  const waves = (): number =>
    Object.values(guildOf(guest).dungeon.waves).reduce((sum, count) => sum + count, 0);
  const before = waves();
  ground.now += DAY;
  // A member's request brings the guild up to the new day, and with it the fights of its
  // neighbours.
  guest.ask('a_guildPerson_getMemberList');
  const { id } = rowsOf('c_guildGrown').find(({ type }) => type === task.guildCopy)!;
  expect(waves()).toBeGreaterThan(before);
  // The tally of the task began anew with the day, so it must equal the waves that were added
  // since.
  expect(waves() - before).toBe(guildOf(guest).day.tasks[id]);
});

test('a limit that an update lowers takes back nothing that the guild has done', () => {
  const { member } = found();
  const [row] = tasksOf(guildOf(member));
  const counts = (limit: number): unknown =>
    ground.game.act((action) => {
      const guild = openGuild(action, guildOf(member).id);
      doTask(action, guild, member.player, { ...row, num: limit }, 1);
      return [guild.day.tasks[row.id], guild.day.vitality, guild.week.vitality, guild.exp];
    });
  counts(2);
  // Two steps under a limit of 2 have filled the task. One more step under a limit of 1 must
  // neither cut the tally back to 1 nor add or remove vitality or experience.
  expect(counts(2)).toEqual(counts(1));
});

test('the lucky prize that neighbours could have won goes to the first player who works after them', () => {
  ground = new Playground(SUNDAY);
  const guests = [joinNeighbours(), joinNeighbours()];
  ground.game.act((action) => {
    const guild = openGuild(action, guildOf(guests[0]).id);
    // The neighbour in the chair does each task up to its limit, so whatever prize the work could
    // win has passed him by before a player does anything.
    for (const row of tasksOf(guild)) doTask(action, guild, chairmanOf(action, guild)!, row, row.num!);
  });
  for (const guest of guests) guest.ask('a_guildPerson_pickAct', { actId: 2 });
  // The prize comes by letter, to the first of the two guests, and only once.
  expect(guests.map((guest) => countIn(guest, item.goldenKey))).toEqual([1, 0]);
});

function joinNeighbours(): Guest {
  const guest = ground.join(MASTER);
  // Relies on the guild list beginning with a guild of neighbours that takes everybody at once.
  // Repeated calls bring the guests together in the same guild.
  const [strongest] = guest.ask('a_guild_getGuildList') as Record<number, number>[];
  guest.ask('a_guild_joinGuild', { guildId: strongest[dsConsts.GuildEntity.id] });
  return guest;
}

test('each day a neighbour in the chair grants the best titles that are earned and free', () => {
  const { member } = found();
  // A guild of level 16 has four places for its best title, the eighth.
  const contributions = [100, 800, 20_000, 20_001, 20_002, 20_003, 20_004];
  const guests = contributions.map((contribution) => {
    const guest = joinNeighbours();
    ground.game.actFor(guest.player, ({ player }) => Object.assign(standingOf(player), { contribution }));
    return guest;
  });
  ground.now += DAY;
  // One request from each of the two guilds is enough to bring both into the new day.
  for (const guest of [guests[0], member]) guest.ask('a_guildPerson_getMemberList');
  // Four places of the eighth title go to the four highest contributions. The guest with 20,000 is
  // fifth and gets the seventh, while 800 earns the third. The last entry belongs to a guild whose
  // chairman is a player, where nothing is granted by itself.
  expect([...guests, member].map(({ player }) => standingOf(player).flag.title)).toEqual([
    1, 3, 7, 8, 8, 8, 8, 1,
  ]);
});

test('with the new week a neighbour in the chair resets a cleared dungeon; a player decides for himself', () => {
  const { member } = found();
  const guest = joinNeighbours();
  const dungeons = () =>
    ground.game.act((action) => [guest, member].map((who) => openGuild(action, guildOf(who).id).dungeon));
  // Opening a guild also brings it up to date, so reading the dungeon here is what turns the week.
  const cleared = { 700_008: 5 };
  ground.game.act((action) => {
    for (const who of [guest, member]) openGuild(action, guildOf(who).id).dungeon.waves = cleared;
  });
  // From Sunday this leads into Monday, and so into a new week.
  ground.now += DAY;
  expect(dungeons().map(({ waves }) => waves[700_008])).toEqual([undefined, 5]);
});

// Days since the chairman, the vice and the member were last seen. Fifteen count as gone and
// thirteen as still coming. The dungeon is renewed if both officers are gone while somebody else
// still comes.
test.each([
  ['renews', 'no officer comes any more', [15, 15, 1]],
  ['leaves', 'the chairman still comes', [13, 15, 1]],
  ['leaves', 'his deputy still comes', [15, 13, 1]],
  ['leaves', 'nobody comes', [15, 15, 15]],
])('a new week %s a cleared dungeon when %s', (does, _when, daysAway) => {
  const { chairman, vice, member, guildId } = found();
  const open = () => ground.game.act((action) => openGuild(action, guildId));
  const cleared = { 700_008: 5 };
  open().dungeon.waves = cleared;
  ground.now += DAY;
  // Has to happen before the guild is opened again, for that is when it decides about the dungeon.
  for (const [place, { player }] of [chairman, vice, member].entries())
    player.user[user.lastUpdateTime] = ground.now - daysAway[place] * DAY;
  expect(open().dungeon.waves).toEqual(does === 'renews' ? {} : cleared);
});

test('a war is decided also when everybody has left, and its winners explore; a restart keeps it all', async () => {
  const folder = mkdtempSync(`${tmpdir()}/guild-`);
  const { chairman, member, guildId } = found(await openSaves(folder));
  expect(refusalOf(() => member.ask('a_guild_refreshExplore'))).toBe(code.guildBattleExplore);
  ground.now = serverTime('2027-01-03T20:18');
  member.say('syncEnter', { mapType: BossBattleType.guildBattle });
  // A pillar that nobody has captured yet.
  const pillar = member.all('syncEnter')[0].monsterList!.find(({ gatherStatus }) => gatherStatus === 0)!;
  member.say('gather', { id: pillar.id });
  // Long enough for one warrior to capture the pillar alone and score from it.
  ground.pass(16 * SECOND);
  expect(member.last('syncSelf')!.score).toBeGreaterThan(30);
  member.say('userRank');
  member.say('guildRankAll');
  expect(member.last('userRank')![0].userId).toBe(member.id);
  expect(member.last('guildRankAll')![0].guildId).toBe(guildId);
  // The room is empty when the war ends, yet it has to be decided and rewarded.
  member.leave();
  ground.pass(2 * MINUTE);
  expect(mailKinds(chairman)).toEqual(
    expect.arrayContaining([mailTypeKey.presidentAward, mailTypeKey.guildWarRank1]),
  );
  expect(JSON.stringify(chairman.ask('a_chat_getNewList'))).toContain('第一名星火');

  const [stranger, rival] = [ground.join(MASTER), ground.join(MASTER)];
  rival.ask('a_guild_establishGuild', { name: '对手' });
  // Without a guild the refusal is about that; with one, it is about the war that this guild has
  // not won.
  expect([stranger, rival].map((who) => refusalOf(() => who.ask('a_guild_refreshExplore')))).toEqual([
    code.outGuild,
    code.guildBattleExplore,
  ]);
  member.ask('a_guild_refreshExplore');
  // An index can be opened once, and three picks are allowed: the second 0 is a repetition, while
  // 3 is refused because 0, 1 and 2 have used them up.
  const picks = [0, 0, 1, 2, 3].map((index) => refusalOf(() => member.ask('a_guild_explore', { index })));
  expect(picks).toEqual([0, code.haveReceived, 0, 0, code.haveReceived]);
  const deal = () => chairman.ask('a_guild_dealWareHouse', { idx: '1', targetUserId: member.id });
  // Handing out empties the slot, so the same request finds nothing the second time.
  expect([refusalOf(deal), refusalOf(deal)]).toEqual([0, code.noReceivedReward]);

  chairman.ask('a_chat_sendData', { channelType: chatChannelTypeKey.guild, content: '赢啦' });
  // A copy of its own, to be compared with what the reopened saves give back.
  const kept = structuredClone(guildOf(member));
  await ground.close();
  ground = new Playground(ground.now, undefined, await openSaves(folder));
  expect([guildOf(member), ground.game.act((action) => openWars(action, 1).last.winnerId)]).toEqual([
    kept,
    guildId,
  ]);
  const heard = [member, rival].map(({ id }) => {
    // The earlier guests belong to the closed game, so the same players get new ones.
    const again = new Guest(ground.game, ground.game.world.players.get(id)!);
    return JSON.stringify(again.ask('a_chat_getNewList')).includes('赢啦');
  });
  // The guild channel survives the restart too, and still reaches no one from the rival guild.
  expect(heard).toEqual([true, false]);
  await ground.close();
  // The folder may go only after the playground that uses it has been closed.
  rmSync(folder, { recursive: true });
});

const LAST_BOX = { index: 4, item: 1551 };

test('comrades capture a pillar together, a box that nobody opened comes by mail, and neighbours pick eggs', () => {
  const { chairman, member } = found();
  ground.now = serverTime('2027-01-03T20:18');
  for (const who of [chairman, member]) who.say('syncEnter', { mapType: BossBattleType.guildBattle });
  const { id } = member.all('syncEnter')[0].monsterList!.find(({ gatherStatus }) => gatherStatus === 0)!;
  for (const who of [chairman, member]) who.say('gather', { id });
  // Less than the 16 seconds given to a lone warrior above, yet enough for two together, and both
  // get the score.
  ground.pass(11 * SECOND);
  const scores = [chairman, member].map((who) => who.last('syncSelf')!.score!);
  expect(Math.min(...scores)).toBeGreaterThanOrEqual(30);
  // Keeps one position for each guild, to compare where the guilds stand.
  const camps = new Map(
    member
      .all('syncEnter')
      .flatMap(({ userList = [] }) => userList.map((one) => [one.guildId, one.posArr[0]])),
  );
  // Pairs each camp with those after it, so that no distance is taken twice and none from a camp
  // to itself.
  const gaps = [...camps.values()].flatMap((one, place, all) =>
    all.slice(place + 1).map((other) => distance(one, other)),
  );
  expect(camps.size).toBeGreaterThan(2);
  expect(Math.min(...gaps)).toBeGreaterThan(90);

  ground.game.act((action) => {
    // Lifts both scores high enough for the last box, which would take too long to earn.
    for (const who of [chairman, member]) openWars(action, 1).current.warriors[who.id].score = 1500;
  });
  // Serves both guests, who start with equal goods.
  const before = member.player.count(LAST_BOX.item);
  chairman.say('getPReward', { idx: LAST_BOX.index });
  ground.pass(2 * MINUTE);
  member.say('getPReward', { idx: LAST_BOX.index });
  const got = [chairman, member].map((who) => [
    who.player.count(LAST_BOX.item) - before,
    countIn(who, LAST_BOX.item),
  ]);
  // The chairman opened his box during the war and has its two items at hand. The member asks
  // after the end, gets nothing that way, and finds his two in a letter.
  expect(got).toEqual([
    [2, 0],
    [0, 2],
  ]);
  expect(member.last('syncTips')!.tips).toContain('我们赢了');
  ground.pass(MINUTE);
  const hunters = new Set(member.all('syncChestProfile').map(({ ownerId }) => ownerId));
  // The chairman and the member could account for two owners at most, so a third has to be a
  // neighbour.
  expect(hunters.size).toBeGreaterThan(2);
});

/** How many of an item all letters bring. */
const countIn = (guest: Guest, id: number): number =>
  (guest.ask('a_mail_getList') as Record<number, Record<number, number>>[]).reduce(
    (sum, { [dsConsts.MailEntity.items]: items }) => sum + (items[id] ?? 0),
    0,
  );

test('a war that a restart has cut short is decided at its end, though nobody goes back to it', async () => {
  const folder = mkdtempSync(`${tmpdir()}/guild-`);
  const { member } = found(await openSaves(folder));
  ground.now = serverTime('2027-01-03T20:18');
  member.say('syncEnter', { mapType: BossBattleType.guildBattle });
  const pillar = member.all('syncEnter')[0].monsterList!.find(({ gatherStatus }) => gatherStatus === 0)!;
  member.say('gather', { id: pillar.id });
  ground.pass(16 * SECOND);
  // Closed before the war ends, so that it is still undecided in the saves.
  await ground.close();

  ground = new Playground(ground.now, undefined, await openSaves(folder));
  const again = new Guest(ground.game, ground.game.world.players.get(member.id)!);
  // The player is back in the game but does not enter the war again, so its end cannot depend on a
  // visit.
  ground.game.actFor(again.player, membership.entered!);
  ground.pass(2 * MINUTE);
  expect(mailKinds(again)).toContain(mailTypeKey.guildWarRank3);
  await ground.close();
  rmSync(folder, { recursive: true });
});

test('a war into which somebody has only looked has a winner, and pays nobody', () => {
  const { chairman, member } = found();
  ground.now = serverTime('2027-01-03T20:18');
  member.say('syncEnter', { mapType: BossBattleType.guildBattle });
  member.leave();
  ground.pass(2 * MINUTE);
  const { winnerId } = ground.game.act((action) => openWars(action, 1).last);
  // A winner is named even though the one visitor scored nothing; the letters below show that no
  // reward follows from it.
  expect(guilds.find(ground.game, winnerId)).toBeDefined();
  const kinds = mailKinds(chairman);
  expect(REWARDS.filter((kind) => kinds.includes(kind))).toEqual([]);
});

/** These have fought in this Sunday's war, and it has ended. */
function fight(...ids: number[]): void {
  const { opens, ends } = warOfWeek(ground.now);
  ground.game.act((action) => {
    const war = openWars(action, 1);
    // Replaces the whole war, so its warriors are just the given ids, each with a score of 500.
    war.current = { opens, warriors: {} };
    for (const id of ids) {
      const names = { userId: id, nickName: '', guildId: guildOf({ id }).id, guildName: '' };
      war.current.warriors[id] = { ...names, score: 500, hurt: 0, boxes: [], eggs: 0 };
    }
  });
  // The war is over but not yet decided. That happens when a test next lets a player's day begin,
  // lets him enter, or closes the wars itself.
  ground.now = ends;
}

test('a neighbour in the chair shares the spoils of a war among the players who have scored', () => {
  ground = new Playground(SUNDAY);
  const guests = [joinNeighbours(), joinNeighbours(), joinNeighbours()];
  const [first, second] = guests;
  const neighbour = Number(Object.keys(guildOf(first).members)[0]);
  // The neighbour has scored as well, but no share is set aside for him.
  fight(neighbour, first.id, second.id);
  ground.game.actFor(first.player, membership.newDay!);
  const [one, other, idler] = guests.map((guest) =>
    WAR_SPOILS.reduce((sum, [id]) => sum + countIn(guest, id), 0),
  );
  // How the spoils are split between the two is left open; together they get one piece of each
  // kind, and the guest who did not fight gets none.
  expect([one + other, idler]).toEqual([WAR_SPOILS.length, 0]);
});

test('an update that moves the hour of the war leaves the last one as it was fought', () => {
  const { chairman, guildId } = found();
  fight(chairman.id);
  const decided = ground.game.act((action) => {
    // Now the war bears an hour that the timetable no longer knows. It still has to become the
    // last war, with its own winner and warriors.
    openWars(action, 1).current.opens -= HOUR;
    closeWars(action, 1);
    return openWars(action, 1).last;
  });
  expect(decided).toMatchObject({ winnerId: guildId, players: [{ userId: chairman.id }] });
});

test('a war that an update moves to a later hour of the same day is fought and decided once more', () => {
  const { chairman, member } = found();
  const { opens, ends } = warOfWeek(ground.now);
  // Makes it look as if a war had already been decided an hour earlier on this day, which must not
  // stand in the way of the one at the new hour.
  ground.game.act((action) => (openWars(action, 1).last.opens = opens - HOUR));
  ground.now = ends - MINUTE;
  for (const who of [chairman, member]) who.say('syncEnter', { mapType: BossBattleType.guildBattle });
  ground.game.act((action) => (openWars(action, 1).current.warriors[member.id].score = 500));
  ground.pass(2 * MINUTE);
  expect(mailKinds(member)).toContain(mailTypeKey.guildWarRank3);
});

test('who looks for a guild hears of each that is founded or dissolved', () => {
  const { chairman, member } = found();
  const [seeker, founder] = [ground.join(MASTER), ground.join(MASTER)];
  // Forgets what was pushed before, so that only the founding and the dissolving below are heard.
  for (const guest of [seeker, member]) guest.heard.length = 0;
  const namesHeard = (guest: Guest) =>
    guest.heard.flatMap(([command, cards]) =>
      command === cmdID.getGuildList
        ? [(cards as Record<number, string>[]).map((card) => card[dsConsts.GuildEntity.name])]
        : [],
    );
  founder.ask('a_guild_establishGuild', { name: '晨光' });
  expect(namesHeard(seeker).at(-1)).toEqual(expect.arrayContaining(['星火', '晨光']));
  chairman.ask('a_guild_exitGuild');
  expect(namesHeard(seeker).at(-1)).not.toContain('星火');
  // The founder already has a guild when the list goes out, so it is not sent to him.
  expect(namesHeard(founder)).toEqual([]);
});

test("an odd member keeps neither a new day nor a war's rewards from others", () => {
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  const cast = found();
  fight(cast.chairman.id);
  // Breaks one member's data, so that working on him throws.
  Object.assign(cast.other.player.user[user.heroData], { 2: null });
  // One member's new day decides the war and rewards the whole guild, with the broken member in
  // its midst.
  ground.game.actFor(cast.member.player, membership.newDay!);
  expect(mailKinds(cast.chairman)).toContain(mailTypeKey.presidentAward);
  expect(mailKinds(cast.member)).toContain(mailTypeKey.guildWarRank1);
  // The failure is not swallowed: the log names the member it came from.
  expect(errors).toHaveBeenCalledWith(expect.stringContaining(String(cast.other.id)), expect.anything());
  errors.mockRestore();
});

test.each([
  ['before it', '2027-01-03T19:00'],
  ['into it', '2027-01-03T20:05'],
])(
  'a war that a clock has brought too early is rewarded once, also after it went back %s',
  (_where, back) => {
    const cast = found();
    const { chairman, member } = cast;
    // Sets the clock, lets the chairman enter the game, and counts his letters of this kind so
    // far.
    const come = (time: number): number => {
      ground.now = time;
      ground.game.actFor(chairman.player, membership.entered!);
      return mailKinds(chairman).filter((kind) => kind === mailTypeKey.presidentAward).length;
    };
    fight(chairman.id);
    const after = ground.now + DAY;
    // Runs in order: a day after the war, back to the earlier time, and forward again. The count
    // stays at 1, so neither the way back nor the second arrival pays again.
    expect([after, serverTime(back), after].map(come)).toEqual([1, 1, 1]);

    come(serverTime(back));
    ground.now = serverTime('2027-01-03T20:05');
    for (const who of [chairman, member]) who.say('syncEnter', { mapType: BossBattleType.guildBattle });
    // In the war that is then fought, the chairman starts from nothing; the 500 from the rewarded
    // one are not carried over.
    expect(chairman.last('syncSelf')!.score).toBe(0);
  },
);
