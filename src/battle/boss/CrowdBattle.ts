import type { Entity } from '../../core/ecs/Entity';
import { EGroup } from '../../defs/enums/world';
import type { BattleNews, PlayerRecord } from '../../defs/protocol/battleMessages';
import { REVIVE_WAIT } from '../../rules/revival';
import type { TeamOptions } from '../world/factory/createTeam';
import { roleOf } from '../world/fight/componentsOf';
import { World } from '../world/World';
import { BossBattle } from './BossBattle';

/** A fight in which many stand side by side: the player can buy inspires, and hide the others. */
export abstract class CrowdBattle extends BossBattle {
  protected override readonly reviveTime = REVIVE_WAIT.crowd;
  protected needHide = false;
  /** The hit points of the others' wounded heroes by hero id, so that they come back as they are. */
  private readonly wounds = new Map<number, number>();

  syncInspire(): void {
    this.battleEntity.inspire();
  }

  hideInBoss(flag: boolean): void {
    const world = World.instance;
    this.needHide = flag;
    for (const role of world.findEntitiesByGroup(EGroup.other)) {
      role.ghost = false;
      world.removeEntity(role);
    }
    this.bringBack([...this.userListObj.values()]);
  }

  /** Puts the other players on the map again, in the way that they are to be seen now. */
  protected bringBack(players: readonly PlayerRecord[]): void {
    this.createOthers(players);
  }

  override on_syncHp(news: BattleNews['syncHp']): void {
    super.on_syncHp(news);
    if (news.heroId !== undefined) this.wounds.set(news.heroId, news.hp);
  }

  override on_syncRevive(news: BattleNews['syncRevive']): void {
    this.heal(news.id);
    super.on_syncRevive(news);
  }

  override on_syncLeave(ids: BattleNews['syncLeave']): void {
    for (const id of ids) this.heal(id);
    super.on_syncLeave(ids);
  }

  private heal(playerId: number): void {
    for (const { id } of this.userListObj.get(playerId)?.posArr ?? []) this.wounds.delete(id);
  }

  protected override createSingleOther(player: PlayerRecord, options?: TeamOptions): Entity[] {
    const team = super.createSingleOther(player, options);
    for (const role of team.map((entity) => roleOf(entity)!)) role.hp = this.wounds.get(role.id) ?? role.hp;
    return team;
  }
}
