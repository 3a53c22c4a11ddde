import { type Family, single } from '../family';
import { crescent, star } from '../ornaments';
import { tone } from '../palette';
import { circle, clipped, path, rect, shaded, stroke } from '../svg';

const CLOTH = 'M34 34 H186 V196 L110 236 L34 196Z';

/** The banner of a guild: the burning moon on cloth that hangs from a brass rod. */
const flag = (): string =>
  path(CLOTH, '#1a0f30', 'stroke="#1a0f30" stroke-width="10" stroke-linejoin="round"') +
  path(CLOTH, shaded([tone.r400, tone.r500, tone.r600])) +
  clipped(
    `<path d="${CLOTH}"/>`,
    rect(52, 34, 14, 210, 0, '#fff', 'opacity=".12"') +
      rect(94, 34, 22, 210, 0, '#fff', 'opacity=".08"') +
      rect(150, 34, 18, 210, 0, '#2a0618', 'opacity=".2"') +
      rect(34, 34, 152, 14, 0, '#2a0618', 'opacity=".35"'),
  ) +
  stroke('M44 44 V190 L110 225 L176 190 V44', tone.b300, 4) +
  crescent(104, 122, 40, '#4a0c22') +
  crescent(104, 118, 40, shaded([tone.b200, tone.b400])) +
  star(126, 118, 18, tone.b200) +
  rect(14, 20, 192, 18, 9, '#1a0f30') +
  rect(18, 23, 184, 12, 6, shaded([tone.b200, tone.b400, tone.b600])) +
  [18, 202]
    .map((x) => circle(x, 29, 14, '#1a0f30') + circle(x, 29, 10, shaded([tone.b200, tone.b500])))
    .join('');

export const FLAG: readonly Family[] = [single('ui_guild/gu_flag.png', [220, 244], flag)];
