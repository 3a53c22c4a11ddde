import { EFFECTS, MEDALS } from '../cast';
import { EFFECT_KINDS } from '../effects';
import { type Effect, effectFrame } from '../effects/light';
import { title } from '../effects/words';
import type { Animation } from './atlas';
import { SCREEN_EFFECTS, screenEffect } from './screenEffects';
import type { Series } from './series';

/** Hard edges and small things are drawn finely, a wide glow needs few pixels. */
function densityOf({ reach: [aside, upright], solid, sharp }: Effect) {
  const area = aside * upright;
  if (solid || sharp || area < 3000) return 1.5;
  return area < 27_000 ? 1 : 0.5;
}

function animate(effect: Effect, color?: string, drop = 0): Animation {
  const density = densityOf(effect);
  const frames = Array.from({ length: effect.frames }, (_, frame) =>
    effectFrame(effect, frame, { color, density, drop }),
  );
  return { density, frames, soft: effect.soft };
}

/** Turned by the game itself, and drawn for somebody who looks down. */
const TURNED = 303;

const battle: Series = {
  name: 'effects',
  // the letter tells a direction; light looks the same from everywhere
  pattern: /^effect\/e(\d+)[A-E]$/,
  names: () => EFFECTS.map(({ id }) => `effect/e${id}${id === TURNED ? 'E' : 'A'}`),
  draw(id) {
    const { kind, color, ground } =
      EFFECTS.find((entry) => entry.id === +id) ?? EFFECTS[+id % EFFECTS.length];
    return animate(EFFECT_KINDS[kind], color, ground);
  },
};

const screen: Series = {
  name: 'screen effects',
  pattern: /^ue\/(\w+)$/,
  names: () => Object.keys(SCREEN_EFFECTS).map((name) => `ue/${name}`),
  draw(name) {
    const { effect, color } = screenEffect(name);
    return animate(effect, color);
  },
};

const titles: Series = {
  name: 'titles',
  pattern: /^medal\/(\d+)$/,
  names: () => MEDALS.map(({ id }) => `medal/${id}`),
  draw(id) {
    const { name, color } = MEDALS.find((entry) => entry.id === +id) ?? MEDALS[+id % MEDALS.length];
    return animate(title(name, color));
  },
};

export const LIGHTS: readonly Series[] = [battle, screen, titles];
