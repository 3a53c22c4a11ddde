import { newDate } from '../../../core/base/serverClock';
import { c_bossOther_startTime } from '../../../defs/tables/columns';
import type { ListedBoss } from '../../../model/boss/ListedBoss';
import { nextStart } from '../../../rules/bossEntries';
import { addDays, equalsDay } from '../../../rules/time/serverDays';
import { BossYJItemUI } from '../../../ui/zel';
import { countDown, stopCountDown } from '../../../widgets/text/countDown';
import { nameOf } from '../bossTexts';
import { showAccess } from '../lists/BossYJItem';

export interface DevilRow {
  bossInfo: ListedBoss;
  /** Whom the row shows: the true form of the guild boss looks like one of his phantoms. */
  shown: ListedBoss;
  isSelect: boolean;
}

/** A boss of the devil field in his list. */
export class DevilBossItem extends BossYJItemUI {
  declare dataSource: DevilRow;

  dataChanged(): void {
    const { bossInfo, shown, isSelect } = this.dataSource;
    const { hp, deadTime, bossCfg } = bossInfo;
    showAccess(this, bossInfo, isSelect);
    this.m_txt_Name.text = nameOf(shown.monsterCfg);
    const isAway = hp <= 0 || newDate(deadTime) < newDate();
    this.showAway(isAway);
    if (!isAway) return stopCountDown(this.m_txt_Time);
    const start = nextStart(bossCfg[c_bossOther_startTime]!);
    // Tomorrow's start is awaited only for a boss who has fallen today.
    const end = equalsDay(start) || equalsDay(deadTime) ? start : addDays(start, -1);
    countDown(this.m_txt_Time, end, undefined, () => this.showAway(false));
  }

  private showAway(isAway: boolean): void {
    this.m_txt_Time.visible = isAway;
    this.m_txt_Tips.visible = !isAway;
  }
}
