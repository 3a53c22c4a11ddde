/*
 * Draws one boss in the list beside a destiny fight: health, level, and whether the player can go
 * to him now. dataChanged derives everything from the row, and a dead boss, a reason against going
 * and a running countdown exclude one another in that order. The glow of the selection frame runs
 * apart from the data, between onEnable and onDisable.
 */
import { newDate } from '../../../core/base/serverClock';
import { BossBattleType } from '../../../defs/enums/battle';
import * as Lang from '../../../defs/lang';
import type { BossListRecord } from '../../../defs/protocol/battleMessages';
import type { Row } from '../../../defs/tables/access';
import {
  t_monster_displayID,
  t_monster_level,
  t_monster_magicLvl,
  t_monster_maxHp,
} from '../../../defs/tables/columns';
import { getLang } from '../../../defs/util/lang';
import { Timeline } from '../../../platform/clock/Timeline';
import { SECOND } from '../../../rules/time/serverDays';
import { BossEnemyItemUI } from '../../../ui/zel';
import { BattleMgr } from '../../BattleMgr';
import { monsterHead } from './panels';

/** A boss of the published destiny list. */
export interface DestinyBoss extends BossListRecord {
  /**
   * Null when there is no table row, so each reader brings its own fallback.
   */
  monsterCfg: Row<'t_monster'> | null;
  checkCond: { isOpen: boolean; extStr?: string };
}

export interface DestinyRow extends DestinyBoss {
  /** The player's. */
  lvInfo: readonly [level: number, magicLevel: number];
  /** When he came to the present boss. */
  changeTime: number;
}

const FULL_BAR = 65;
/** The player stays at least this long with one boss. */
const PAUSE = 10 * SECOND;

/**
 * In milliseconds, and negative once the pause is over. A change at 100,000 seen at 103,500 leaves
 * 6,500, which the cell shows as 6.
 */
export const pauseLeft = ({ changeTime }: DestinyRow): number => changeTime + PAUSE - newDate().getTime();

/** A boss in the list beside a destiny fight. */
export class BossEnemyItem extends BossEnemyItemUI {
  declare dataSource: DestinyRow;
  private glowing: Timeline | undefined;

  override onEnable(): void {
    // Stopping the glow can leave the frame half faded, so it starts again from full.
    const frame = this.m_img_Select;
    frame.alpha = 1;
    this.glowing = new Timeline().to(frame, { alpha: 0.6 }, { ms: 700 }).to(frame, { alpha: 1 }, { ms: 700 });
    this.glowing.play({ loop: true });
  }

  override onDisable(): void {
    this.glowing?.stop();
  }

  dataChanged(): void {
    const { npcId, hp, monsterCfg } = this.dataSource;
    // Health below zero counts as none. With 250 of 1000 the share is 0.25, the bar 16.25 wide and
    // the text 25%.
    const share = Math.max(0, hp) / (monsterCfg?.[t_monster_maxHp] ?? 1);
    const tip = hp > 0 ? this.tip : undefined;
    // Rounded down, so the cover is already gone in the last second of the pause, when less than
    // 1000 ms are left.
    const seconds = hp > 0 && !tip ? Math.floor(pauseLeft(this.dataSource) / SECOND) : 0;
    this.m_img_Boss.skin = monsterHead(monsterCfg?.[t_monster_displayID]);
    this.m_img_Mask.width = share * FULL_BAR;
    this.m_txt_Per.text = `${Math.floor(share * 100)}%`;
    this.m_img_Select.visible = npcId === BattleMgr.battle?.bossId;
    this.m_txt_Lv.text = this.levelText;
    this.m_img_Die.visible = hp <= 0;
    this.m_img_Cover.visible = hp <= 0 || tip !== undefined || seconds > 0;
    this.m_txt_Tipes.visible = tip !== undefined;
    if (tip) this.m_txt_Tipes.text = getLang(tip);
    this.m_txt_Time.visible = seconds > 0;
    this.m_txt_Time.text = String(seconds);
  }

  private get levelText(): string {
    const { type, monsterCfg, checkCond } = this.dataSource;
    const magicLevel = monsterCfg?.[t_monster_magicLvl] ?? 0;
    // The server type shows the text from its opening condition, if there is one, in place of the
    // table's level.
    if (type === BossBattleType.csTianMingBoss && checkCond.extStr)
      return getLang(Lang.levelWord, checkCond.extStr);
    return magicLevel > 0
      ? getLang(Lang.shortMagicLevel, magicLevel)
      : getLang(Lang.level, monsterCfg?.[t_monster_level] ?? 0);
  }

  /** Why the player cannot go to him. */
  private get tip(): number | undefined {
    const { monsterCfg, checkCond, lvInfo } = this.dataSource;
    if (!checkCond.isOpen) return Lang.conditionsNotMet;
    // The sign of the boss's magic level is dropped here: -3 counts as 3 and is outgrown at the
    // player's level 4, while an equal level is not.
    const isOutgrown = Math.abs(monsterCfg?.[t_monster_magicLvl] ?? 0) < lvInfo[1];
    return BattleMgr.subType === BossBattleType.tianMing && isOutgrown ? Lang.dropsNothing : undefined;
  }
}
