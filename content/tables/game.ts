import { TOP_LEVEL } from './curves';
import { TOP_WING } from './fairy';
import { GRADE } from './equip';
import { SKILL_LEVELS } from './skills';
import { join, type Tables } from './table';

const RATE = 10_000;

/** Parameters of the heart of the game; features bring their own. A place that means nothing holds 0. */
export const game: Tables = {
  c_game: {
    1: [TOP_LEVEL, 0, TOP_LEVEL, 0, TOP_WING],
    3: ['', '', '', '', join(SKILL_LEVELS)],
    18: GRADE,
    28: [...GRADE.map((weight) => weight * RATE), 500],
    38: [0, 5, 0, 60],
    39: [200, 10],
    71: [30],
    89: [20],
  },
};
