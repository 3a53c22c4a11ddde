/*
 * Runs a boss who returns a set time after each death, in a room where players stay on and pick
 * chests meanwhile. Blows by members who are not tired raise the owner's score, which is held in
 * `gains` until `save` moves it to his score box, at each result and when he leaves. Wins and
 * chests are counted per day and boss group as `num` and `cnum`. The first count stops a player
 * from hurting the boss, the second from picking chests.
 */
import { copyTypeKey } from '../../../../src/defs/enums/fights';
import type { ResultRecord } from '../../../../src/defs/protocol/battleMessages';
import { countsOf } from '../../../players/goods';
import { isOpen } from '../../../players/openings';
import type { Player } from '../../../players/Player';
import { around } from '../../../rooms/grounds';
import type { Member } from '../../../rooms/Member';
import type { Monster } from '../../../rooms/Monster';
import { Chest } from '../../../rooms/Prize';
import type { Sent } from '../../../rooms/Room';
import { refuse } from '../../../services/refuse';
import type { Call } from '../../Feature';
import { bossDeeds } from '../bossDeeds';
import { addToGroupDay, checkUnlocked, groupDay, MOST_FATIGUE, settings } from '../entries';
import { returning } from '../lives';
import { OwnedBoss } from '../OwnedBoss';
import { addBoxScore, boxScoreOf } from '../scoreBoxes';
import { drop } from '../spoils';

/**
 * `back` is in milliseconds. The daily limit is 20 only where the setting is absent; a 0 set there
 * stands.
 */
const CHESTS = { count: 3, ring: 430, seconds: 10, back: 120_000, chance: 0.3, aDay: settings[15] ?? 20 };
/** For owning him from his first hit point to his last. */
const SCORE = 600;

/** What a member has gathered for the score box in this visit. */
interface Gain {
  /**
   * Kept unrounded, because a single blow may bring less than a point.
   */
  score: number;
  /**
   * Whole points already moved to the score box.
   */
  saved: number;
  /** Until the last result. */
  shown: number;
}

/** Players stay while he is dead, and pick chests. His owner gathers score; winning costs a point of fatigue. */
export class IllusionBoss extends OwnedBoss {
  protected readonly lives = returning(this.row.refreshInterval!);
  protected readonly copyType = copyTypeKey.yijie;
  protected override readonly victory = bossDeeds.illusionWins;
  /**
   * Filled in `welcome`. The methods that read it rely on that and do not check for a missing
   * entry.
   */
  private readonly gains = new WeakMap<Member, Gain>();
  /** When each place of a chest is filled again; a place with a chest on it never is. */
  private readonly refills = Array<number>(CHESTS.count).fill(0);
  /**
   * The id of the boss last struck, noted with each blow so that the result can still name him
   * after his death.
   */
  private slainId = 0;

  private dayOf({ player }: Member): ReturnType<typeof groupDay> {
    return groupDay(player, this.row.groupId!, this.now);
  }

  protected override admit(player: Player): void {
    // No living boss is asked for, so players may also come in while he is dead.
    this.charge(player);
    this.layOutChests();
  }

  protected charge(player: Player): void {
    // Fatigue is not checked at the door: a tired player may enter for the chests, though his
    // blows are worth nothing.
    if (!isOpen(player, 'yjBoss')) refuse('notOpen');
    checkUnlocked(player, this.row);
    this.countFight(player, bossDeeds.illusionFights);
  }

  protected override welcome(member: Member): void {
    super.welcome(member);
    this.gains.set(member, { score: 0, saved: 0, shown: 0 });
    this.tell(member, 'syncMapData', this.mapData);
    this.tell(member, 'syncSelf', { score: 0 });
  }

  private get mapData(): { nextSpawnBossTime?: number } {
    // The time is sent only while he is dead; an empty record tells clients that he is there.
    return this.boss ? {} : { nextSpawnBossTime: this.life.next };
  }

  /** Players wait here for his next life. */
  protected override clearOut(): void {}

  protected override spawn(): void {
    super.spawn();
    this.tellAll('syncMapData', this.mapData);
  }

  protected override beat(): void {
    super.beat();
    this.layOutChests();
  }

  // ---- the boss and his score

