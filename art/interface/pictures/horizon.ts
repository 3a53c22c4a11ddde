import { below, type Crest, hills } from '../hills';
import { sequence } from '../landscape';
import { star } from '../ornaments';
import { type Family, single } from '../family';
import { ellipse, path, radial, rect, shaded, stop, stroke } from '../svg';
import { castleByNight, cloudsByNight, mountains, pinesByNight } from './nightfall';

const MIST = '#8a4a8f';
/** What the moon touches, which itself stands outside the picture, up on the left. */
const MOONLIT = '#ffb27a';

/** The nearest hills. Lines about costs stand on them, so they are dark and soft. */
const foreground = (width: number, height: number, crest: number): string =>
  path(below(width, height, hills(crest, 10, 0.9, 0.1)), shaded(['#1d144c', '#100a2c']));

const FAR_PEAKS = [134, 208, 160, 220, 242, 166, 232, 150, 220, 184];

/** Slopes that rise to the right look at the moon. */
function moonlit(width: number, foot: number, heights: readonly number[]): string {
  const step = width / (heights.length - 1);
  const slopes = heights.flatMap((height, i) =>
    height > heights[i - 1] ? `M${(i - 1) * step} ${foot - heights[i - 1]}L${i * step} ${foot - height}` : [],
  );
  return stroke(slopes.join(''), MOONLIT, 2, 'opacity=".4"');
}

/**
 * The land in which the game plays, by night, for pages whose content ends far above their foot. Its upper part is
 * see-through, since pages differ in colour.
 */
function horizon(width: number, height: number): string {
  const mist = shaded([stop(0, MIST, 0), stop(0.3, MIST, 0.1), stop(0.55, MIST, 0.32)]);
  const glow = radial([stop(0, '#ff9a5a', 0.34), stop(0.5, '#ff8a4d', 0.13), stop(1, '#ff8a4d', 0)]);
  return (
    rect(0, 0, width, height, 0, mist) +
    ellipse(0, 180, 440, 178, glow) +
    star(604, 78, 5, '#e6dcff', 'opacity=".35"') +
    star(440, 40, 6, '#e6dcff', 'opacity=".35"') +
    cloudsByNight(MOONLIT, 0.4, [70, 146, 0.8], [330, 124, 0.5], [560, 152, 0.9]) +
    cloudsByNight('#6a4496', 0.6, [76, 153, 0.78], [335, 129, 0.48], [567, 159, 0.88]) +
    mountains(width, height, FAR_PEAKS, ['#452c7e', '#20174f']) +
    moonlit(width, height, FAR_PEAKS) +
    mountains(width, height, [112, 164, 114, 152, 102, 160, 110, 158], ['#34226c', '#1f1650']) +
    castleByNight(166, 246, 0.8) +
    path(
      `M0 ${height}V312C50 268 96 246 166 244C246 246 306 296 396 344V${height}Z`,
      shaded(['#30206a', '#1f1650']),
    ) +
    path(below(width, height, hills(320, 12, 1.1, 0.42)), shaded(['#281a5c', '#1a1245'])) +
    pinesByNight([30, 348, 0.42], [60, 354, 0.3], [92, 350, 0.24]) +
    pinesByNight([560, 340, 0.28], [590, 338, 0.4], [620, 344, 0.5]) +
    foreground(width, height, 360)
  );
}

/** For all other pages: cards may end anywhere above it, so it has nothing that they could cut in two. */
function woods(width: number, height: number): string {
  const far = hills(66, 10, 1.4, 0.2);
  const near = hills(112, 8, 1.1, 0.62);
  return (
    rect(0, 0, width, height, 0, shaded([stop(0, MIST, 0), stop(0.5, MIST, 0.22)])) +
    path(below(width, height, far), shaded(['#3a2672', '#20174f'])) +
    path(below(width, height, near) + treetops(width, near), shaded(['#281a5c', '#1a1245'])) +
    foreground(width, height, 156)
  );
}

/** A wood so far away that its trees are mere tips on the hill. */
function treetops(width: number, crest: Crest): string {
  const next = sequence(43);
  let tips = '';
  for (let x = -4; x < width; x += 5 + next() * 9) {
    const [half, tall] = [5 + next() * 3, 12 + next() * 12];
    const foot = crest(x / width) + 6;
    tips += `M${x - half} ${foot}L${x} ${foot - tall - 6}L${x + half} ${foot}Z`;
  }
  return tips;
}

export const HORIZONS: readonly Family[] = [
  single('ui_bg/horizon.png', [640, 400], horizon),
  single('ui_bg/woods.png', [640, 220], woods),
];
