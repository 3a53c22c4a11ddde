/*
 * Runs a daily boss in the city square, where players cannot attack each other and neighbours fill
 * the ranks. Blows count in the room's ranks, and those of members who are not neighbours also
 * gather in `unsaved`, which `save` writes to the record of the day at intervals, on leaving and
 * at the result. When he is slain or his time runs out, `reward` mails gifts by rank, keeps the
 * ranks as the last results and returns a function that tells those present.
 */
import { copyTypeKey } from '../../../../src/defs/enums/fights';
import { mailTypeKey } from '../../../../src/defs/enums/mail';
import type { Pairs } from '../../../../src/defs/tables/cells';
import { REVIVE_WAIT } from '../../../../src/rules/revival';
import { SECOND } from '../../../../src/rules/time/serverDays';
import { isNeighbour } from '../../../players/neighbours';
import { isOpen } from '../../../players/openings';
import type { Player } from '../../../players/Player';
import { CITY_SQUARE } from '../../../rooms/grounds';
import type { Hero, Member } from '../../../rooms/Member';
import type { Monster } from '../../../rooms/Monster';
import type { Action } from '../../../services/Action';
import { refuse } from '../../../services/refuse';
import { isSameDay } from '../../../services/serverDay';
import { announce } from '../../chat/announcing';
import { findHalidom } from '../../fieldPk/halidoms';
import { settleNeighbours } from '../../guild/founding';
import { serverOf } from '../../guild/guilds';
import { letterWith, postMail } from '../../mail/mails';
import { bossDeeds } from '../bossDeeds';
import { BossRoom } from '../BossRoom';
import { inspire } from '../inspiring';
import { daily } from '../lives';
import { drop, recordDrop } from '../spoils';
import { addDamageOfDay, lastResults, WORLD_BOSS as row, WORLD_BOSS_SECONDS } from '../worldBoss';

/** Of everybody who has struck him; the last blow always brings one. */
const HALIDOM_CHANCE = 1 / 3;

/** The chance of each lucky item but the first, which is certain. */
const LUCK = 0.08;
/**
 * In milliseconds. Blows are gathered for this long, so that not each of them needs an action of
 * its own.
 */
const SAVED_EVERY = 5000;
/** Whoever comes late finds neighbours who have fought for up to so many seconds. */
const HEAD_START = 60;
/** Players of all levels fight him, so a blow takes no more than this share of a hero's life. */
const HARDEST_BLOW = 0.12;

/**
 * Index 0 holds `rankAward1`. The cast gives the computed name the type of one known column. Ranks
 * from 10 on find no entry and get no such award.
 */
const RANK_AWARDS = Array.from({ length: 10 }, (_, rank) => row[`rankAward${rank + 1}` as 'rankAward1']);
/** What guilds get by their rank, up to and with the place that stands first. */
const GUILD_AWARDS: readonly (readonly [last: number, Pairs | undefined])[] = [
  [20, row.guildAward1st],
  [50, row.guildAward2nd],
  [150, row.guildAward3rd],
];

/** All servers fight him in the city for some minutes of each evening, and are rewarded by their ranks. */
export class WorldBoss extends BossRoom {
  readonly mapId = row.mapId!;
  override readonly ground = CITY_SQUARE;
  override readonly reviveWait = REVIVE_WAIT.crowd;
  /**
   * The row holds a single start, while `daily` takes a list of them, hence the extra brackets.
   */
  protected readonly lives = daily([row.startTime as number[]], WORLD_BOSS_SECONDS);
  protected override readonly teams = 5;
  /** Damage that is not yet in its player's record of the day. */
  private readonly unsaved = new Map<Member, number>();

  override mayAttack(): boolean {
    return false;
  }

  protected override admit(player: Player): void {
    // If he is absent although his time is not over, he has been slain; otherwise he has not come
    // yet.
    if (!this.boss) refuse(this.now < this.life.until ? 'wsBossDie' : 'bossSleep');
    this.charge(player);
    // Only the first to enter brings the head start. Once somebody is ranked, it would count the
    // same seconds again.
    if (this.ranks.players.length > 0) return;
    // One who comes 25.5 seconds after his birth causes 25 rounds, and one who comes after five
    // minutes causes 60.
    const seconds = Math.min(HEAD_START, (this.now - this.bornAt) / SECOND);
    for (let second = 1; second <= seconds; second++) {
      // Tested in each round, since the neighbours may slay him in an earlier one.
      if (this.boss) this.letNeighboursFight(player, this.teams - 1, this.boss);
    }
  }

  protected charge(player: Player): void {
    // The boss also stays closed on the day the world was opened.
    if (!isOpen(player, 'worldboss') || isSameDay(this.game.world.openedAt, this.now)) refuse('notOpen');
    this.countFight(player, bossDeeds.worldBossFights);
    // The neighbours who come by fight for their guilds.
    this.game.actFor(player, (call) => settleNeighbours(call, serverOf(player)));
  }

  /** Damage and wounds stay until his time is up. */
  protected override sleep(): void {}

