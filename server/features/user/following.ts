/*
 * Keeps the ids of followed bosses in the player's exData and changes them on request.
 */
import { rowOf } from '../../../content/data';
import { userExDataKey as extra } from '../../../src/defs/enums/player';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { Player } from '../../players/Player';
import { whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import type { Feature } from '../Feature';

const { exData } = dsConsts.UserEntity;
/**
 * A missing list is created and stored at once, so pushing to the result changes the player's own
 * data.
 */
const bossesOf = ({ user }: Player): number[] => (user[exData][extra.followZLBoss] ??= []) as number[];

/** The bosses that players want to hear of. */
export const following: Feature = {
  answers: {
    a_user_followZhongLiBoss({ player }, { id }) {
      const boss = whole(id);
      const followed = bossesOf(player);
      if (!rowOf('c_bossOther', boss)) refuse('paramsError');
      // Following twice leaves one entry.
      if (!followed.includes(boss)) followed.push(boss);
    },

    a_user_unfollowZhongLiBoss({ player }, { id }) {
      const boss = whole(id);
      // An id that is not followed is no error: the filtered list simply stays the same.
      player.user[exData][extra.followZLBoss] = bossesOf(player).filter((followed) => followed !== boss);
    },
  },
};
