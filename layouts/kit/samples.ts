/** Pictures that previews show where the game would put those of its data. */
export const SAMPLE = {
  head: 'ui_hero/r_head_2.png',
  /** Whole figures, large and small. */
  hero: 'ui_hero/r_avatar_1.png',
  person: 'ui_hero/r_avatar_s1.png',
  item: 'ui_item/item_111022.png',
  border: 'ui_comm4/border_4.png',
  skill: 'ui_skill/skill_101.png',
  monster: 'ui_monster/head_00508.png',
  figure: 'role/r101_s/4.atlas',
} as const;

/** Several samples: every view that a preview builds from the layout takes the next one. */
export const oneOf = (...samples: string[]): string => samples.join(SAMPLE_BREAK);

export const SAMPLE_BREAK = '\u2016';
