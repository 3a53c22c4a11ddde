import { isOnFace } from './bossFace';
import { crowd, Rank } from './crowd';

/** How strongly somebody shows while he passes before a boss's face, and how long he takes to fade. Foes stay plain. */
const PASSING = { stranger: 0.25, foe: 0.65, ms: 200 };
/** So far from the middle of one of the player's heroes somebody stands before him. */
const ON_HERO = { beside: 48, down: 70 };

/** The player looks at his team and at the boss: others who pass before them on their way let them through. */
export function showThrough(ms: number): void {
  const { figures, count } = crowd;
  for (let i = 0; i < count; i++) {
    const figure = figures[i];
    if (figure.rank !== Rank.other) continue;
    const { drawn } = figure;
    const sprite = figure.sprite!;
    let goal = 1;
    for (let j = 0; j < i && figures[j].rank < Rank.other; j++) {
      const other = figures[j];
      if (other.rank === Rank.boss) {
        if (isOnFace(other, figure)) goal = figure.isStranger ? PASSING.stranger : PASSING.foe;
      } else if (sprite.isBystander && Math.abs(drawn.x - other.drawn.x) < ON_HERO.beside) {
        const down = drawn.y - other.drawn.y;
        if (down > 0 && down < ON_HERO.down) goal = PASSING.stranger;
      }
    }
    sprite.fadeTo(goal, ms / PASSING.ms);
  }
}
