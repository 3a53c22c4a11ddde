import { copyTypeKey } from '../../defs/enums/fights';
import { spItemIdKey as item } from '../../defs/enums/items';
import { userRefreshCountKey as counter } from '../../defs/enums/player';
import { prop_UserEntity as user } from '../../defs/models/userEntity';
import { getItemById } from '../../defs/tables/access';
import {
  c_vip_buyPaTaTreasuryCount,
  c_vip_paTaTreasuryCount,
  c_vip_power_buy,
  cfg_c_game,
  cfg_c_vip,
  cfg_t_copy,
  t_copy_power,
} from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import { MINUTE } from '../../rules/time/serverDays';
import type { CopyEntity } from './CopyEntity';
import { player } from '../player';

/** Settings of the tower by their places. */
export const TowerSetting = {
  mostStrength: 1,
  minutesAPoint: 2,
  drawStrength: 3,
  boughtStrength: 4,
  price: 5,
  drawLevel: 6,
} as const;
type TowerSetting = (typeof TowerSetting)[keyof typeof TowerSetting];

type DailyColumn =
  typeof c_vip_power_buy | typeof c_vip_paTaTreasuryCount | typeof c_vip_buyPaTaTreasuryCount;

const DRAW_DIAMONDS = 1000;
/** Whoever has climbed the whole tower draws more often. */
const EXTRA_DRAWS = 5;

/** What the player can spend in the tower today: strength, and draws from its treasury. */
export class TowerCounts {
  getTowerConfigValue(place: TowerSetting): number {
    return getItemById(cfg_c_game, id_c_game.power)?.[place] ?? 0;
  }
  /** The most of a day. */
  getTowerConfigMaxCount(this: CopyEntity, column: DailyColumn): number {
    const most = getItemById(cfg_c_vip, player().getWeekCardRight())?.[column] ?? 0;
    return most + (column === c_vip_paTaTreasuryCount && this.isTowerCompleted() ? EXTRA_DRAWS : 0);
  }

  // ---- strength

  getCurrentStrengthValue(): number {
    return player().get<number>(user.strength) ?? 0;
  }
  /** When the next point comes back, on the server's clock. */
  getStrengthRecoverSurplusTime(this: CopyEntity): number {
    const last = player().get<number>(user.strengthReTime) ?? 0;
    return last + this.getTowerConfigValue(TowerSetting.minutesAPoint) * MINUTE;
  }
  getEnterCopyNeedStrength(copyId: number): number {
    return getItemById(cfg_t_copy, copyId)?.[t_copy_power] ?? 0;
  }
  checkStrengthIsEnough(this: CopyEntity, need: number): boolean {
    return this.getCurrentStrengthValue() >= need;
  }
  /** Whether strength is full, so that no more is regained. */
  checkTowerStrength(this: CopyEntity): boolean {
    return this.checkStrengthIsEnough(this.getTowerConfigValue(TowerSetting.mostStrength));
  }
  getBuyStrengthUseCount(): number {
    return player().getTodayCount(counter.buyPataPowerNum);
  }

  // ---- draws for strength, and for diamonds or a ticket

  getStregthTreasuryUseCount(): number {
    return player().getTodayCount(counter.freePataTreasuryNum);
  }
  getStregthTreasuryLeftCount(this: CopyEntity): number {
    return this.getTowerConfigMaxCount(c_vip_paTaTreasuryCount) - this.getStregthTreasuryUseCount();
  }
  getDiamondTreasuryUseCount(this: CopyEntity): number {
    return this.getBuyCopyCountByType(copyTypeKey.paTa);
  }
  getDiamondTreasuryLeftCount(this: CopyEntity): number {
    return this.getTowerConfigMaxCount(c_vip_buyPaTaTreasuryCount) - this.getDiamondTreasuryUseCount();
  }
  getDiamondTreasuryNeedValue(): number {
    return DRAW_DIAMONDS;
  }
  /** Whether a ticket waits to be used. */
  checkTowerDiamondExplore(this: CopyEntity): boolean {
    return (
      !this.isFirstTowerCopyId() &&
      this.getDiamondTreasuryLeftCount() > 0 &&
      player().getItemNum(item.paTaTreasuryTessera) > 0
    );
  }
}
