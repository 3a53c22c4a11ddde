import type { Entity } from '../../../../core/ecs/Entity';
import { CpType, EGroup } from '../../../../defs/enums/world';
import { battlefield } from '../../battlefield';
import { roleOf } from '../../fight/componentsOf';
import { bodyOf } from '../../fight/reach';
import { isOwnHero } from '../../role/sideOf';
import { looksLikeBoss } from '../looksLikeBoss';
import { RoleSprite } from '../RoleSprite';

const HERO_BODY = 0.5;
/**
 * A boss of many players and the hero whom he attacks walk towards each other until they are almost at one place. So far
 * above his middle a hero still stands before him.
 */
const BEFORE_BOSS = 60;

/** Somebody who needs room: where he is, and where he is drawn. */
export class Figure {
  sprite: RoleSprite | undefined = undefined;
  id = 0;
  isOwn = false;
  /** In a war of guilds these are all others. */
  isFoe = false;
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
  /** Who has the lower row is drawn lower. */
  row = NaN;
}

/** Used again in every frame; only the first `count` figures count. */
export const crowd = { figures: [] as Figure[], count: 0 };

/**
 * Finds everybody who needs room, the highest on the map first. Those whose places are free come `back` by so
 * many pixels.
 */
export function gatherCrowd(everybody: readonly (Entity | undefined)[], back: number): void {
  crowd.count = 0;
  for (let i = 0; i < everybody.length; i++) {
    const entity = everybody[i];
    const sprite = entity?.transform;
    // Those who fall stay where they were seen last.
    if (!entity || !(sprite instanceof RoleSprite) || !sprite.animation || !entity.actived) continue;
    if (!entity.getComponent(CpType.Fight)) continue;
    const figure = (crowd.figures[crowd.count++] ??= new Figure());
    figure.sprite = sprite;
    figure.id = entity.id;
    figure.isOwn = isOwnHero(entity);
    figure.size = bodyOf(roleOf(entity)) / HERO_BODY;
    figure.scale = sprite.scale;
    figure.isFoe = !figure.isOwn && (entity.group === EGroup.enemy || battlefield.isWarOfGuilds);
    figure.isLeader = entity.group === EGroup.main;
    figure.isBoss = looksLikeBoss(entity);
    if (sprite.x !== sprite.lastX || sprite.y !== sprite.lastY) sprite.gaveWayFor = 0;
    sprite.lastX = sprite.x;
    sprite.lastY = sprite.y;
    figure.lightness = figure.isLeader || figure.isBoss || sprite.gaveWayFor < 0 ? 0 : 1;
    figure.placeX = sprite.x;
    figure.placeY = sprite.y;
    const way = Math.sqrt(sprite.asideX * sprite.asideX + sprite.asideY * sprite.asideY);
    const left = sprite.isPlaceTaken || way === 0 ? 1 : Math.max(0, 1 - back / way);
    sprite.isPlaceTaken = false;
    figure.x = figure.placeX + sprite.asideX * left;
    figure.y = figure.placeY + sprite.asideY * left;
    figure.row = figure.placeY - (figure.isBoss && battlefield.hasPanels ? BEFORE_BOSS : 0);
  }
  sort(crowd);
}

function sort({ figures, count }: typeof crowd): void {
  for (let i = 1; i < count; i++) {
    const figure = figures[i];
    let place = i;
    for (; place > 0 && figures[place - 1].row > figure.row; place--) figures[place] = figures[place - 1];
    figures[place] = figure;
  }
}
