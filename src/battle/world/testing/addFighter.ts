/*
 * Builds a fighter for tests out of the components that a fight needs, and hands back those that
 * tests use most. The entity is created with its parts first; group, type and skills are set
 * afterwards.
 */
import type { Entity } from '../../../core/ecs/Entity';
import { Action, CpType, Direction, type EGroup, EType, State } from '../../../defs/enums/world';
import { getItemById } from '../../../defs/tables/access';
import { cfg_t_monster } from '../../../defs/tables/columns';
import { CFight } from '../fight/CFight';
import { Skill } from '../fight/Skill';
import { CTargetFind } from '../find/CTargetFind';
import type { HeroEntity } from '../../../model/hero/record/HeroEntity';
import { part } from '../part';
import { CAnimRender } from '../render/CAnimRender';
import { CRole } from '../role/CRole';
import { CState } from '../state/CState';
import { World } from '../World';

export interface Fighter {
  entity: Entity;
  role: CRole;
  fight: CFight;
  state: CState;
}

interface Options {
  group: EGroup;
  /** A row of the monster table, unless it is a hero. */
  monster?: number;
  /**
   * Takes precedence: if a hero is given, the monster row is not looked up.
   */
  hero?: HeroEntity;
  skills?: readonly (Skill | number)[];
  x?: number;
}

/** A role that stands on the map without a picture and does only what it is told. */
export function addFighter({ group, monster = 1, hero, skills = [], x = 1000 }: Options): Fighter {
  const aspect = Direction.right;
  // Numbers become new skills, while ready ones are used as they are, so a test can keep hold of
  // its own object.
  const list = skills.map((skill) => (typeof skill === 'number' ? new Skill(skill, 1) : skill));
  // A monster needs its row in t_monster beforehand, row 1 by default, so tests fill the tables
  // before they call this.
  const entity = World.create().createEntity(
    part(CAnimRender, { prefix: '', id: 1, action: Action.idle, noPlay: true, x, y: 1000, aspect }),
    part(CState, { state: State.idle, aspect }),
    part(CTargetFind, {}),
    part(CFight, { skills: list }),
    part(CRole, hero ? { heroInfo: hero } : { monsterInfo: getItemById(cfg_t_monster, monster)! }),
  );
  entity.group = group;
  entity.type = hero ? EType.hero : EType.monster;
  const fight = entity.getComponent<CFight>(CpType.Fight)!;
  // A hero has brought those of his record.
  fight.skills = list;
  return {
    entity,
    role: entity.getComponent<CRole>(CpType.Role)!,
    fight,
    state: entity.getComponent<CState>(CpType.State)!,
  };
}
