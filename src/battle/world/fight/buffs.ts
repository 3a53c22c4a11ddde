import { Scale_Num } from '../../../defs/consts/scale';
import { CpType, Direction } from '../../../defs/enums/world';
import type { CAnimRender } from '../render/CAnimRender';
import { SAnimRender } from '../render/SAnimRender';
import { strengthOf } from '../render/strangers';
import type { CRole } from '../role/CRole';
import { isOwn } from '../role/sideOf';
import { Buff } from './Buff';
import type { CFight } from './CFight';
import type { Skill } from './Skill';

export function getBuff(id: number, fight: CFight): Buff | undefined {
  return fight.buffs.find((buff) => buff.id === id);
}

/** Puts all buffs of a skill on a target. */
export function useBuff(skill: Skill, from: CRole, to: CRole, fight: CFight): void {
  if (!skill.buffId) return;
  if (skill.casterPositionType > 0 && to.entity && from.entity) {
    SAnimRender.aspectToEntity(to.entity, from.entity);
  }
  for (const id of skill.buffIds) {
    addBuff(id, skill.level, from, to, fight);
    skill.curCD = skill.cd;
  }
}

/** A buff that is there already gains a stack or makes room for the new one. */
export function addBuff(id: number, level: number, from: CRole, to: CRole, fight: CFight): Buff {
  const present = getBuff(id, fight);
  if (present?.overlap) {
    restack(to, present, Math.min(present.lapNums + 1, present.overlap));
    return present;
  }
  if (present) removeBuff(id, fight);
  const buff = new Buff(id, level, from);
  fight.buffs.push(buff);
  updateBuffProp(to, buff, true);
  const render = to.entity?.getComponent<CAnimRender>(CpType.AnimRender);
  if (render && !render.noPlay)
    buff.show(Direction.up, render.sprite, strengthOf(isOwn(to) ? to.entity : from.entity));
  return buff;
}

export function removeBuff(id: number, fight: CFight): void {
  const place = fight.buffs.findIndex((buff) => buff.id === id);
  if (place < 0) return;
  const [buff] = fight.buffs.splice(place, 1);
  const role = fight.entity?.getComponent<CRole>(CpType.Role);
  if (role) updateBuffProp(role, buff, false);
  buff.close();
}

/** Lets time pass for all buffs. They lose one stack after the other. */
export function checkBuffs(fight: CFight, ms: number): void {
  const { buffs } = fight;
  for (let i = 0; i < buffs.length; i++) {
    const buff = buffs[i];
    buff.reduceTime(ms);
    if (buff.leftTime > 0) continue;
    const role = fight.entity?.getComponent<CRole>(CpType.Role);
    if (buff.lapNums > 1 && role) restack(role, buff, buff.lapNums - 1);
    else removeBuff(buffs[i--].id, fight);
  }
}

function restack(role: CRole, buff: Buff, stacks: number): void {
  updateBuffProp(role, buff, false);
  buff.lapNums = stacks;
  buff.leftTime = buff.totalTime;
  updateBuffProp(role, buff, true);
}

/** Whole ten-thousandths, so that sums of fractions leave nothing behind. */
const exact = (value: number): number => Math.round(value * Scale_Num) / Scale_Num;

/** Gives the role what the buff is worth, or takes back what the buff gave. */
export function updateBuffProp(role: CRole, buff: Buff, added: boolean): void {
  const change = added ? exact(buff.getAddPropValue()) : -buff.given;
  buff.given = added ? change : 0;
  for (const slot of buff.slots) {
    role.setBuffPropByIndex(slot, exact(role.getBuffPropByIndex(slot) + change));
  }
}
