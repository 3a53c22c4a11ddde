/*
 * Fills a row of the illusion boss list. showAccess sets the selection mark, the hint and the
 * greying, and dataChanged adds the name, the return time and the red dot. A living boss shows the
 * access hint, a dead one the countdown to his return.
 */
import { openRequireTypeKey as gate } from '../../../defs/enums/player';
import * as Lang from '../../../defs/lang';
import { prop_PointEntity as dot } from '../../../defs/models/pointEntity';
import { getLang } from '../../../defs/util/lang';
import type { ListedBoss } from '../../../model/boss/ListedBoss';
import { BossYJItemUI } from '../../../ui/zel';
import { countDown, stopCountDown } from '../../../widgets/text/countDown';
import { gradeText, nameOf } from '../bossTexts';
import { returnTimeOf } from '../entering';

export interface IllusionRow extends ListedBoss {
  isSelect?: boolean;
  /** His box can be opened. */
  red?: boolean;
}

const LOCKS: Readonly<Record<number, number | undefined>> = {
  [gate.rebirthLvl]: Lang.ratingTooLow,
  [gate.magicLvl]: Lang.magicTooLow,
  [gate.haveAffix]: Lang.affixMissing,
  [gate.magicKingPoint]: Lang.devilEnergyTooLow,
};
const DOT = [180, -5] as const;

/** Shows on a narrow row whether its boss is chosen, and whether the player may fight him. */
export function showAccess(row: BossYJItemUI, { checkCond }: ListedBoss, isSelect = false): void {
  const { isOpen, openType = 0, tips } = checkCond;
  // An open boss reads bossOpen, one locked by magicLvl reads magicTooLow, and a lock type missing
  // from LOCKS falls back to the tips of the condition.
  const hint = isOpen ? Lang.bossOpen : LOCKS[openType];
  row.m_img_Select.visible = isSelect;
  row.m_txt_Tips.text = hint ? getLang(hint) : tips;
  row.m_grp_Info.gray = !isOpen;
}

/** An illusion boss in his list. */
export class BossYJItem extends BossYJItemUI {
  declare dataSource: IllusionRow;

  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_default1, pos: DOT }]);
  }

  dataChanged(): void {
    const boss = this.dataSource;
    const isAway = boss.hp <= 0;
    showAccess(this, boss, boss.isSelect);
    this.m_txt_Name.text = `${nameOf(boss.monsterCfg)} ${gradeText(boss)}`;
    this.m_txt_Tips.visible = !isAway;
    this.m_txt_Time.visible = isAway;
    // The same row can be given a living boss later, so an old countdown has to be stopped.
    if (isAway) countDown(this.m_txt_Time, returnTimeOf(boss));
    else stopCountDown(this.m_txt_Time);
    // The chosen row shows no dot, even if its box can be opened.
    this.setupRedPoint(dot.rd_default1, boss.red === true && !boss.isSelect);
  }
}
