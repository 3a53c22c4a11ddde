import type { Entity } from '../../../core/ecs/Entity';
import { OWN } from '../../../defs/consts/world';
import { headerEnd } from '../bars/headerEnd';
import { hasBossBar } from '../fight/placeAtBoss';
import { battlefield } from '../battlefield';
import { drawnFeet, drawnTop, RoleSprite } from '../render/RoleSprite';
import { RoleWorld } from '../RoleWorld';

/** From the lower edge of the screen up to where the panel of a speaker begins. */
const SPEAKER = 340;
/** What stands over the head of whom the view is on, unless his bar is that of a boss. */
const NAME_HEIGHT = 40;

/**
 * By how much all must be shown higher while the view is on an enemy, so that the player's whole team is seen as well;
 * but he stays below the header.
 */
export function liftFor({ transform: foe }: Entity): number {
  const { viewPortHeight: height } = battlefield.map!;
  const team = RoleWorld.instance.findEntitiesByGroup(OWN).flatMap(({ transform }) => transform ?? []);
  if (!foe || team.length === 0) return 0;
  const top = Math.max(foe.y - height / 2, 0);
  const needed = Math.max(...team.map(drawnFeet)) - top - (height - SPEAKER);
  const nameHeight = hasBossBar(foe) ? 0 : NAME_HEIGHT;
  return Math.max(0, Math.min(needed, drawnTop(foe) - top - headerEnd() - nameHeight));
}

/** The same for as long as the view is on him. How tall he is shows only when his pictures have come. */
export function keepLiftFor(foe: Entity): () => number {
  let lift = 0;
  let isKnown = false;
  return () => {
    if (!isKnown && foe.transform) {
      lift = liftFor(foe);
      isKnown = foe.transform instanceof RoleSprite && foe.transform.hasTop;
    }
    return lift;
  };
}
