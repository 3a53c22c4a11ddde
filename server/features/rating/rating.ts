/*
 * Keeps one rating number on the user record and reads everything else from its row in the rating
 * table. A raise pays experience and adds one to the number, after which the properties come from
 * the next row. Ready-made players get their number from their level instead of paying.
 */
import { rowOf, rowsOf } from '../../../content/data';
import { heroPropKey as prop } from '../../../src/defs/enums/heroes';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { cTaskTypeKey as task, entrustTaskTypeKey as entrust } from '../../../src/defs/enums/tasks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { RATING_BONUSES } from '../../../src/rules/titles';
import { refuse } from '../../services/refuse';
import type { Feature } from '../Feature';

const { rebirthLvl, lvl } = dsConsts.UserEntity;

/** Ready-made players have the rating that was open to them so many levels ago. */
const CAREER_LAG = 20;

/** The rating of the whole party. */
export const rating: Feature = {
  deeds: {
    rating: { task: task.rebirthLvl, entrust: entrust.rebirthLvl, reached: ({ user }) => user[rebirthLvl] },
  },

  // A rating without a row gives no properties, and a column that the row lacks counts as 0.
  properties({ user }) {
    const row = rowOf('t_rebirth', user[rebirthLvl]);
    if (!row) return [];
    return [
      ...RATING_BONUSES.map((name) => [prop[name], row[name] ?? 0]),
      [prop.maxHpScale2, row.maxHpScale ?? 0],
      [prop.attackScale2, row.attackScale ?? 0],
    ];
  },

  // A player made at level 100 gets as many ratings as there are rows that ask for level 80 or
  // less; a row without a level counts as well.
  career({ user }, { level }) {
    user[rebirthLvl] = rowsOf('t_rebirth').filter((row) => (row.lvl ?? 0) <= level - CAREER_LAG).length;
  },

  answers: {
    // The next row sets both the level and the price. Each refusal comes before the payment, so a
    // refused raise changes nothing.
    a_rebirth_rebirth({ player }) {
      const { user } = player;
      const next = rowOf('t_rebirth', user[rebirthLvl] + 1) ?? refuse('topLvl');
      if (user[lvl] < (next.lvl ?? 0)) refuse('roleLvlUnable2', next.lvl);
      if (player.count(item.rebirthExp) < (next.exp ?? 0)) refuse('addExpUnenough');
      player.pay([[item.rebirthExp, next.exp ?? 0]]);
      user[rebirthLvl]++;
      return {};
    },
  },
};
