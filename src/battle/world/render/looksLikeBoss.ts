import type { Entity } from '../../../core/ecs/Entity';
import { EType } from '../../../defs/enums/world';
import { RoleSprite } from './RoleSprite';

/** A monster with the bar of a boss is as tall as one, and is drawn like one. */
export const looksLikeBoss = ({ type, transform }: Entity): boolean =>
  type === EType.boss || (transform instanceof RoleSprite && transform.hasBossBar);
