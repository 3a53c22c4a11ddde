import type { Action } from '../figure/poses';
import { MONSTER_FRAMES, beatOf } from '../monsters/beat';
import { type Creature, creatureFrame } from '../monsters';
import type { Animation } from './atlas';
import { FIGURE_DENSITY, castShadow, figureView } from './figures';

/** Room around the feet at common size: above, below, aside. */
const ROOM: [number, number, number] = [112, 40, 92];

export function creatureAnimation(
  creature: Creature,
  action: Action,
  direction: number,
  density = creature.size > 1.9 ? 1.25 : FIGURE_DENSITY,
  line = 1,
): Animation {
  const { unit, size, shadow, flies } = creature;
  const view = figureView(unit, ROOM.map((length) => length * size) as typeof ROOM, 24, density, line);
  const frames = Array.from({ length: MONSTER_FRAMES[action] }, (_, frame) => {
    const drawn = creatureFrame(creature, action, frame, direction, view);
    const { hop, forward } = beatOf(action, frame);
    const radius = (shadow * 46) / unit;
    castShadow(drawn, view, direction, flies ? radius : radius * (1 - hop * 0.3), forward * 0.8);
    return drawn;
  });
  return { density, frames };
}
