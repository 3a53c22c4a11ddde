/*
 * Sends requests about partner tasks and followed exchanges to the server, and gathers the pledge
 * data of one partner. Only the claim of a hero task is checked here first, against the chapter
 * state held by taskEntity; the other commands are passed on as they come. The pledge data is
 * derived from the partner's record in heroManagerEntity on each call.
 */
import { prop_TaskEntity } from '../../defs/models/taskEntity';
import { cmdID } from '../../defs/models/userEntity';
import type { Row } from '../../defs/tables/access';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { Game } from '../../core/app/Game';
import type { Feature } from '../../core/model/Feature';
import { type Chapter, ChapterState, intimacyOf, nextIntimacy, partnerPlace } from '../../rules/partner';
import type { UserEntity } from './UserEntity';

/**
 * Keyed by hero id; the position in the list is the index that the claim sends.
 */
type Tasks = Readonly<Record<string, readonly Chapter[] | undefined>>;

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
      // The state sits in slot 2 of a chapter. An unknown hero, index or state counts as open, so
      // such a claim ends in an error and is not sent.
      const state = tasks?.[heroId]?.[index]?.[2] ?? ChapterState.open;
      if (state === ChapterState.open) user.error(id_c_msgCode.giftNonstandard);
      else if (state === ChapterState.claimed) user.error(id_c_msgCode.hasReceivedReward);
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
    // A partner without a record gives undefined, whereas a record without a pledge gives a Pledge
    // of 0.
    if (!record) return undefined;
    return {
      heroPledge: record[partnerPlace.pledge] ?? 0,
      curLv: intimacyOf(record) ?? undefined,
      nextLv: nextIntimacy(tempId, record),
    };
  }
}
