/*
 * Lets a player buy the next rank with points and gives his heroes the properties of the rank he
 * holds. The rank is a row id of t_junxian, which the request, the properties and the deed share.
 */
import { rowOf, rowsOf } from '../../../content/data';
import { heroPropKey as prop } from '../../../src/defs/enums/heroes';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { cTaskTypeKey as task } from '../../../src/defs/enums/tasks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { isOpen } from '../../players/openings';
import { refuse } from '../../services/refuse';
import type { Feature } from '../Feature';

const { jxLvl, jxExp } = dsConsts.UserEntity;

/** Levels of a player for each rank that he is taken to have earned. */
const LEVELS_A_RANK = 8;

/** The rank that is bought with the points of the field PK. */
export const militaryRank: Feature = {
  answers: {
    a_achieve_jxLevelUp({ player }) {
      const { user } = player;
      // Asked first, so a player at the last rank hears that and not that points are missing.
      if (!rowOf('t_junxian', user[jxLvl] + 1)) refuse('jxMaxed');
      const { exp = 0 } = rowOf('t_junxian', user[jxLvl])!;
      if (user[jxExp] < exp) refuse('cupValueNotEnough');
      // Takes the points from user[jxExp], so the answer below shows what is left.
      player.pay([[item.jxExp, exp]]);
      user[jxLvl]++;
      return { [jxLvl]: user[jxLvl], [jxExp]: user[jxExp] };
    },
  },

  properties(player) {
    // Until this opens, the rank adds nothing to the heroes.
    if (!isOpen(player, 'pkOut')) return [];
    const rank = rowOf('t_junxian', player.user[jxLvl])!;
    // A rank without a magic defence of its own uses its defence for both.
    const { maxHpTemp = 0, attackTemp = 0, defenceTemp = 0, magicDefenceTemp = defenceTemp } = rank;
    return [
      [prop.maxHpTemp, maxHpTemp],
      [prop.attackTemp, attackTemp],
      [prop.defenceTemp, defenceTemp],
      [prop.magicDefenceTemp, magicDefenceTemp],
      ...(rank.effect ?? []),
    ];
  },

  career(player, { level }) {
    if (!isOpen(player, 'pkOut')) return;
    // Level 50 gives rank 6. The cap keeps high levels within the table.
    player.user[jxLvl] = Math.min(rowsOf('t_junxian').length, Math.floor(level / LEVELS_A_RANK));
  },

  deeds: { militaryRank: { task: task.jxLvl, reached: ({ user }) => user[jxLvl] } },
};
