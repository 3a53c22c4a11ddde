import type { Entity } from '../../../core/ecs/Entity';
import { Direction } from '../../../defs/enums/world';
import { getItemById } from '../../../defs/tables/access';
import { cfg_t_effect, t_effect_hitPos } from '../../../defs/tables/columns';
import { within } from '../../../platform/node/geometry';
import { Effect } from '../../../widgets/anim/Effect';
import { createTargetEffect, type TargetEffectOptions } from '../effect/createTargetEffect';
import { looksLikeBoss } from '../render/looksLikeBoss';
import { drawnFeet, drawnX, drawnY, type RoleSprite } from '../render/RoleSprite';
import { strengthOf } from '../render/strangers';
import { isOwnHero } from '../role/sideOf';
import { shownOf } from './componentsOf';
import type { Skill } from './Skill';

/** On the others whom a spell hits beside the first its effect is smaller, and still tells whose it was. */
const BESIDE_FIRST = 0.7;
/** The most of these smaller effects at once: under several spells a wave would be hidden. */
const MOST_BESIDE_FIRST = 8;
/** Effects lie at the feet, this far below a role's middle. */
export const AT_FEET = 10;
/** Flames and ice rise behind whom they hit, and are paler before a boss, who must be known at every moment. */
const SPELL = { usual: 0.9, atBoss: 0.55 };
/** Over roles of the same depth, and below those who stand before them with their names. */
const OVER = 0.0005;
/** One burst over the other would hide the body, and many large ones at once the fight. */
const MOST_BURSTS = { large: 3, all: 8 };
/** A large body can be seen behind a large burst. */
const BURST_AT_BOSS = 1.8;
/** From the middle of a body to where a weapon meets it; of a boss, the share of his width. */
const EDGE = { usual: 28, ofBoss: 0.15 };
/** From the feet of a boss up to where he is hit, at his natural size. */
const BELLY = 32;

/** What has a height strikes the body, on the side where the blow comes from; all else stands on the ground. */
const isBlow = (effect: number): boolean => !!getItemById(cfg_t_effect, effect)?.[t_effect_hitPos];

/** Used again for every hit. */
const shown: TargetEffectOptions = {
  id: 0,
  x: NaN,
  y: NaN,
  aspect: Direction.up,
  target: undefined,
  scale: NaN,
  depth: NaN,
  strength: NaN,
};

/** Shows on a target what hits him. */
export function showHit(skill: Skill, from: Entity, target: Entity, isFirst: boolean): void {
  const sprite = shownOf(target)?.sprite;
  if (!sprite) return;
  const isBoss = looksLikeBoss(target);
  const strikes = isBlow(skill.targetEffect);
  const strength = strengthBetween(from, target);
  if (strength < 1 && (strikes || !isFirst)) return;
  const isRepeated = !strikes && !isFirst;
  if (isRepeated && countRepeated() >= MOST_BESIDE_FIRST) return;
  const bursts = strikes ? burstsBeside(sprite) : 0;
  if (bursts >= MOST_BURSTS.all) return;
  const size = isFirst && bursts < MOST_BURSTS.large ? 1 : BESIDE_FIRST;
  // However small, what stands on the ground does so at the feet.
  const lowered = strikes ? 0 : (drawnFeet(sprite) - drawnY(sprite) - AT_FEET) * (1 - size);
  shown.id = skill.targetEffect;
  shown.x = drawnX(sprite) + (strikes ? edgeTowards(from, sprite, isBoss) : 0);
  shown.y = drawnY(sprite) + AT_FEET + lowered;
  shown.target = target;
  shown.scale = size * (strikes && isBoss ? BURST_AT_BOSS : 1);
  shown.depth = strikes || isBoss ? sprite.zOrder + OVER : Effect.BELOW;
  shown.strength = (strikes ? 1 : isBoss ? SPELL.atBoss : SPELL.usual) * strength;
  const effect = createTargetEffect(shown);
  shown.target = undefined;
  effect.isBurst = strikes;
  effect.isRepeated = isRepeated;
  if (isBoss) effect.y = Math.max(effect.y, drawnFeet(sprite) - BELLY * sprite.scaleY);
}

function countRepeated(): number {
  let count = 0;
  for (const { isRepeated } of Effect.views) if (isRepeated) count++;
  return count;
}

/** How many blows burst now, or `Infinity` when one does so on him. */
function burstsBeside(sprite: RoleSprite): number {
  let count = 0;
  for (const { isBurst, bearer } of Effect.views) {
    if (!isBurst) continue;
    if (bearer === sprite) return Infinity;
    count++;
  }
  return count;
}

/** Nobody looks at what happens to strangers, unless the player does it. */
const strengthBetween = (from: Entity, to: Entity): number =>
  isOwnHero(from) ? 1 : Math.min(strengthOf(from), strengthOf(to));

function edgeTowards({ transform }: Entity, sprite: RoleSprite, isBoss: boolean): number {
  if (!transform) return 0;
  const width = isBoss ? (sprite.animation?.bodyWidth ?? 0) * EDGE.ofBoss : EDGE.usual;
  const most = width * Math.abs(sprite.scaleX);
  return within(-most, drawnX(transform) - drawnX(sprite), most);
}
