import type { Entity } from '../../../../core/ecs/Entity';
import { CpType, EGroup } from '../../../../defs/enums/world';
import { MovingPoint } from '../../../../platform/node/geometry';
import { battlefield } from '../../battlefield';
import { roleOf } from '../../fight/componentsOf';
import { radiusOf, strikesNearBy } from '../../fight/reach';
import { isOwnHero } from '../../role/sideOf';
import { looksLikeBoss } from '../looksLikeBoss';
import { drawnFeet, drawnTop, drawnX, drawnY, RoleSprite } from '../RoleSprite';
import { isStranger } from '../strangers';

const HERO_BODY = 0.5;

/** Figures take their places in this order: later ones find theirs around earlier ones. */
export enum Rank {
  leader,
  boss,
  fellow,
  other,
}

/** Somebody who needs room: where he is, which place beside that he takes, and how far he has come there. */
export class Figure {
  sprite: RoleSprite | undefined = undefined;
  id = 0;
  rank = Rank.other;
  isOwn = false;
  /** Where everybody fights everybody these are all others. */
  isFoe = false;
  /** One of the monsters in the field, who all come at once. */
  isOfWave = false;
  /** He strikes from near by, and the first row is his where there are rows. */
  isClose = false;
  /** In the field, whom he is about to strike. */
  opponent: Figure | undefined = undefined;
  /** A health bar shows over him, or may do so with the next blow. */
  hasBar = false;
  /** One of the many whom the player cannot attack. */
  isStranger = false;
  size = 1;
  scale = 1;
  /** From a boss's middle to his head and to his feet. */
  top = NaN;
  feet = NaN;
  /** Where he is. */
  placeX = NaN;
  placeY = NaN;
  /** The place that he takes. While he looks for one, he is put on each that he considers. */
  x = NaN;
  y = NaN;
  /** Where he is drawn in this frame, on his way to that place. Known when everybody has taken his. */
  readonly drawn = new MovingPoint();
}

/** Used again in every frame; only the first `count` figures count, and the others hold nobody. */
export const crowd = {
  figures: [] as Figure[],
  count: 0,
  bosses: 0,
  /** The boss who is drawn above the player's leader. */
  boss: undefined as Figure | undefined,
  frame: 0,
};

/** Finds everybody who needs room, in the order in which they take their places. */
export function gatherCrowd(everybody: readonly (Entity | undefined)[]): void {
  crowd.count = crowd.bosses = 0;
  crowd.boss = undefined;
  crowd.frame++;
  const { others, formation } = battlefield.kind;
  const isOpen = others === 'guilds' || others === 'foes' || others === 'rival';
  for (let i = 0; i < everybody.length; i++) {
    const entity = everybody[i];
    // Those who fall stay where they were seen last.
    if (!entity?.getComponent(CpType.Fight) || !entity.actived) continue;
    const sprite = entity.transform;
    if (!(sprite instanceof RoleSprite) || !sprite.animation) continue;
    const figure = (crowd.figures[crowd.count++] ??= new Figure());
    if (sprite.isRunning) sprite.ranIn = crowd.frame;
    figure.sprite = sprite;
    figure.id = entity.id;
    figure.isOwn = isOwnHero(entity);
    figure.rank = rankOf(entity, figure.isOwn);
    const role = roleOf(entity);
    figure.isClose = strikesNearBy(role);
    figure.hasBar = sprite.hasBar;
    // Only large monsters have a body of their own size.
    figure.size = (radiusOf(role) / HERO_BODY) * sprite.drawnShare * Math.min(1, sprite.scale);
    figure.scale = sprite.scale * sprite.drawnShare;
    figure.isFoe = !figure.isOwn && (entity.group === EGroup.enemy || isOpen);
    figure.isOfWave = figure.isFoe && formation === 'wave';
    figure.isStranger = !figure.isFoe && isStranger(entity);
    figure.placeX = sprite.x;
    figure.placeY = sprite.y;
    figure.x = sprite.x + sprite.spotX;
    figure.y = sprite.y + sprite.spotY;
    if (figure.rank === Rank.boss) {
      crowd.bosses++;
      sprite.isBeforeTeam = false;
      figure.top = drawnTop(sprite) - drawnY(sprite);
      figure.feet = drawnFeet(sprite) - drawnY(sprite);
    }
  }
  for (let i = crowd.count; i < crowd.figures.length && crowd.figures[i].sprite; i++)
    crowd.figures[i].sprite = undefined;
  sort(crowd);
}

/** Nearer than this to each other, one of two heroes hides the other or his name. */
const HIDES = { beside: 60, below: 75 };

/** Another of the player's heroes who is drawn where one of them is about to be. */
export function fellowAt(x: number, y: number, own: RoleSprite): RoleSprite | undefined {
  const { figures, count } = crowd;
  let fellow: RoleSprite | undefined;
  let isOwn = false;
  for (let i = 0; i < count; i++) {
    const { sprite } = figures[i];
    if (!sprite || !figures[i].isOwn) continue;
    if (sprite === own) isOwn = true;
    else if (Math.abs(drawnX(sprite) - x) < HIDES.beside && Math.abs(drawnY(sprite) - y) < HIDES.below)
      fellow ??= sprite;
  }
  return isOwn ? fellow : undefined;
}

function rankOf(entity: Entity, isOwn: boolean): Rank {
  if (entity.group === EGroup.main) return Rank.leader;
  if (looksLikeBoss(entity)) return Rank.boss;
  return isOwn ? Rank.fellow : Rank.other;
}

function sort({ figures, count }: typeof crowd): void {
  for (let i = 1; i < count; i++) {
    const figure = figures[i];
    let place = i;
    for (; place > 0 && isBefore(figure, figures[place - 1]); place--) figures[place] = figures[place - 1];
    figures[place] = figure;
  }
}

/** Others who stand keep their places, and those who come find one around them. */
function isBefore(one: Figure, other: Figure): boolean {
  if (one.rank !== other.rank) return one.rank < other.rank;
  const later = one.isOwn ? 0 : one.sprite!.ranIn - other.sprite!.ranIn;
  return later === 0 ? one.id < other.id : later < 0;
}
