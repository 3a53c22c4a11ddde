/*
 * Applies the server's pushes to the user's record and lets the rest of the game react. The two
 * update handlers note values before `user.set` and compare them afterwards, which is how they
 * find gains, changed combat and new levels. Both end by publishing `cp_lvlandexp`; only `update`
 * also reports gains and looks at affixes and strength.
 */
import type { PlainRecord } from '../../core/base/values';
import { Game } from '../../core/app/Game';
import { doCmd } from '../../core/model/commands';
import type { Feature } from '../../core/model/Feature';
import { spItemIdKey as item } from '../../defs/enums/items';
import { cmdID as activity } from '../../defs/models/activityEntity';
import { cmdID, prop_UserEntity as key } from '../../defs/models/userEntity';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { getLang } from '../../defs/util/lang';
import type { UserEntity } from './UserEntity';

/** Fields whose gains are shown to the player, in this order, each with the item that represents it. */
const GAINS = [
  [key.expc, item.exp],
  [key.diamond, item.diamond],
  [key.gold, item.gold],
  [key.genuineQi, item.genuineQi],
] as const;

const SPENDING = 0;

/** The server's pushes that change the player's record. */
export const updates = {
  answers: {
    [cmdID.update]: (user: UserEntity, news: PlainRecord = {}) => {
      // These four must be read before `user.set`, since the old values cannot be had from the
      // record afterwards.
      const old = GAINS.map(([field]) => user.get<number>(field) ?? 0);
      const combat = user.getCombat();
      const affixes = user.getAffixHistory().length;
      const levels = user.levels();
      user.set(news);

      GAINS.forEach(([field, itemId], i) => {
        // A field that the push does not carry counts as unchanged. Diamonds going from 500 to 380
        // give -120: no message, but the activity info is requested.
        const gain = field in news ? (user.get<number>(field) ?? 0) - old[i] : 0;
        if (gain > 0) user.error(id_c_msgCode.getItem, [itemId, gain]);
        // Activities count what is spent.
        else if (gain < 0 && field === key.diamond) doCmd(activity.getInfoByType, { type: SPENDING });
      });
      const stronger = user.getCombat() - combat;
      // Needed for a loss as well as a gain; only a gain is announced, by the next line.
      if (stronger !== 0) Game.getEntity('heroManagerEntity').updateHeroList();
      if (stronger > 0) user.error(id_c_msgCode.combat, [combat, stronger]);
      user.checkLevels(levels);
      if (user.getMagisterLvl() > levels.magic || user.getAffixHistory().length > affixes) {
        user.autoFollowBoss();
      }
      if (key.strength in news) Game.getEntity('copyEntity').publish('cp_expTowerInfo');
      user.publish('cp_lvlandexp');
    },

    /** Like `update`, but shows no gains. */
    [cmdID.updateNoShow]: (user: UserEntity, news: PlainRecord = {}) => {
      const levels = user.levels();
      const combat = user.getCombat();
      user.set(news);
      if (user.getCombat() !== combat) Game.getEntity('heroManagerEntity').updateHeroList();
      user.checkLevels(levels);
      user.publish('cp_lvlandexp');
    },

    // The default of a parameter replaces only undefined, so null is caught here.
    [cmdID.buyTeamBossNum]: (user: UserEntity, news?: PlainRecord | null) => user.set(news ?? {}),

    // An empty `tips` also falls back to the text for the code, hence `||` and not `??`.
    [cmdID.msg]: (user: UserEntity, { tips, code = 0 }: { tips?: string; code?: number } = {}) =>
      user.tips(tips || getLang(code)),
  },
} satisfies Feature<'userEntity'>;
