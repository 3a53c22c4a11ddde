/*
 * Runs a boss who appears on a daily schedule and is handed, after each blow, to the member first
 * in the damage ranks. Entry checks the unlock, the day's fatigue for his group and the wait
 * between entries, and a win adds the fatigue that the next entry will find. Damage goes back to 0
 * through an unpaid revival or by leaving, and the owner is then chosen again.
 */
import { BossBattleType } from '../../../../src/defs/enums/battle';
import { copyTypeKey } from '../../../../src/defs/enums/fights';
import { REVIVE_WAIT } from '../../../../src/rules/revival';
import type { Player } from '../../../players/Player';
import type { Member } from '../../../rooms/Member';
import type { Monster } from '../../../rooms/Monster';
import { refuse } from '../../../services/refuse';
import type { Call } from '../../Feature';
import { bossDeeds } from '../bossDeeds';
import { addToGroupDay, checkUnlocked, groupDay, MOST_FATIGUE, waitBetweenEntries } from '../entries';
import { daily } from '../lives';
import { OwnedBoss } from '../OwnedBoss';

/** He comes at set times and belongs to whoever leads in damage. Winning him costs a point of fatigue. */
export class DevilBoss extends OwnedBoss {
  override readonly reviveWait = REVIVE_WAIT.choice;
  protected readonly lives = daily(this.row.startTime!, this.row.fightTime!);
  protected readonly copyType = copyTypeKey.csGuildBoss;
  protected override readonly victory = bossDeeds.devilWins;

  protected override get leavesAt(): number {
    return this.life.until;
  }

  protected charge(player: Player): void {
    checkUnlocked(player, this.row);
    // Fatigue is only read here. The point is added in `won`, so entering without winning costs
    // none.
    if (groupDay(player, this.row.groupId!, this.now).num >= MOST_FATIGUE) refuse('guildbosscostsp');
    waitBetweenEntries(this.game, player, BossBattleType.devilBoss);
  }

  protected override won(call: Call): void {
    addToGroupDay(call, this.row.groupId!, 'num', 1);
  }

  private followLeader(): void {
    // With nobody ranked the lookup gives undefined, and he is left without an owner.
    this.handTo(this.members.get(this.ranks.players[0]?.userId));
  }

  protected override struck(member: Member, boss: Monster, hurt: number): void {
    super.struck(member, boss, hurt);
    this.followLeader();
  }

  protected override beat(): void {
    super.beat();
    if (this.boss) this.tellAll('syncRanks', this.ranks.players);
  }

  on_resetHurt(member: Member): void {
    if (!this.boss) return;
    // Cleared before the leader is looked up: a leader with 500 drops to 0, and a second with 300
    // takes over.
    this.ranks.of(member).hurt = 0;
    this.followLeader();
    this.tellAll('syncRanks', this.ranks.players);
  }

  /** Falling costs nothing yet: the damage is lost by coming back for nothing, or by leaving. */
  protected override fallen(): void {}

  protected override revived(member: Member, hasPaid: boolean): void {
    if (!hasPaid) this.on_resetHurt(member);
  }

  protected override farewell(member: Member): void {
    super.farewell(member);
    this.on_resetHurt(member);
  }
}
