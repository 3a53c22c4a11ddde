/*
 * Runs a daily battle in which guilds score by hitting a boss and by picking up swords laid in a
 * ring. Clients' negative damage is turned positive by `worthOf` and added to the score by
 * `struck`, which also changes his shape when enough life is gone. While he is there, each beat
 * fills empty sword places and sends the ranks. At the end `reward` mails prizes by guild place
 * and returns a function that tells the results to those present.
 */
import { parameters, rowOf } from '../../../../content/data';
import { ABYSS } from '../../../../content/tables/boss';
import { BossBattleType } from '../../../../src/defs/enums/battle';
import { copyTypeKey } from '../../../../src/defs/enums/fights';
import { id_c_game } from '../../../../src/defs/tables/rowIds';
import { REVIVE_WAIT } from '../../../../src/rules/revival';
import { readNumbers } from '../../../../src/rules/text/parameters';
import { isNeighbour } from '../../../players/neighbours';
import type { Player } from '../../../players/Player';
import { around } from '../../../rooms/grounds';
import type { Member } from '../../../rooms/Member';
import type { Monster } from '../../../rooms/Monster';
import { GatherPoint } from '../../../rooms/Prize';
import type { Action } from '../../../services/Action';
import { refuse } from '../../../services/refuse';
import { guildOf } from '../../guild/guilds';
import { bossDeeds } from '../bossDeeds';
import { BossRoom } from '../BossRoom';
import { checkUnlocked, waitBetweenEntries } from '../entries';
import { daily } from '../lives';
import { mailSpoils } from '../spoils';

const settings = parameters[id_c_game.CSGuildBossCfg]!;
const HIT = settings[5]!;
/**
 * Lists of loot rows by guild place, the best guild first. His shape at the end decides which list
 * is used.
 */
const PRIZES = { phantom: readNumbers(settings[1]), dragon: readNumbers(settings[2]) };

const REVEALED_AT = 0.6;
/**
 * A sword is worth as much as 120 hits. `back` is added to the clock as it is, in milliseconds,
 * while `seconds` is not.
 */
const SWORDS = { count: 2, ring: 420, seconds: 15, back: 30_000, score: 120 * HIT };
/** In a second. */
const HITS_OF_NEIGHBOUR = 3;

/** Guilds score by hits, which all count the same, and by swords. The best three guilds are rewarded. */
export class GuildBoss extends BossRoom {
  private readonly row = rowOf('c_bossOther', this.lair.bossId)!;
  readonly mapId = this.row.mapId!;
  override readonly reviveWait = REVIVE_WAIT.choice;
  protected readonly lives = daily(this.row.startTime!, this.row.fightTime!);
  protected override readonly teams = 4;
  /** When each place of a sword is filled again; a place with a sword on it never is. */
  private readonly refills = Array<number>(SWORDS.count).fill(0);

  protected override get leavesAt(): number {
    return this.life.until;
  }

  override mayAttack(member: Member, other: Member): boolean {
    return member.guild.id !== other.guild.id;
  }

  protected charge(player: Player): void {
    checkUnlocked(player, this.row);
    if (!guildOf(this.game, player.id).id) refuse('noGuild');
    waitBetweenEntries(this.game, player, BossBattleType.csGuildBoss);
    this.countFight(player, bossDeeds.guildBossFights);
    // Whoever enters finds the swords laid out without waiting for the next beat.
    this.layOutSwords();
  }

  /** Scores and wounds stay until his time is up. */
  protected override sleep(): void {}

  protected override beat(): void {
    super.beat();
    if (!this.boss) return;
    this.layOutSwords();
    this.tellRanks();
  }

  private tellRanks(): void {
    this.tellAll('syncGuildRanks', this.ranks.guilds);
    this.tellAll('syncRanks', this.ranks.players);
  }

  /** Clients show a hit on him as a gain, and so report it below 0. */
  protected override worthOf(_member: Member, _boss: Monster, hurt: number): number {
    // A hit reported as -500 is worth 500, and one reported above 0 is worth nothing.
    return Math.max(0, -hurt);
  }

