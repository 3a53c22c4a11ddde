import type { Entity } from '../../../../core/ecs/Entity';
import { CpType, EGroup, EType } from '../../../../defs/enums/world';
import { roleOf } from '../../fight/componentsOf';
import { bodyOf } from '../../fight/reach';
import { looksLikeBoss } from '../looksLikeBoss';
import { RoleSprite } from '../RoleSprite';

const HERO_BODY = 0.5;
/** Companions give way before heroes do. */
const PET_WEIGHT = 0.25;

/** Somebody who needs room: where he is, and where he is drawn. */
export class Figure {
  sprite: RoleSprite | undefined = undefined;
  id = 0;
  isOwn = false;
  isLeader = false;
  isBoss = false;
  size = 1;
  scale = 1;
  /** 0 for those who stay where they are. */
  lightness = 1;
  placeX = NaN;
  placeY = NaN;
  x = NaN;
  y = NaN;
}

/** Used again in every frame; only the first `count` figures count. */
export const crowd = { figures: [] as Figure[], count: 0 };

/** Finds everybody who needs room, the highest on the map first. `kept` is what is left of the way that each was aside. */
export function gatherCrowd(everybody: readonly (Entity | undefined)[], kept: number): void {
  crowd.count = 0;
  for (let i = 0; i < everybody.length; i++) {
    const entity = everybody[i];
    const sprite = entity?.transform;
    // Those who fall stay where they were seen last.
    if (!entity || !(sprite instanceof RoleSprite) || !sprite.animation || !entity.actived) continue;
    const isPet = entity.type === EType.pet;
    if (!isPet && !entity.getComponent(CpType.Fight)) continue;
    const figure = (crowd.figures[crowd.count++] ??= new Figure());
    figure.sprite = sprite;
    figure.id = entity.id;
    figure.isOwn = entity.group === EGroup.main || entity.group === EGroup.friend;
    figure.size = isPet ? sprite.scale : bodyOf(roleOf(entity)) / HERO_BODY;
    figure.scale = sprite.scale;
    figure.isLeader = entity.group === EGroup.main;
    figure.isBoss = looksLikeBoss(entity);
    figure.lightness = figure.isLeader || figure.isBoss ? 0 : isPet ? 1 / PET_WEIGHT : 1;
    figure.placeX = sprite.x;
    figure.placeY = sprite.y;
    figure.x = figure.placeX + sprite.asideX * kept;
    figure.y = figure.placeY + sprite.asideY * kept;
  }
  sort(crowd);
}

function sort({ figures, count }: typeof crowd): void {
  for (let i = 1; i < count; i++) {
    const figure = figures[i];
    let place = i;
    for (; place > 0 && figures[place - 1].placeY > figure.placeY; place--)
      figures[place] = figures[place - 1];
    figures[place] = figure;
  }
}
