/*
 * Shows an expedition while it lasts: the mercenary's picture, his progress figures, the possible
 * finds and the time left. The cp_employer setter fills all of this and starts a countdown to
 * returnsAt. When the countdown ends, showOutcome closes this screen and loads the one for success
 * or failure.
 */
import { exeCmd, getEntityPoint } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { ResType } from '../../defs/consts/resources';
import { cmdID, prop_EmployEntity } from '../../defs/models/employEntity';
import { screens } from '../../defs/screens/screens';
import { getResPath } from '../../defs/util/resPath';
import type { UnderWay } from '../../model/mercenary/expeditions';
import { getTimeStr } from '../../rules/time/timeTexts';
import { EmployExploreUI } from '../../ui/zel';
import { hangDots } from '../../widgets/controls/redDots';
import { countDown } from '../../widgets/text/countDown';
import { findCells, showFind } from './looks';

/** The mercenary is under way. */
export class EmployExplore extends EmployExploreUI {
  static url = screens.EmployExplore.url;
  static info = screens.EmployExplore.info;

  override onAwake(): void {
    hangDots(this, { rd_employSpeed: this.m_btn_Speed });
  }

  override onEnable(): void {
    // Asked for in onEnable, not onAwake, so the screen follows the expedition anew whenever it is
    // enabled.
    this.follow('employEntity', prop_EmployEntity, 'cp_employer');
  }

  set cp_employer({ eper, returnsAt, itemsArr, jslcount }: UnderWay) {
    this.m_txt_Jslnum.text = jslcount;
    this.m_txt_Rate.text = `${eper.degree}%`;
    // The list holds ItemData made by findCells, which is what showFind expects to read back when
    // an entry is tapped.
    this.m_list_Reward.array = findCells(itemsArr);
    this.m_img_Role.skin = getResPath(ResType.rt_avatar, eper.hero);
    getEntityPoint(['rd_employSpeed']);
    // The result is already in eper.succ while the time runs; the callback merely uses it at the
    // end.
    countDown(
      this.m_txt_Time,
      returnsAt,
      (ms) => getTimeStr(ms, true),
      () => this.showOutcome(eper.succ),
    );
  }

  /** While another screen lies above, the outcome waits until the player is back. */
  private showOutcome(isSuccess: boolean): void {
    if (Scene.curView !== this) return;
    const { url, info } = isSuccess ? screens.EmploySucc : screens.EmployFail;
    Scene.closeView(this.url);
    Scene.loadView(url, info);
  }

  onClickSpeed(): void {
    exeCmd(cmdID.reduceCD);
  }

  onSelectReward(index: number): void {
    showFind(this.m_list_Reward, index);
  }
}
