/*
 * Shows what opening the cafe would cost and bring, and sends the command to open it. The setter
 * fills the texts whenever cp_openShowInfo comes, and keeps the cost so that the getters can give
 * it as a number.
 */
import { exeCmd } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import * as Lang from '../../defs/lang';
import { cmdID, prop_DemonLotusEntity } from '../../defs/models/demonLotusEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { formatByWan } from '../../rules/text/numbers';
import { MaidTradeUI } from '../../ui/zel';

/** Opens the cafe for guests. */
export class MaidTrade extends MaidTradeUI {
  static url = screens.MaidTrade.url;

  /**
   * Stays 0 until the first cp_openShowInfo has come.
   */
  private m_cost = 0;

  override onAwake(): void {
    this.follow('demonLotusEntity', prop_DemonLotusEntity, 'cp_openShowInfo');
  }

  set cp_openShowInfo(opening: Value<'demonLotusEntity', 'cp_openShowInfo'>) {
    const { cost, exp, lotusLvl, conDays, addMult, maxMult, leftNum, openingCount } = opening;
    // Assigns from right to left: the cost goes into the field and then into the text, so the two
    // cannot differ.
    this.m_txt_Need.text = this.m_cost = cost;
    this.m_txt_Exp.text = formatByWan(exp, 2);
    this.m_txt_Lv.text = lotusLvl;
    this.m_txt_Day.text = conDays + getLang(Lang.days);
    // The multipliers come in hundredths of a percent: 1500 is shown as 15%, and the cap below is
    // divided in the same way.
    this.m_txt_ExpAdd.text = `${addMult / 100}%`;
    this.m_txt_Times.text = getLang(Lang.tradesLeftToday, leftNum, openingCount);
    this.m_txt_limit.text = getLang(Lang.cafeBonusCap, maxMult / 100);
  }

  getCostDiamond(): number {
    return this.m_cost;
  }
  getCostScore(): number {
    return 0;
  }

  onClickTrade(): void {
    exeCmd(cmdID.opening);
  }
}
