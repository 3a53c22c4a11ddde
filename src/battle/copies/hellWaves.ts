import type { Row } from '../../defs/tables/access';
import { t_copy_monsterRow, t_copy_monsterTotal, t_copy_randMonsters } from '../../defs/tables/columns';
import { random } from '../../platform/clock/random';
import type { Point } from '../../platform/node/geometry';
import { MONSTERS_A_WAVE } from '../../rules/copies';

const POSTS = 200;
const RINGS = { first: 600, gap: 160, usual: 6 };
const ROW_GAP = 140;
const FINAL_BELOW = 300;
const DIAGONALS = [0, 1, 2, 3].map((side) => (Math.PI / 2) * side + Math.PI / 4);

/** Posts 1 to 4 are right of, above, left of and below the middle. */
export function postOf(centre: Point, post: number): Point {
  const angle = (2 * 3.14 * post) / 4;
  return { x: centre.x + POSTS * Math.sin(angle), y: centre.y + POSTS * Math.cos(angle) };
}

/** Who comes in a wave of a gold trial, and where: rings on the four diagonals, and at last a single one. */
export function waveOf(copy: Row<'t_copy'>, wave: number, centre: Point): (Point & { id: number })[] {
  const all = copy[t_copy_randMonsters] ?? [];
  const end = (wave + 1) * MONSTERS_A_WAVE;
  const group = all.slice(end - MONSTERS_A_WAVE, end);
  if (end === all.length) return [{ id: group[0], x: centre.x, y: centre.y + FINAL_BELOW }];

  const rings = copy[t_copy_monsterTotal]?.[wave] || RINGS.usual;
  const abreast = copy[t_copy_monsterRow]?.[wave] || 1;
  const ids = DIAGONALS.map(() => group[random.whole(0, MONSTERS_A_WAVE - 1)] || group[0]);
  return Array.from({ length: rings }, (_, ring) => RINGS.first + RINGS.gap * ring).flatMap((radius) =>
    DIAGONALS.flatMap((angle, side) =>
      Array.from({ length: abreast }, (_, place) => ({
        id: ids[side],
        x: centre.x + Math.cos(angle) * (radius + (place - 1) * ROW_GAP),
        y: centre.y + Math.sin(angle) * (radius - (place - 1) * ROW_GAP),
      })),
    ),
  );
}
