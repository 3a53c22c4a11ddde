/*
 * Sends follow and unfollow requests for bosses and follows a boss by itself once it opens. The
 * followed ids live in the extra data, while the map on the model only remembers which bosses were
 * open at the last look. Take that first look with initCanFollowBossMap before calling
 * autoFollowBoss, or every open boss counts as new.
 */
import { doCmd } from '../../core/model/commands';
import type { Feature } from '../../core/model/Feature';
import { BossBattleType as boss } from '../../defs/enums/battle';
import { userExDataKey as extra } from '../../defs/enums/player';
import { cmdID as battle } from '../../defs/models/battleEntity';
import { cmdID } from '../../defs/models/userEntity';
import { iterItems } from '../../defs/tables/access';
import { c_bossOther_cond, c_bossOther_type, cfg_c_bossOther } from '../../defs/tables/columns';
import type { UserEntity } from './UserEntity';

/** Kinds whose lives the player may follow. */
const FOLLOWED = new Set<number | undefined>([
  boss.quanMing,
  boss.zhongLi,
  boss.huanjingBoss,
  boss.devilBoss,
]);

type BossSet = Record<number, 1>;

const tellBattles = (): void => doCmd(battle.persistFollowList);

export const bossFollowing = {
  commands: {
    [cmdID.followZhongLiBoss]: (user: UserEntity, { id }: { id: number }) => {
      if (user.getBossFollowList().includes(id)) return;
      user.ask(cmdID.followZhongLiBoss, 'a_user_followZhongLiBoss', { id });
    },
    [cmdID.unfollowZhongLiBoss]: (user: UserEntity, { id }: { id: number }) => {
      if (!user.getBossFollowList().includes(id)) return;
      user.ask(cmdID.unfollowZhongLiBoss, 'a_user_unfollowZhongLiBoss', { id });
    },
  },

  answers: {
    [cmdID.followZhongLiBoss]: tellBattles,
    [cmdID.unfollowZhongLiBoss]: tellBattles,
  },
} satisfies Feature<'userEntity'>;

/** Bosses of which the player wants reminders. Newly unlocked ones are followed automatically. */
export class BossFollowing {
  /** Those that were unlocked at the last look. */
  m_canFollowBossMap: BossSet = {};

  getBossFollowList(this: UserEntity): readonly number[] {
    return (this.getExData()[extra.followZLBoss] as number[] | undefined) ?? [];
  }

  getCanFollowBossMap(this: UserEntity): BossSet {
    const bosses: BossSet = {};
    iterItems(cfg_c_bossOther, (row, id) => {
      // The kind is tested first, so the opening condition is worked out only for kinds that can
      // be followed.
      const isOpen = FOLLOWED.has(row[c_bossOther_type]) && this.checkOpen(row[c_bossOther_cond]).isOpen;
      if (isOpen) bosses[Number(id)] = 1;
    });
    return bosses;
  }

  initCanFollowBossMap(this: UserEntity): void {
    this.m_canFollowBossMap = this.getCanFollowBossMap();
  }

  autoFollowBoss(this: UserEntity): void {
    // Hold the old map before the next line replaces it. With 3 known and 3 and 7 open now, only 7
    // is followed; a boss the player has unfollowed stays known and is not followed again.
    const known = this.m_canFollowBossMap;
    this.initCanFollowBossMap();
    // Object keys are strings, and the follow list is searched by strict equality, so the ids must
    // be numbers again.
    const fresh = Object.keys(this.m_canFollowBossMap).map(Number);
    for (const id of fresh) if (!(id in known)) doCmd(cmdID.followZhongLiBoss, { id });
  }
}
