import { Direction } from '../../../../defs/enums/world';
import { facingTo } from '../SAnimRender';
import { crowd, type Figure, Rank } from './crowd';

/** In a duel everybody looks at the nearest of the others, from the place that he takes to theirs. */
export function lookAtFoes(): void {
  const { figures, count } = crowd;
  for (let i = 0; i < count; i++) {
    const figure = figures[i];
    let nearest: Figure | undefined;
    let least = Infinity;
    for (let j = 0; j < count; j++) {
      const other = figures[j];
      const x = other.x - figure.x;
      const y = other.y - figure.y;
      const way = x * x + y * y;
      if (other.isOwn === figure.isOwn || way >= least) continue;
      nearest = other;
      least = way;
    }
    const facing = nearest ? facingTo(figure, nearest) : -1;
    if (facing !== -1) figure.sprite!.looksTo = facing;
  }
}

/** Whoever of the player's team has turned or walked looks at the boss before it again, where he is drawn. */
export function lookAtBoss(): void {
  const { figures, count, boss } = crowd;
  if (!boss) return;
  boss.sprite!.looksTo ??= Direction.down;
  for (let i = 0; i < count && figures[i].rank !== Rank.other; i++) {
    const figure = figures[i];
    if (!figure.isOwn || figure.sprite!.looksTo !== undefined) continue;
    const facing = facingTo(figure.drawn, boss.drawn);
    if (facing !== -1) figure.sprite!.looksTo = facing;
  }
}
