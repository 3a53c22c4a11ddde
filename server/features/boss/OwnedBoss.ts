import { rowOf } from '../../../content/data';
import type { CopyType } from '../../../src/defs/enums/fights';
import type { BossRecord, ResultRecord, TargetRecord } from '../../../src/defs/protocol/battleMessages';
import type { NamedRow } from '../../../src/defs/tables/namedRows';
import type { Deed } from '../../players/Deed';
import { isNeighbour } from '../../players/neighbours';
import type { ById } from '../../players/records';
import { type Member, NOBODY } from '../../rooms/Member';
import type { Monster } from '../../rooms/Monster';
import type { Action } from '../../services/Action';
import { withBonus } from '../activity/dropBonus';
import type { Call } from '../Feature';
import { BossRoom } from './BossRoom';
import { drop, mailSpoils, recordDrop, type Spoils } from './spoils';

/** Those who only took part have a fifth of the owner's chance of all items but the first. */
const PARTAKERS_CHANCE = 0.2;

/**
 * A boss who belongs to one player at a time: to the first who hurts him, then to whoever defeats the owner.
 * An owner whom the boss himself fells stays his owner.
 * The last owner gets the owner's reward, and all others who took part a smaller one.
 */
export abstract class OwnedBoss extends BossRoom {
  readonly row: NamedRow<'c_bossOther'> = rowOf('c_bossOther', this.lair.bossId)!;
  readonly mapId = this.row.mapId!;
  /** Under which the records of drops name it. */
  protected abstract readonly copyType: CopyType;
  /** What the owner has done by winning. */
  protected readonly victory: Deed | undefined;
  protected owner: Member | undefined;

  protected handTo(owner: Member | undefined): void {
    if (owner === this.owner) return;
    this.owner = owner;
    this.tellAll('syncBossOwner', { ownerId: owner?.id ?? 0 });
  }

  protected override bossRecord(boss: Monster): BossRecord {
    return { ...boss.record, ownerId: this.owner?.id ?? 0 };
  }

  protected override reset(): void {
    super.reset();
    this.owner = undefined;
  }

  protected override struck(member: Member, boss: Monster, hurt: number): void {
    super.struck(member, boss, hurt);
    this.handTo(this.owner ?? member);
  }

  protected override fallen(member: Member, killer: Member | undefined): void {
    if (member === this.owner && this.boss && killer) this.handTo(killer);
  }

  /** Whether his blows count. */
  protected canHurt(_member: Member): boolean {
    return true;
  }

  /** Neighbours leave an unhurt boss to the players, whose clients need a moment to come to him. */
  override usualTarget(member: Member): TargetRecord {
    const { boss, players } = this;
    if (!boss || !this.canHurt(member)) return NOBODY;
    const isLeftToPlayers = boss.hp === boss.maxHp && players.some((player) => this.canHurt(player));
    return member.isNeighbour && isLeftToPlayers ? NOBODY : boss.asTarget;
  }

  protected override farewell(member: Member): void {
    super.farewell(member);
    if (member === this.owner && this.boss) this.handTo(undefined);
  }

  /** The owner pays for his win, where that costs something. */
  protected won(_call: Call): void {}

  protected reward(action: Action, slayer: Member): () => void {
    const { row, paidFights, random } = this;
    const owner = this.owner ?? slayer;
    const today = (spoils: Spoils): Spoils => withBonus(action, this.copyType, spoils);
    const items = today(drop(row.RewardOwner, 1, paidFights[owner.id], random));
    const partakers = new Set([
      ...this.ranks.players.map(({ userId }) => userId),
      ...Object.keys(paidFights).map(Number),
    ]);
    const shares: ById<Spoils> = {};
    for (const id of partakers.add(owner.id)) {
      const player = action.players.get(id);
      // The save of somebody who has paid may be lost since.
      if (!player) continue;
      if (isNeighbour(player)) {
        if (id === owner.id) recordDrop(action, player, this.copyType, row.id, items);
        continue;
      }
      const call = action.callOf(player);
      const isOwner = id === owner.id;
      const spoils = isOwner
        ? items
        : today(drop(row.RewardPartake, PARTAKERS_CHANCE, paidFights[id], random));
      mailSpoils(call, {
        bossId: row.id,
        copyType: this.copyType,
        title: isOwner ? '归属奖励' : '参与奖励',
        spoils,
      });
      if (!isOwner) {
        shares[id] = spoils;
        continue;
      }
      this.won(call);
      if (this.victory) player.did(this.victory);
    }
    this.noteOwner(action, owner.id, owner.name, owner.guild.name);
    return () =>
      this.tellResult((member) => {
        const result = { owner: owner.id, items, bossNpcId: row.id };
        const hasWon = member.id === owner.id || (owner.guild.id !== 0 && member.guild.id === owner.guild.id);
        return hasWon ? result : { ...result, ret: 1, share: shares[member.id] ?? [] };
      });
  }

  /** The owner's whole guild has won; all others have lost him. */
  protected tellResult(resultFor: (member: Member) => ResultRecord): void {
    for (const member of this.players) this.tell(member, 'syncResult', resultFor(member));
    this.tellAll('syncOver', { ret: 0 });
  }
}
