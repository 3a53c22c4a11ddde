/*
 * Notices a rise in level or magic level and sets off what depends on it. A caller takes levels()
 * before a change and hands the result to checkLevels afterwards, which compares it with the
 * present values. A higher level runs onLevelUp for the game's own models and screens, and
 * tellShell passes the rise on to the platform hook.
 */
import { playerReport } from '../../core/login/playerReport';
import { callHook, platform } from '../../core/bridge/platform';
import { type Feature, told } from '../../core/model/Feature';
import { prop_UserEntity as key } from '../../defs/models/userEntity';
import { id_c_open } from '../../defs/tables/rowIds';
import { getOpenConditon } from '../../defs/util/rowReaders';
import { getNobleLvByData } from '../../rules/player';
import { Game } from '../../core/app/Game';
import type { UserEntity } from './UserEntity';

export interface Levels {
  level: number;
  magic: number;
}

function tellShell(user: UserEntity, level: number, oldLvl: number): void {
  callHook('fixed_LevelUp', { nickname: user.getName(), level, serverId: user.getServerId(), oldLvl });
}

export const levelUp = {
  /** The number of levels gained. */
  values: { cp_levelUp: told<number>() },
} satisfies Feature<'userEntity'>;

/** These ask for their data once they are open. */
const OPENS_LATER = [
  [id_c_open.arena, 'arenaEntity'],
  [id_c_open.expBox, 'demonLotusEntity'],
] as const;

/** What happens when the player reaches a new level. */
export class LevelUp {
  levels(this: UserEntity): Levels {
    return { level: this.getLvl(), magic: this.getMagisterLvl() };
  }

  /** Compares with the levels before a change. */
  checkLevels(this: UserEntity, old: Levels): void {
    const { level, magic } = this.levels();
    // A rise over several levels is handled in one call; an equal or lower level does nothing.
    if (level > old.level) {
      this.onLevelUp(old.level, level);
      tellShell(this, level, old.level);
    }
    // Magic levels are told as a sum with the level: at level 100, going from magic 3 to 4 is told
    // as 103 to 104. The step from magic 0 is not told.
    if (magic > old.magic && old.magic > 0) tellShell(this, level + magic, level + old.magic);
  }

  onLevelUp(this: UserEntity, oldLvl: number, newLvl: number): void {
    Game.getEntity('heroManagerEntity').calSkill();
    this.tell('cp_levelUp', newLvl - oldLvl);
    for (const [opening, model] of OPENS_LATER) {
      const { isOpen, need = 0 } = this.checkOpen(getOpenConditon(opening));
      // Only what this rise has opened is started: with a need of 30, going from 28 to 31 calls
      // init, but going from 30 to 31 does not.
      if (isOpen && need > oldLvl) Game.getEntity(model).init();
    }
    platform.report('lvlUp', {
      ...playerReport(getNobleLvByData(this.get(key.noble))),
      userName: this.getName(),
      serverId: this.getServerId(),
      oldLvl,
    });
    this.publish('cp_fightRightMenu');
    Game.getEntity('activityEntity').publish('cp_main_topList');
    this.autoFollowBoss();
  }
}
