import { Game } from '../../core/app/Game';
import type { Feature } from '../../core/model/Feature';
import { prop_TaskEntity } from '../../defs/models/taskEntity';
import { cmdID } from '../../defs/models/userEntity';
import { findItems, getItemById, type Row } from '../../defs/tables/access';
import { cfg_t_heroGift, t_heroGift_heroId, t_heroGift_nextId } from '../../defs/tables/columns';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import type { UserEntity } from './UserEntity';

type Tasks = Readonly<Record<string, readonly (readonly [unknown, unknown, state: number])[] | undefined>>;

/** States of a task. */
const OPEN = 0;
const TAKEN = 2;

/** Places in a partner's record. */
const GIFT_ROW = 6;
const PLEDGE = 7;

export interface Pledge {
  heroPledge: number;
  curLv: Row<'t_heroGift'> | null | undefined;
  nextLv: Row<'t_heroGift'> | null | undefined;
}

/** Tasks of single partners, and the exchanges that the player keeps an eye on. */
export const heroTasks = {
  commands: {
    [cmdID.receiveHeroTask]: (user: UserEntity, { heroId, index }: { heroId: number; index: number }) => {
      const tasks = Game.getEntity('taskEntity').get<Tasks>(prop_TaskEntity.heroTasks);
      const state = tasks?.[heroId]?.[index]?.[2] ?? OPEN;
      if (state === OPEN) user.error(id_c_msgCode.giftNonstandard);
      else if (state === TAKEN) user.error(id_c_msgCode.hasReceivedReward);
      else user.ask(cmdID.receiveHeroTask, 'a_hero_receiveHeroTask', { heroId, index });
    },
    [cmdID.guideHeroTaskAward]: (user: UserEntity, { taskId }: { taskId: number }) =>
      user.ask(cmdID.guideHeroTaskAward, 'a_user_receiveHeroEntranceTask', { taskId }),
    [cmdID.followActivity]: (user: UserEntity, { id: activityId, index }: { id: number; index: number }) =>
      user.ask(cmdID.followActivity, 'a_user_followActivity', { activityId, index }),
  },
} satisfies Feature<'userEntity'>;

/** The pledges of partners. */
export class HeroTasks {
  getHeroGiftData(tempId: number): Pledge | undefined {
    const record = Game.getEntity('heroManagerEntity').getSkinById(tempId);
    if (!record) return undefined;
    const curLv = record[GIFT_ROW] ? getItemById(cfg_t_heroGift, record[GIFT_ROW] as number) : undefined;
    const nextLv = curLv
      ? getItemById(cfg_t_heroGift, curLv[t_heroGift_nextId] ?? 0)
      : findItems(cfg_t_heroGift, (row) => row[t_heroGift_heroId] === tempId)[0];
    return { heroPledge: (record[PLEDGE] as number | undefined) ?? 0, curLv, nextLv };
  }
}