  protected override blowOfNeighbour(): number {
    // Negative like a client's report, the form `worthOf` expects. A neighbour's second is worth 3
    // hits, or 6 against the dragon.
    return -HITS_OF_NEIGHBOUR * HIT * (this.boss?.npcId === ABYSS.dragon ? 2 : 1);
  }

  protected override struck(member: Member, boss: Monster, hurt: number): void {
    super.struck(member, boss, hurt);
    this.ranks.of(member).score += hurt;
    // Only the disguise can change, so this happens once: afterwards `npcId` is the dragon's and
    // the first test ends the method. With 1,000,000 hit points the change comes at 600,000 or
    // below.
    if (boss.npcId !== ABYSS.disguise || boss.hp > REVEALED_AT * boss.maxHp) return;
    boss.npcId = ABYSS.dragon;
    this.tellWounds();
    this.tellAll('bossShape', { id: boss.id, npcId: boss.npcId });
  }

  private layOutSwords(): void {
    for (const [spot, time] of this.refills.entries()) {
      if (time > this.now) continue;
      // Marks the place as taken; otherwise each beat would put another sword on it. The initial 0
      // lets the first call fill all places.
      this.refills[spot] = Infinity;
      const won = (member: Member): void => {
        // The wait starts when the sword is won, not when it was laid out, and the first beat
        // after 30 seconds fills the place.
        this.refills[spot] = this.now + SWORDS.back;
        this.ranks.of(member).score += SWORDS.score;
        this.aim(member, this.usualTarget(member));
      };
      // The two places get the shares 0 and 0.5 of the ring.
      const place = around(this.ground.middle, SWORDS.ring, spot / SWORDS.count);
      const sword = new GatherPoint(this, { place, seconds: SWORDS.seconds, won }, { npcId: ABYSS.sword });
      this.tellAll('syncMonsterEnter', [sword.record]);
    }
  }

  protected override mayPick(): boolean {
    // Once he is gone no sword can be picked, so scores no longer grow after the results.
    return this.boss !== undefined;
  }

  protected override escaped(boss: Monster): void {
    // `act` hands back the function made by `reward`, and the last pair of brackets runs it.
    // Results are thus told after the action itself. With no guild ranked there is nothing to
    // reward.
    if (this.ranks.guilds.length > 0) this.game.act((action) => this.reward(action, undefined, boss))();
    else this.tellAll('enterMapRet', {});
  }

  protected reward(action: Action, _slayer: Member | undefined, { npcId: bossNpcId }: Monster): () => void {
    const { guilds, players } = this.ranks;
    const prizes = bossNpcId === ABYSS.dragon ? PRIZES.dragon : PRIZES.phantom;
    const placeOf = (guildId: number): number => guilds.findIndex((guild) => guild.guildId === guildId);
    // Goes through the ranks rather than the members present, since prizes travel by mail.
    for (const { userId, guildId } of players) {
      const player = action.players.get(userId)!;
      // An unranked guild has place -1 and one beyond the prizes has no entry. Either way `spoils`
      // stays undefined and no mail is sent.
      const spoils = rowOf('t_copyLoot', prizes[placeOf(guildId)])?.showItems;
      if (!spoils || isNeighbour(player)) continue;
      const title = `行会第${placeOf(guildId) + 1}名`;
      mailSpoils(action.callOf(player), {
        bossId: bossNpcId,
        copyType: copyTypeKey.csGuildBoss,
        title,
        spoils,
      });
    }
    const rank1GuildName = guilds[0]?.guildName ?? '';
    this.noteOwner(action, 0, '', rank1GuildName);
    return () => {
      this.tellRanks();
      for (const member of this.players) {
        // The dialog shows the prize of `rank`, which only those get who have scored.
        const grank = placeOf(member.guild.id);
        const rank = this.ranks.of(member).score > 0 ? grank : -1;
        this.tell(member, 'syncResult', { owner: 0, items: [], bossNpcId, rank, grank, rank1GuildName });
      }
      this.tellAll('syncOver', { ret: 0 });
    };
  }
}
