import type { LayoutNode } from '../../src/platform/layout/LayoutNode';

export const SAMPLE_BREAK = '\u2016';

/** Several samples: every view that a preview builds from the layout takes the next one. */
export const oneOf = (...samples: string[]): string => samples.join(SAMPLE_BREAK);

/** Pictures that previews show where the game would put those of its data. */
export const SAMPLE = {
  head: oneOf(...[2, 101, 303, 4, 203, 1, 403, 104, 3].map((hero) => `ui_hero/r_head_${hero}.png`)),
  /** Whole figures, large and small. */
  hero: 'ui_hero/r_avatar_1.png',
  person: 'ui_hero/r_avatar_s1.png',
  item: 'ui_item/item_111022.png',
  border: 'ui_comm4/border_4.png',
  skill: 'ui_skill/skill_101.png',
  monster: 'ui_monster/head_00508.png',
  figure: 'role/r101_s/4.atlas',
} as const;

/** The sample of something that starts hidden, where previews are to show it. */
export const shown = (sample: string): string => SHOWN + sample;

export const SHOWN = '\u2192';

/** Sample of a group that the screen fills with item icons or other cells: how many, how large and how far apart. */
export const icons = (count: number, scale = 1, step = 0, cell = 'ItemIcon', x = 0, y = 0): string =>
  ['icons', count, scale, step, cell, x, y].join(' ');

export function iconsOf(sample: LayoutNode['sample']): LayoutNode[] {
  const [word, count, scale, step, cell, x, y] = String(sample).split(' ');
  if (word !== 'icons') return [];
  return Array.from({ length: Number(count) }, (_, place) => ({
    type: cell,
    props: {
      runtime: `runtime.${cell}`,
      x: Number(x) + place * Number(step),
      y: Number(y),
      scaleX: Number(scale),
      scaleY: Number(scale),
    },
  }));
}