  protected override worthOf(member: Member, _boss: Monster, hurt: number): number {
    return this.canHurt(member) ? hurt : 0;
  }

  protected override canHurt(member: Member): boolean {
    return !this.isTired(member);
  }

  /** One who is tired cannot take him from his owner either. */
  protected override fallen(member: Member, killer: Member | undefined): void {
    super.fallen(member, killer && !this.isTired(killer) ? killer : undefined);
  }

  private isTired(member: Member): boolean {
    return this.dayOf(member).num >= MOST_FATIGUE;
  }

  /** The owner gains by everybody's hits. */
  protected override struck(member: Member, boss: Monster, hurt: number): void {
    // The base class goes first, because the lines below count on an owner with an entry in
    // `gains`.
    super.struck(member, boss, hurt);
    this.slainId = boss.id;
    const owner = this.owner!;
    const gain = this.gains.get(owner)!;
    if (this.isTired(owner)) return;
    // A blow of 5,000 on a boss with 100,000 hit points brings 600 * 0.05 = 30 points, whoever
    // strikes it.
    gain.score += (SCORE * hurt) / boss.maxHp;
    this.tell(owner, 'syncSelf', { score: Math.round(gain.score) });
  }

  on_syncBossOwner(member: Member, { ownerId }: Sent): void {
    // An owner can only give him up, with id 0. Other ids are ignored, so nobody can name a new
    // owner.
    if (ownerId === 0 && member === this.owner && this.boss) this.handTo(undefined);
  }

  private save(member: Member): void {
    const gain = this.gains.get(member)!;
    // The total is rounded, not each gain, so fractions are not lost. A score of 10.4 saves 10;
    // when it reaches 10.8 it rounds to 11, and 1 more is saved.
    const more = Math.round(gain.score) - gain.saved;
    if (more === 0 || member.isNeighbour) return;
    this.game.actFor(member.player, ({ player }) => addBoxScore(player, this.row.id, more));
    gain.saved += more;
  }

  protected override farewell(member: Member): void {
    super.farewell(member);
    this.save(member);
  }

  protected override won(call: Call): void {
    addToGroupDay(call, this.row.groupId!, 'num', 1);
  }

  protected override tellResult(resultFor: (member: Member) => ResultRecord): void {
    for (const member of this.players) {
      // Saved first, so that both figures below include the latest blows. With 250 saved and 100
      // shown before, the member is told of 150 more.
      this.save(member);
      const gain = this.gains.get(member)!;
      const score = { addScore: gain.saved - gain.shown, realScore: boxScoreOf(member.player, this.row.id) };
      gain.shown = gain.saved;
      this.tell(member, 'syncResult', { ...resultFor(member), bossId: this.slainId, ...score });
    }
    this.tellAll('syncMapData', this.mapData);
  }

  // ---- chests

  private layOutChests(): void {
    for (const [spot, time] of this.refills.entries()) {
      if (time > this.now) continue;
      this.refills[spot] = Infinity;
      // The quarter step turns the ring a little: the three chests lie at 1/12, 5/12 and 9/12 of
      // it.
      const place = around(this.ground.middle, CHESTS.ring, (spot + 0.25) / CHESTS.count);
      const won = (member: Member): void => this.open(member, spot);
      const chest = new Chest(this, { place, seconds: CHESTS.seconds, won }, this.row.chest![0] as number);
      this.tellAll('syncChestEnter', [chest.record]);
    }
  }

  protected override mayPick(member: Member): boolean {
    // Counts the chests already opened today, which `open` raises. At a limit of 20, one who has
    // opened 19 may pick once more.
    return this.dayOf(member).cnum < CHESTS.aDay;
  }

  private open(member: Member, spot: number): void {
    // Frees the place two minutes after the opening; until now Infinity kept it from being filled.
    this.refills[spot] = this.now + CHESTS.back;
    const items = drop(this.row.award, CHESTS.chance, 1, this.random);
    this.game.actFor(member.player, (call) => {
      call.quiet();
      call.player.give(items);
      call.player.did(bossDeeds.illusionChests);
      addToGroupDay(call, this.row.groupId!, 'cnum', 1);
    });
    this.tell(member, 'syncPickDone', countsOf(items));
  }
}
