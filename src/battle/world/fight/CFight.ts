import type { PlainRecord } from '../../../core/base/values';
import { Component } from '../../../core/ecs/Component';
import { type Entity, NOBODY } from '../../../core/ecs/Entity';
import { CellSize } from '../../../defs/consts/world';
import { CpType } from '../../../defs/enums/world';
import type { Row } from '../../../defs/tables/access';
import type { CRole } from '../role/CRole';
import { type Buff, BuffEffect } from './Buff';
import { removeBuff } from './buffs';
import { radiusOf } from './reach';
import type { Skill } from './Skill';

/** Buffs with a rule of their own. */
const INVINCIBLE = 93;
const IGNORES_DEFENCE = 94;

/** Whoever comes to the map brings a few skills, and `sort` would leave more behind than they are. */
function putInOrder(skills: Skill[]): Skill[] {
  for (let i = 1; i < skills.length; i++) {
    const skill = skills[i];
    let place = i;
    for (; place > 0 && skills[place - 1].priority < skill.priority; place--)
      skills[place] = skills[place - 1];
    skills[place] = skill;
  }
  return skills;
}

/** What a role fights with: its skills, the cast that waits to be carried out, its buffs and its stun. */
export class CFight extends Component {
  override type = CpType.Fight;

  constructor(values: PlainRecord & { skills: Skill[] }, entity?: Entity) {
    super(values, entity);
    putInOrder(this.skills);
    this.set('buffs', []);
    this.set('giftSkills', []);
  }

  /** By descending priority. */
  get skills(): Skill[] {
    return this.get('skills')!;
  }
  set skills(skills: Skill[]) {
    this.markDirty('skills', putInOrder(skills));
  }

  /** Waits to be cast on the targets. */
  get curSkill(): Skill | undefined {
    return this.get('curSkill');
  }
  set curSkill(skill: Skill | undefined) {
    this.markDirty('curSkill', skill);
  }

  get targets(): readonly Entity[] {
    return this.get('targets') ?? NOBODY;
  }
  set targets(targets: readonly Entity[]) {
    this.set('targets', targets);
  }

  /** In the order in which they came. */
  get buffs(): Buff[] {
    return this.get('buffs')!;
  }
  set buffs(buffs: Buff[]) {
    this.markDirty('buffs', buffs);
  }

  /** Gifts of a pet that add to heals. */
  get giftSkills(): Row<'t_talismanSkill'>[] {
    return this.get('giftSkills')!;
  }
  set giftSkills(gifts: Row<'t_talismanSkill'>[]) {
    this.markDirty('giftSkills', gifts);
  }

  /** Milliseconds of stun that are left. */
  get benumbTime(): number {
    return this.get('benumbTime') ?? 0;
  }
  set benumbTime(ms: number) {
    this.markDirty('benumbTime', ms);
  }

  get invincibleTime(): number {
    return this.get('invincibleTime') ?? 0;
  }
  set invincibleTime(ms: number) {
    this.markDirty('invincibleTime', ms);
  }

  get isInvincible(): boolean {
    return this.buffs.some(({ id }) => id === INVINCIBLE);
  }

  get isIgnoreDef(): boolean {
    return this.buffs.some(({ id }) => id === IGNORES_DEFENCE);
  }

  /** How near the role goes to an enemy, in pixels. */
  get maxSkillDistance(): number {
    const role = this.entity?.getComponent<CRole>(CpType.Role);
    const body = radiusOf(role);
    let reach = 0;
    for (const skill of this.skills) {
      const counts = role?.monsterInfo || (!skill.canExtends && !skill.skillType);
      if (counts && skill.curCD === 0 && skill.attackDistance > reach) reach = skill.attackDistance + body;
    }
    return (reach || body + 1) * CellSize;
  }

  /** From where every skill that is ready reaches him. A monster goes no nearer than usual. */
  get minSkillDistance(): number {
    let reach = this.maxSkillDistance;
    const role = this.entity?.getComponent<CRole>(CpType.Role);
    if (role?.monsterInfo) return reach;
    for (const { canExtends, skillType, curCD, attackDistance } of this.skills) {
      if (canExtends || skillType || curCD !== 0 || attackDistance <= 0) continue;
      reach = Math.min(reach, (attackDistance + radiusOf(role)) * CellSize);
    }
    return reach;
  }

  isBenumb(): boolean {
    return this.benumbTime > 0 || this.buffs.some(isStun);
  }

  /** The end of the stun is announced by the next countdown. */
  clearBenumb(): void {
    if (!this.isBenumb()) return;
    this.benumbTime = 0;
    for (const buff of this.buffs.filter(isStun)) removeBuff(buff.id, this);
  }

  override dtor(): void {
    if (this.destroyed) return;
    while (this.buffs.length > 0) removeBuff(this.buffs[0].id, this);
    // Heroes come too seldom for it to matter.
    if (this.entity?.getComponent<CRole>(CpType.Role)?.monsterInfo)
      for (const skill of this.skills) skill.release();
    super.dtor();
  }
}

const isStun = (buff: Buff): boolean => buff.specialEffect === BuffEffect.stun;
