import { type Action, inTime } from '../figure/poses';
import { MONSTER_FRAMES, beatOf } from '../monsters/beat';
import { type Creature, creatureFrame } from '../monsters';
import type { Animation } from './atlas';
import { FIGURE_DENSITY, castShadow, figureView } from './figures';

/** Room around the feet at common size: above, below, aside. */
const ROOM: [number, number, number] = [112, 40, 92];
/** The last moment before they strike. */
const WIND_UP = 2;

export function creatureAnimation(
  creature: Creature,
  action: Action,
  direction: number,
  density = creature.size > 1.9 ? 1.25 : FIGURE_DENSITY,
  line = 1,
): Animation {
  const { unit, size, shadow, flies } = creature;
  const view = figureView(unit, ROOM.map((length) => length * size) as typeof ROOM, 24, density, line);
  const length = MONSTER_FRAMES[action];
  const strikes = action === 'attack' || action === 'magic';
  const frames = Array.from({ length }, (_, number) => {
    const frame = strikes ? inTime(number, length, WIND_UP) : number;
    const drawn = creatureFrame(creature, action, frame, direction, view);
    const { hop, forward } = beatOf(action, frame);
    const radius = (shadow * 46) / unit;
    castShadow(drawn, view, direction, flies ? radius : radius * (1 - hop * 0.3), forward * 0.8);
    return drawn;
  });
  return { density, frames };
}
