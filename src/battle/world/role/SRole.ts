/*
 * Settles what becomes of a role without hit points: its entity first tells of an update, then the
 * role is told either to die or to live again. Apart from that, one handler takes the changes of
 * the watched models and passes them on to the angel, the pet, a redraw of the leader or a rebuild
 * of the team. That handler does nothing while no main role with a transform is there.
 */
import type { PlainRecord } from '../../../core/base/values';
import { unwatch, watch } from '../../../core/model/commands';
import type { Key } from '../../../core/base/MyWeakMap';
import { System } from '../../../core/ecs/System';
import { CpType, Direction, EntityEvent, RoleEvent } from '../../../defs/enums/world';
import { prop_GuildEntity } from '../../../defs/models/guildEntity';
import { prop_HeroManagerEntity } from '../../../defs/models/heroManagerEntity';
import { prop_MedalEntity } from '../../../defs/models/medalEntity';
import { prop_NobleEntity } from '../../../defs/models/nobleEntity';
import type { ModelName } from '../../../defs/models/tables';
import { clock } from '../../../platform/clock/Clock';
import { battlefield } from '../battlefield';
import type { HeroEntity } from '../../../model/hero/record/HeroEntity';
import { createMyTeam } from '../factory/createTeam';
import { findWays } from '../path/findWays';
import { RoleWorld } from '../RoleWorld';
import type { CRole } from './CRole';
import { dropLoots } from './dropLoots';
import { changeAngel, changeMainRole, changePet } from './ownTeam';
import { pickLoots, stopPickLoots } from './pickLoots';

const ROSTER = 'heroMap';
const { cp_wing_changed: WING, cp_gift_equip_changed: PET } = prop_HeroManagerEntity;
const { cp_medalTitle: MEDAL } = prop_MedalEntity;
const { noble: NOBLE } = prop_NobleEntity;

/** What of the player's models shows on his heroes. */
const WATCHED: readonly (readonly [ModelName, readonly Key[]])[] = [
  ['heroManagerEntity', [ROSTER, PET, WING]],
  ['medalEntity', [MEDAL]],
  ['nobleEntity', [NOBLE]],
  ['guildEntity', [prop_GuildEntity.haveGuild]],
];

/** Lets roles die or live again, and keeps the player's heroes on the map as he has them. */
export class SRole extends System<CRole> {
  protected override interval = 0;

  static readonly changeAngel = changeAngel;
  static readonly changePet = changePet;
  static readonly changeMainRole = changeMainRole;
  static readonly dropLoots = dropLoots;
  static readonly pickLoots = pickLoots;
  static readonly stopPickLoots = stopPickLoots;

  constructor() {
    super(CpType.Role, 3);
    for (const [model, keys] of WATCHED) watch(model, this.onHeroDataChanged, this, keys);
  }

  override dtor(): void {
    for (const [model, keys] of WATCHED) unwatch(model, this.onHeroDataChanged, this, keys);
    super.dtor();
  }

  /** True after a revival, so that everybody hears of the new hit points too. */
  override execute(role: CRole): boolean {
    const entity = role.entity!;
    // Told before the hit points are looked at, so listeners hear of 0 once before a death or a
    // revival.
    entity.emit(EntityEvent.update, entity);
    if (role.hp > 0 || entity.ghost || entity.destroyed) return false;
    if (!canRevive(role)) {
      System.broadcast(role, RoleEvent.die);
      return false;
    }
    // Counted before the event, so whoever hears it finds this life already spent. The hit points
    // are not set here; the event carries the full amount.
    role.curReviveCount++;
    System.broadcast(role, RoleEvent.revive, role.maxHpFight);
    return true;
  }

  /** A model tells one value at a time, also when it is the same as before. */
  onHeroDataChanged(changed: PlainRecord, _data: unknown, model: ModelName): void {
    const main = RoleWorld.instance.getMainRole();
    if (!main?.transform) return;
    if (changed[ROSTER]) this.renewTeam(main.transform.x, main.transform.y);
    if (model === 'heroManagerEntity') {
      // Tested by key, because an empty value must still reach changeAngel, which removes the old
      // angel even when there is no new one. A pet needs the hero's record, so an empty value is
      // passed over.
      if (WING in changed) changeAngel();
      if (changed[PET]) changePet(changed[PET] as HeroEntity);
    }
    const hasTitle = model === 'medalEntity' && changed[MEDAL];
    const hasRank = model === 'nobleEntity' && changed[NOBLE];
    if (hasTitle || hasRank) this.redrawLeader();
    // The guild's name is stored only after this is told.
    if (model === 'guildEntity') clock.timers.callLater(this, this.redrawLeader);
  }

  /**
   * Asks for the main role afresh, since a deferred call may come after the leader has changed.
   */
  private redrawLeader(): void {
    const main = RoleWorld.instance.getMainRole();
    main?.emit(EntityEvent.update, main);
  }

  private renewTeam(x: number, y: number): void {
    const place = { x, y, id: 0, dir: Direction.up };
    // Told even where the kind of battle does not renew the team.
    RoleWorld.instance.emit(RoleWorld.evt_change_main_role, place);
    if (!battlefield.kind.renewsTeam) return;
    createMyTeam(place);
    // Looked up again after createMyTeam, so the ways go to whoever leads by then.
    if (battlefield.map) findWays(battlefield.map.id, RoleWorld.instance.getMainRole());
  }
}

/**
 * The chance comes last and is only read while a revival is still open. With reviveCountFight 2,
 * counts 0 and 1 pass and the third death is final.
 */
const canRevive = (role: CRole): boolean =>
  battlefield.kind.judge !== 'service' && role.curReviveCount < role.reviveCountFight && role.isReviveSuccess;
