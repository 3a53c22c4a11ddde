/*
 * Shows the list of enemies, the rewards and the price or resting time of the senior spy. Each
 * list from pkOutEntity goes through the cp_enemyList setter, which redraws the whole page and
 * stores the price that getCostDiamond reports. A tap on the spy sends a command whose answer sets
 * isRenewed, and the next list uses up that flag to decide whether the rows fade.
 */
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, isUnderWay } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import * as Lang from '../../defs/lang';
import { cmdID, prop_PkOutEntity } from '../../defs/models/pkOutEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import type { Enemies } from '../../model/fieldPk/enemies';
import { dialogs } from '../../platform/screen/dialogs';
import { addSeconds } from '../../rules/time/serverDays';
import { getTimeStr } from '../../rules/time/timeTexts';
import { PKEnemyUI } from '../../ui/zel';
import { FadingList } from '../../widgets/controls/FadingList';
import { rewardCell } from '../../widgets/controls/rewardCells';
import { countDown } from '../../widgets/text/countDown';

/** The enemies near, and the senior spy who finds others. */
export class PKEnemy extends PKEnemyUI {
  /**
   * The initialiser reads m_list_Role, so the list must exist once the parent constructor is done.
   */
  private readonly fading = new FadingList(this.m_list_Role, { out: 200, in: 100, stagger: 100 });
  private isRenewed = false;
  private spyCost = 0;

  override onAwake(): void {
    this.watch('pkOutEntity', prop_PkOutEntity);
  }

  override onDestroy(): void {
    this.fading.stop();
    super.onDestroy();
  }

  set cp_enemyList({
    rewardArr,
    seniorSpyNum: used,
    seniorSpyCost,
    maxCount,
    cd,
    lastTime,
    enemyList,
  }: Enemies) {
    // There are two places for rewards; one without a reward is hidden and gets no data.
    for (const [place, cell] of [this.m_item_Reward0, this.m_item_Reward1].entries()) {
      cell.visible = place < rewardArr.length;
      if (cell.visible) cell.dataChanged(place, rewardCell(rewardArr[place], false));
    }
    this.m_txt_Times.text = getLang(Lang.searchesUsed, used);
    this.m_txt_Cost.text = this.spyCost = seniorSpyCost;
    // The spy rests after each full round: with a maxCount of 5 he rests at 5 and 10 searches, not
    // at 7. The test for 0 is needed because 0 % 5 is 0 as well.
    const rest = used > 0 && used % maxCount === 0 ? addSeconds(lastTime, cd) : 0;
    // Comes before the countdown, whose end callback brings the price back. The other way round,
    // an end reported at once would be undone.
    this.showResting(true);
    countDown(
      this.m_txt_CD,
      rest,
      (ms) => getLang(Lang.scoutRests, getTimeStr(ms)),
      () => this.showResting(false),
    );

    if (this.isRenewed) this.fading.show(enemyList);
    else this.m_list_Role.array = enemyList;
    this.isRenewed = false;
    // Whoever taps on has not seen these enemies yet, nor the next price. Lists also come while the page is hidden.
    if (this.staged && this.visible) dialogs.coverBusyFinger();
  }

  private showResting(isResting: boolean): void {
    this.m_txt_CD.visible = isResting;
    this.m_grp_Cost.visible = !isResting;
  }

  getCostDiamond(): number {
    return this.spyCost;
  }
  getCostScore(): number {
    return 0;
  }

  /** The spy's price comes with the list. */
  onClickSecretAgentAll(): void {
    // A list on its way may bring another price, so taps wait for it.
    if (isUnderWay(cmdID.getEnemyList)) return;
    exeCmd(cmdID.refreshAllEnemy, undefined, this);
  }

  on_cmd_pkOut_refreshAllEnemy(answer: AnswerTo<'cmd_pkOut_refreshAllEnemy'>): void {
    // A failed refresh leaves the flag false, and the next list then replaces the rows without
    // fading.
    this.isRenewed = answer.errorId === undefined;
  }

  onClickRank(): void {
    Scene.loadView(screens.PKRank.url, screens.PKRank.info);
  }
}
