/*
 * Holds two bosses who come back a set time after they are slain; the second adds a price and its
 * own deeds to the first. Both raise a shield when their life runs low: `struck` sets
 * `shieldUntil`, and until then `worthOf` makes blows worth 0. Clients learn of it through the
 * boss record and through a message when it rises and when it ends.
 */
import { BossBattleType } from '../../../../src/defs/enums/battle';
import { copyTypeKey, type CopyType } from '../../../../src/defs/enums/fights';
import type { BossRecord } from '../../../../src/defs/protocol/battleMessages';
import { SECOND } from '../../../../src/rules/time/serverDays';
import type { Deed } from '../../../players/Deed';
import type { Player } from '../../../players/Player';
import type { Member } from '../../../rooms/Member';
import type { Monster } from '../../../rooms/Monster';
import type { Sent } from '../../../rooms/Room';
import { bossDeeds } from '../bossDeeds';
import { checkUnlocked } from '../entries';
import { returning } from '../lives';
import { OwnedBoss } from '../OwnedBoss';

/** Shortly before his end he hides behind a shield: the time to fight over him. */
const SHIELD = { share: 0.2, seconds: 15 };

/** The secret boss: a field boss without a price. */
export class SecretBoss extends OwnedBoss {
  protected readonly lives = returning(this.row.refreshInterval!);
  protected readonly copyType: CopyType = copyTypeKey.bigSecret;
  private shieldUntil = 0;

  protected charge(player: Player, _enter: Sent): void {
    checkUnlocked(player, this.row);
  }

  private get shield(): Pick<BossRecord, 'shield' | 'shieldEndTime'> {
    // Rounded up, so a shield with 0.2 seconds left is still sent as 1 second and as standing. A
    // time that has passed, or the initial 0, gives 0.
    const shieldEndTime = Math.max(0, Math.ceil((this.shieldUntil - this.now) / SECOND));
    return { shield: shieldEndTime > 0 ? 1 : 0, shieldEndTime };
  }

  protected override bossRecord(boss: Monster): BossRecord {
    return { ...super.bossRecord(boss), ...this.shield };
  }

  protected override reset(): void {
    super.reset();
    // A shield left from before would make blows worth nothing after the reset.
    this.shieldUntil = 0;
  }

  protected override worthOf(_member: Member, _boss: Monster, hurt: number): number {
    return this.now < this.shieldUntil ? 0 : hurt;
  }

  protected override struck(member: Member, boss: Monster, hurt: number): void {
    super.struck(member, boss, hurt);
    // The blow that slays him raises no shield. With 10,000 hit points the mark lies at 2,000.
    if (boss.hp <= 0 || !this.hasFallenTo(SHIELD.share, boss, hurt)) return;
    this.shieldUntil = this.now + SHIELD.seconds * SECOND;
    this.tellAll('syncBoss', this.shield);
    // The getter is read when the timer fires, not now, so this second message carries the shield
    // as ended.
    this.timers.after(SHIELD.seconds * SECOND, () => this.tellAll('syncBoss', this.shield));
  }
}

/** A fight costs a free entry or a ticket. */
export class FieldBoss extends SecretBoss {
  protected override readonly copyType = copyTypeKey.zhongLi;
  protected override readonly victory: Deed = bossDeeds.fieldBossWins;

  protected override charge(player: Player, enter: Sent): void {
    // The unlock check comes first, so that a player it refuses has not paid.
    super.charge(player, enter);
    this.takeTickets(player, enter, BossBattleType.zhongLi, bossDeeds.fieldBossFights);
  }
}
