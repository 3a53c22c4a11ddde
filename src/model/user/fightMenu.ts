/*
 * Computes which icons stand beside the fight, from the player's level, the forced guide and the
 * recharge activities. The first recharge takes precedence over the daily one, and with neither
 * the empty offer is used. Computing the value is not free of effects: it may use up the day's
 * recharge tip, which is remembered in local storage.
 */
import { playerKeys } from '../../defs/consts/storage';
import { newActivityTypeKey as activity } from '../../defs/enums/activities';
import { Game } from '../../core/app/Game';
import { localStore } from '../../core/base/localStore';
import { newDate } from '../../core/base/serverClock';
import type { Feature } from '../../core/model/Feature';
import { HOME_SCREEN_LEVEL } from '../../rules/player';
import { addDays, equalsDay } from '../../rules/time/serverDays';
import type { ActivityBase } from '../activity/ActivityBase';
import type { UserEntity } from './UserEntity';

/** Levels from which the icons show. */
const FROM = { recharge: 9, tip: 10, icons: 21, save: HOME_SCREEN_LEVEL };

interface Offer {
  activityId: number;
  activityType: number;
  showRecharge: boolean;
  rechargeTips: boolean;
}

const NO_OFFER: Offer = { activityId: 0, activityType: 0, showRecharge: false, rechargeTips: false };

function offerOf(user: UserEntity, isFree: boolean): Offer {
  const activities = Game.getEntity('activityEntity');
  const first = activities.getActivityByType(activity.firstRecharge);
  // An activity without the player's own data is still offered. Once that data exists, the daily
  // recharge gets its turn.
  if (first && !first.userActivity) {
    const showRecharge = user.getLvl() >= FROM.recharge;
    // isTipDue runs whenever the first recharge is on offer, so the tip's state is checked on each
    // computation of the menu.
    return { ...linkTo(first), showRecharge, rechargeTips: isTipDue(user) };
  }
  const daily = activities.getActivityByType(activity.everydayRecharge);
  if (!daily) return NO_OFFER;
  const showRecharge = isFree && !daily.isFinish();
  return { ...linkTo(daily), showRecharge, rechargeTips: false };
}

const linkTo = ({ id, type }: ActivityBase) => ({ activityId: id, activityType: type });

/** Once a day. */
function isTipDue(user: UserEntity): boolean {
  const name = playerKeys.firstRechargeTips(user.getId());
  // With nothing stored, the day before stands in, so the first tip is due at once.
  const last = localStore.get<string>(name) ?? addDays(null, -1);
  // Too low a level returns before anything is stored, so the tip is not used up before level 10.
  if (user.getLvl() < FROM.tip || equalsDay(last)) return false;
  // Storing the date here makes the answer true once: at level 10 the first call of the day gives
  // true and the next gives false.
  localStore.set(name, newDate());
  return true;
}

/** The icons at the right of the fight. */
export const fightMenu = {
  values: {
    cp_fightRightMenu: (user: UserEntity) => {
      const userLv = user.getLvl();
      const isFree = !user.isInForceGuide();
      const showsIcons = userLv >= FROM.icons;
      return {
        userId: user.getId(),
        userLv,
        grpIcon: showsIcons,
        invite: showsIcons,
        email: showsIcons,
        task: showsIcons,
        achieve: showsIcons,
        shortcut: isFree && !user.isCollected(),
        showSave: isFree && !user.isGetAddToHomeReward() && userLv >= FROM.save,
        ...offerOf(user, isFree),
      };
    },
  },
} satisfies Feature<'userEntity'>;
