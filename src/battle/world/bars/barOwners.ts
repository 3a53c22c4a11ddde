/*
 * Answers questions about the entity of a bar by looking at the target behind it. Such an entity
 * must have a name render, for targetOf relies on it. Its transform is the bar itself, which tells
 * leaders from others by class.
 */
import type { Entity } from '../../../core/ecs/Entity';
import { CpType, EGroup, EType } from '../../../defs/enums/world';
import { t_monster_danger } from '../../../defs/tables/columns';
import { roleOf } from '../fight/componentsOf';
import { looksLikeBoss } from '../render/looksLikeBoss';
import { isStranger } from '../render/strangers';
import { sideOf } from '../role/sideOf';
import type { CNameRender } from './CNameRender';
import { NameBarMain } from './NameBarMain';
import { Worth } from './Places';

/** Whom the entity of a bar tells about. */
export const targetOf = (bar: Entity): Entity => bar.getComponent<CNameRender>(CpType.NameRender)!.target;

/** All heroes of another player have his name. */
export const isNamedAfterLeader = (bar: Entity): boolean => {
  const { type, group } = targetOf(bar);
  return type === EType.hero && group !== EGroup.friend;
};

/** A monster like many others. */
export function isCommon(bar: Entity): boolean {
  // A danger of [1] makes a monster special; none, or a first value of 0, leaves it common. Heroes
  // have no row and are not common.
  const row = roleOf(targetOf(bar))?.monsterInfo;
  return !!row && !row[t_monster_danger]?.[0];
}

export const isLeader = ({ transform: bar }: Entity): boolean => bar instanceof NameBarMain;
export const isOwnLeader = ({ transform: bar }: Entity): boolean => bar instanceof NameBarMain && bar.isOwn;
export const isBoss = (bar: Entity): boolean => looksLikeBoss(targetOf(bar));

/**
 * The first match counts: a companion who looks like a boss is still a companion. A stranger who
 * is a foe passes the fourth check and becomes rival or follower by his bar.
 */
export function worthOf(bar: Entity): Worth {
  const target = targetOf(bar);
  if (target.group === EGroup.main) return Worth.leader;
  if (target.group === EGroup.friend) return Worth.companion;
  if (looksLikeBoss(target)) return Worth.boss;
  const role = roleOf(target);
  if (isStranger(target) && (!role || sideOf(role) !== 'foe')) return Worth.stranger;
  return isLeader(bar) ? Worth.rival : Worth.follower;
}
