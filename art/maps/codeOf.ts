import type { Color } from '../toon/math';

/** "#rrggbb", as region tables and canvases write it. */
export const codeOf = (color: Color) =>
  `#${color.map((tone) => (256 + Math.round(tone * 255)).toString(16).slice(1)).join('')}`;