  protected override harmOf({ maxHp }: Hero, hurt: number): number {
    // A hero with 10,000 hit points loses at most 1,200 to a blow. Rounding up keeps the cap at 1
    // or more for tiny lives.
    return Math.min(hurt, Math.ceil(HARDEST_BLOW * maxHp));
  }

  protected override welcome(member: Member): void {
    super.welcome(member);
    this.tellSelf(member);
    member.timers.every(SAVED_EVERY, () => this.save(member));
  }

  protected override farewell(member: Member): void {
    super.farewell(member);
    this.save(member);
  }

  protected override struck(member: Member, boss: Monster, hurt: number): void {
    super.struck(member, boss, hurt);
    if (!member.isNeighbour) this.unsaved.set(member, (this.unsaved.get(member) ?? 0) + hurt);
  }

  private save(member: Member): void {
    const hurt = this.unsaved.get(member);
    // Taken out before it is written, so that the next call starts from nothing and no damage is
    // counted twice.
    this.unsaved.delete(member);
    if (hurt) this.game.actFor(member.player, (call) => addDamageOfDay(call, hurt));
  }

  protected override beat(): void {
    super.beat();
    if (!this.boss) return;
    const { guilds } = this.ranks;
    this.tellAll('syncGuildRanks', guilds);
    // The guild ranks are read once and passed on, so that all members are told from the same
    // list.
    for (const member of this.players) this.tellSelf(member, guilds);
  }

  on_inspire(member: Member): void {
    inspire(this, member);
    this.tellSelf(member);
  }

  private tellSelf(member: Member, guilds = this.ranks.guilds): void {
    const { inspire: bought, hurt } = this.ranks.of(member);
    // A guild that is not in the ranks, or has not struck yet, shows 0.
    const ghurt = guilds.find(({ guildId }) => guildId === member.guild.id)?.hurt ?? 0;
    this.tell(member, 'syncSelf', { inspire: bought, hurt, ghurt });
  }

  protected override escaped(): void {
    // Without a slayer the letters are those of a defeat, and nobody gets the award for the last
    // blow. The function that comes back is run after the action.
    this.game.act((action) => this.reward(action, undefined))();
  }

  protected reward(action: Action, slayer: Member | undefined): () => void {
    const { players: ulist, guilds: glist } = this.ranks;
    // Counts from 0 and gives -1 for a guild without a rank, which the guild award below must rule
    // out: -1 is less than 20 and would earn the first prize. Places 0 to 19 get the first award,
    // place 20 the second, and from 150 on there is none.
    const placeOf = (guildId: number): number => glist.findIndex((guild) => guild.guildId === guildId);
    for (const [rank, { userId, guildId }] of ulist.entries()) {
      const player = action.players.get(userId)!;
      if (isNeighbour(player)) continue;
      const call = action.callOf(player);
      const grank = placeOf(guildId);
      const awards = [
        [
          slayer ? mailTypeKey.worldBossWin : mailTypeKey.worldBossLose,
          drop(row.luckyAward, LUCK, 1, call.random),
        ],
        [mailTypeKey.rankAward, RANK_AWARDS[rank]],
        [mailTypeKey.guildAward, grank < 0 ? undefined : GUILD_AWARDS.find(([last]) => grank < last)?.[1]],
        [mailTypeKey.worldBossLastKill, userId === slayer?.id ? row.lastShotAward : undefined],
      ] as const;
      // Awards without goods drop out here, and the letters name the rank counted from 1.
      const gifts = awards.flatMap(([type, goods]) => (goods ? [{ type, args: [rank + 1], goods }] : []));
      if (gifts.length > 0) postMail(call, letterWith(gifts));
      // For the slayer the first test suffices, so no random number is drawn for him.
      if (userId === slayer?.id || call.random.next() < HALIDOM_CHANCE) findHalidom(call);
      recordDrop(
        call,
        player,
        copyTypeKey.worldBoss,
        row.id,
        awards.flatMap(([, items]) => items ?? []),
      );
    }
    if (slayer) announce(action, 'worldBoss', [slayer.name]);
    // When nobody has fought, the results of the last battle stay as they are.
    if (ulist.length > 0) Object.assign(lastResults.change(action, row.id), { ulist, glist });
    return () => {
      const best = { rank1Name: ulist[0]?.nickName ?? '', rank1GuildName: glist[0]?.guildName ?? '' };
      for (const member of this.players) {
        // Writes the damage since the last interval, which would otherwise wait for the timer or
        // for the member to leave.
        this.save(member);
        const tally = this.ranks.of(member);
        // The rank is found by identity, so the tally must be the very object in `ulist`; one who
        // is not listed gets -1.
        const own = { rank: ulist.indexOf(tally), grank: placeOf(member.guild.id), hurt: tally.hurt };
        this.tell(member, 'syncResult', { owner: 0, items: [], bossNpcId: row.id, ...best, ...own });
      }
      this.tellAll('syncOver', { ret: 0 });
    };
  }
}
