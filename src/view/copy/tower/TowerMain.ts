/*
 * Shows the tower's strength, three floors, the rewards and the price of a fight. One setter
 * receives the tower's data, keeps them for the fight button and repaints everything, including
 * the countdown to the next point of strength. When that countdown ends, a refresh is asked for,
 * whose data start it again while strength is short. The other buttons lead to the ranks, the
 * treasury or a purchase of strength.
 */
import { BattleMgr } from '../../../battle/BattleMgr';
import { newDate } from '../../../core/base/serverClock';
import { exeCmd, getEntityPoint } from '../../../core/model/commands';
import { Scene } from '../../../core/screen/Scene';
import { BattleType, PveBattleType } from '../../../defs/enums/battle';
import { rankTypeKey } from '../../../defs/enums/ranks';
import * as Lang from '../../../defs/lang';
import { cmdID, prop_CopyEntity } from '../../../defs/models/copyEntity';
import { screens } from '../../../defs/screens/screens';
import { getLang } from '../../../defs/util/lang';
import type { TowerInfo } from '../../../model/copy/treasury';
import { SECOND } from '../../../rules/time/serverDays';
import { getTimeStr } from '../../../rules/time/timeTexts';
import { TowerMainUI } from '../../../ui/zel';
import { hangDots } from '../../../widgets/controls/redDots';
import { showCells } from '../../../widgets/controls/rewardCells';
import { tellReady } from '../../../widgets/controls/tellReady';
import { countDown, stopCountDown } from '../../../widgets/text/countDown';
import { towerCell } from './drawCells';

/**
 * The subId with which another screen opens the tower straight at its treasury.
 */
const TREASURY = 1;

/** The tower: strength, the floors around the next one, and the ways to treasury and ranks. */
export class TowerMain extends TowerMainUI {
  static url = screens.TowerMain.url;
  static info = screens.TowerMain.info;

  /**
   * Undefined until the first data arrive, so the fight button has to check it.
   */
  private tower: TowerInfo | undefined;

  override onAwake(): void {
    hangDots(this, { rd_towerExplore: this.m_img_Explore });
    this.follow('copyEntity', prop_CopyEntity, 'cp_expTowerInfo');
  }

  override onEnable(): void {
    tellReady(this);
  }

  override onOpened(params?: { subId?: number }): void {
    if (params?.subId === TREASURY) this.onClickExplore();
  }

  set cp_expTowerInfo(tower: TowerInfo) {
    const { curStrength, maxStrength, isFinal } = (this.tower = tower);
    this.m_txt_Point.text = `${curStrength}/${maxStrength}`;
    this.showRegain(tower);
    this.m_txt_Explore.text = getLang(Lang.floorNumber, tower.treasureNum);
    this.m_txt_Cost.text = tower.costStrength;
    this.m_txt_Floor.text = tower.floorNum;
    showCells(this.m_grp_Reward, tower.rewards.map(towerCell));
    // The three cells take copyList[0] to copyList[2] in the order of their places.
    for (const [place, cell] of [this.m_item_Boss0, this.m_item_Boss1, this.m_item_Boss2].entries())
      cell.dataChanged(tower.copyList[place]);
    this.m_grp_Cost.visible = !isFinal;
    // At the final floor the price goes, the button is disabled and the note of passing shows.
    this.m_btn_Fight.disabled = this.m_txt_Pass.visible = isFinal;
    // The dot on the treasury is asked for with each new state of the tower.
    getEntityPoint(['rd_towerExplore']);
  }

  /** While the next point is overdue, the model is asked once a second. */
  private showRegain({ curStrength, maxStrength, surplusTime }: TowerInfo): void {
    const { m_txt_Time: line } = this;
    // A countdown still running would write over the text for full strength.
    stopCountDown(line);
    // surplusTime is the moment of the next point, not a duration. If it has passed, the countdown
    // gets an end one second from now, so that refreshes do not follow each other without a pause.
    if (curStrength >= maxStrength) line.text = getLang(Lang.strengthBackIn, getLang(Lang.strengthFull));
    else
      countDown(
        line,
        Math.max(surplusTime, newDate().getTime() + SECOND),
        (ms) => getLang(Lang.strengthBackIn, getTimeStr(ms)),
        () => this.onRefresh(),
      );
  }

  onClickAdd(): void {
    exeCmd(cmdID.buyTowerStrength);
  }
  onClickRank(): void {
    Scene.loadView(screens.Rank.url, screens.Rank.info, { rankType: rankTypeKey.paTaRank });
  }
  onClickReward(): void {
    // Both buttons open the same dialog, and isNext tells it which treasury to show.
    Scene.loadDialog(screens.TowerTreasury.url, false, { isNext: true });
  }
  onClickExplore(): void {
    Scene.loadDialog(screens.TowerTreasury.url, false, { isNext: false });
  }

  onClickFight(): void {
    if (!this.tower) return;
    const { costStrength, curStrength, copyId } = this.tower;
    // Too little strength leads to the purchase instead: at a cost of 6, 5 points buy and 6 points
    // fight.
    if (costStrength > curStrength) this.onClickAdd();
    else BattleMgr.startBattle(BattleType.pve, PveBattleType.paTa, { copyId, manyNum: 1 });
  }
}
