/*
 * Keeps the state of one monster in plain fields that the room sets from outside. The two getters
 * build a new record from them at each call, so what was handed out earlier doesn't follow later
 * changes.
 */
import { rowOf } from '../../content/data';
import { Direction, RoleType } from '../../src/defs/enums/world';
import type { BossRecord, TargetRecord } from '../../src/defs/protocol/battleMessages';
import type { Point } from './grounds';
import { NOBODY } from './Member';

/** A monster or a boss in a room. The room's master moves it. */
export class Monster {
  readonly id: number;
  readonly maxHp: number;
  readonly home: Point;
  /** Its row; a boss may change it. */
  npcId: number;
  hp: number;
  place: Point;
  target = NOBODY;

  constructor(id: number, npcId: number, home: Point) {
    this.id = id;
    this.npcId = npcId;
    this.maxHp = this.hp = rowOf('t_monster', npcId)!.maxHp!;
    // Both begin as the same object, so a move has to replace `place`; changing its x or y would
    // shift `home` too.
    this.home = this.place = home;
  }

  get asTarget(): TargetRecord {
    return { id: this.id, type: RoleType.monster, heroId: this.id };
  }

  get record(): BossRecord {
    const { id, npcId, hp, maxHp, target, place } = this;
    const { x, y } = place;
    return {
      id,
      type: RoleType.monster,
      npcId,
      hp,
      maxHp,
      target,
      ownerId: 0,
      x,
      y,
      dir: Direction.down_left,
    };
  }
}
