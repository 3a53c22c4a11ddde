/*
 * Works out how far the tutorial has come and stores new progress. Reads go through getGuide,
 * which passes the stored number through checkGuide, so the answer can differ from what is stored;
 * both force tests compare that corrected number with limits in GUIDES. Writes go through
 * updateLocalGuide to the extra data, the server and the local store, and setGuide then publishes
 * the values that depend on them.
 */
import { localStore } from '../../core/base/localStore';
import { platform } from '../../core/bridge/platform';
import type { Feature } from '../../core/model/Feature';
import { playerKeys } from '../../defs/consts/storage';
import { heroEquipIndexKey } from '../../defs/enums/equipment';
import { heroJobKey } from '../../defs/enums/heroes';
import { userExDataKey as extra } from '../../defs/enums/player';
import { prop_TaskEntity } from '../../defs/models/taskEntity';
import { cmdID } from '../../defs/models/userEntity';
import { getItemById } from '../../defs/tables/access';
import { c_guide_condition, cfg_c_guide } from '../../defs/tables/columns';
import { Game } from '../../core/app/Game';
import { STAGE_BASE } from '../../rules/copies';
import { GUIDES } from '../../rules/guides';
import type { UserEntity } from './UserEntity';

export const guide = {
  values: {
    cp_isInForceGuide: (user: UserEntity) => ({ isInForceGuide: user.isInForceGuide() }),
  },
} satisfies Feature<'userEntity'>;

/** How far the tutorial has come. */
export class Guide {
  /** The last finished guide, 0 before the first one. */
  getGuide(this: UserEntity): number {
    // A missing or unreadable value becomes NaN and then 0, and "7.9" counts as 7.
    return this.checkGuide(Math.trunc(Number(this.getExData()[extra.guide])) || 0);
  }

  /** Steps back when the player cannot fight yet, and over guides whose aim he has reached by himself. */
  checkGuide(id: number): number {
    const row = id ? getItemById(cfg_c_guide, id) : null;
    let reached = id;
    if (row) {
      const heroes = Game.getEntity('heroManagerEntity');
      // The condition is a text such as "onCanFight:3". An empty column gives an empty checker,
      // which matches nothing.
      const [checker, stage] = (row[c_guide_condition] ?? '').split(':');
      if (checker === 'onCanFight') {
        const current = Game.getEntity('copyEntity').getNormalCurCopyId() ?? 0;
        // With "onCanFight:3" the guide steps back by one while the current stage is at most
        // STAGE_BASE + 3; no current stage counts as 0.
        if (current <= Number(stage) + STAGE_BASE) reached--;
      }
      const isArmed = heroes.getHeroByIndex(0)?.isPartEquiped(heroEquipIndexKey.weapon);
      // The order of these tests matters, since each one compares the number that the tests before
      // it may have raised.
      if (reached === GUIDES.weapon && isArmed) reached++;
      if (reached === GUIDES.mage && heroes.hasHeroByJob(heroJobKey.fs)) reached++;
      const orders = Game.getEntity('taskEntity').get<object>(prop_TaskEntity.entrustTasks) ?? {};
      if (reached === GUIDES.lastForced && Object.keys(orders).length > 0) reached++;
    }
    return reached < GUIDES.first ? 0 : reached;
  }

  isInForceGuide(this: UserEntity): boolean {
    return this.getGuide() < GUIDES.last;
  }
  isBeforeLastForceGuide(this: UserEntity): boolean {
    return this.getGuide() < GUIDES.lastForced;
  }

  /**
   * The step is stored before publishing, because cp_isInForceGuide is worked out from the stored
   * step.
   */
  setGuide(this: UserEntity, id: number): void {
    this.updateLocalGuide(id);
    this.publish('cp_fightRightMenu');
    this.publish('cp_isInForceGuide');
  }

  updateLocalGuide(this: UserEntity, id: number): void {
    this.setExData({ [extra.guide]: id });
    this.ask(cmdID.updateGuide, 'a_user_updateGuide', { guideId: id });
    localStore.set(playerKeys.guideId(platform.account), id);
  }
}
