import { rowOf } from '../../../content/data';
import { userExDataKey as extra } from '../../../src/defs/enums/player';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { Player } from '../../players/Player';
import type { ById } from '../../players/records';
import { whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import type { Feature } from '../Feature';

const { exData } = dsConsts.UserEntity;
const MOST_EXCHANGES = 100;

const bossesOf = ({ user }: Player): number[] => (user[exData][extra.followZLBoss] ??= []) as number[];

/** What players want to hear of: bosses, and exchanges of activities. */
export const following: Feature = {
  answers: {
    a_user_followZhongLiBoss({ player }, { id }) {
      const boss = whole(id);
      const followed = bossesOf(player);
      if (!rowOf('c_bossOther', boss)) refuse('paramsError');
      if (!followed.includes(boss)) followed.push(boss);
    },

    a_user_unfollowZhongLiBoss({ player }, { id }) {
      const boss = whole(id);
      player.user[exData][extra.followZLBoss] = bossesOf(player).filter((followed) => followed !== boss);
    },

    /** Follows, or does not any more. */
    a_user_followActivity({ player }, { activityId, index }) {
      const activities = (player.user[exData][extra.followActivity] ??= {}) as ById<number[]>;
      const activity = whole(activityId);
      const exchange = whole(index, 0, MOST_EXCHANGES);
      const followed = new Set(activities[activity]);
      if (!followed.delete(exchange)) followed.add(exchange);
      if (followed.size > 0) activities[activity] = [...followed];
      else delete activities[activity];
    },
  },
};
