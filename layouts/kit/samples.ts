/** Pictures that previews show where the game would put those of its data. */
export const SAMPLE = {
  head: 'ui_hero/r_avatar_1011.png',
  item: 'ui_item/item_000101.png',
  border: 'ui_comm4/border_4.png',
  skill: 'ui_skill/skill_101.png',
  monster: 'ui_monster/head_00001.png',
  figure: 'role/r1011_s/4.atlas',
} as const;

/** Several samples: every view that a preview builds from the layout takes the next one. */
export const oneOf = (...samples: string[]): string => samples.join(SAMPLE_BREAK);

export const SAMPLE_BREAK = '\u2016';
