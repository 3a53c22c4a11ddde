/*
 * Shows the worn contract of the hero and decides which ways to raise it are on offer. Each new
 * value from the model is kept for the buttons and sets the facts, the price and the state of the
 * controls. A level is bought from this page by a command, while stars and replacement open
 * dialogs of their own.
 */
import { Game } from '../../core/app/Game';
import type { Answer } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { CommonState } from '../../defs/consts/states';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { Raise, type WornContract } from '../../model/contract/contracts';
import { RoleContractUI } from '../../ui/zel';
import { showUpAni } from '../../widgets/anim/showUpAni';
import { showCost } from '../../widgets/controls/costLine';
import { hangDots } from '../../widgets/controls/redDots';
import { heroPage } from '../hero/heroPage';
import { showContract } from './contractFacts';

const COST_SIZE = 60;

/** The contract of the selected hero, which rises by levels and stars. */
export class RoleContract extends heroPage(RoleContractUI, {
  values: ['cp_roleContractInfo'],
  dots: 'rd_heroContract',
}) {
  static url = screens.RoleContract.url;
  static info = screens.RoleContract.info;

  private m_data: WornContract | undefined;
  /**
   * The place of the button is read before centring can move it, so that it can be put back.
   */
  private readonly m_starButtonX = this.m_btn_UpStar.x;

  override onAwake(): void {
    super.onAwake();
    hangDots(this, {
      rd_contractReplace: this.m_grp_Replace,
      rd_contractUpStar: this.m_btn_UpStar,
      rd_contractUpgrade: this.m_btn_Upgrade,
    });
  }

  set cp_roleContractInfo(contract: WornContract) {
    const { state, isMax, upStar, needItems = {} } = contract;
    this.m_data = contract;
    showContract(this, contract, [352, 103, 103]);
    this.m_grp_Replace.visible = state !== CommonState.equip_null;

    // The price line has room for one item, so the first one needed is shown. Without any, the
    // line keeps its old content.
    const need = Object.values(needItems).at(0);
    if (need) showCost(this.m_img_CostItem, this.m_txt_AllItem, this.m_txt_CostItem, need, COST_SIZE);
    this.m_grp_Cost.visible = this.m_btn_Upgrade.visible = !isMax;
    // With isMax set, upStar chooses between two notices: if a star can still be added, the level
    // is merely at its limit; if not, the contract has reached its end.
    this.m_txt_LvlLimit.visible = this.m_txt_Max.visible = isMax && upStar;
    this.m_txt_LvlMax.visible = isMax && !upStar;

    const { m_btn_UpStar: button } = this;
    button.visible = upStar || !isMax;
    // The grey button still takes clicks, and onClickUpStar then answers with a message instead of
    // the dialog.
    button.gray = !upStar;
    // Once levels are at their limit the upgrade button is gone, so this one moves to the middle.
    // NaN ends the centring, and x must be set again after it.
    button.centerX = isMax ? 0 : Number.NaN;
    if (!isMax) button.x = this.m_starButtonX;
    this.askForDots('rd_contractGroup1');
  }

  onClickReplace(): void {
    Scene.loadDialog(screens.ContractChoose.url);
  }

  onClickUpStar(): void {
    if (this.m_data?.upStar) Scene.loadDialog(screens.ContractUpStar.url);
    else Game.instance.msgBox(getLang(Lang.contractStarsAtTop));
  }

  onClickUpgrade(): void {
    if (this.m_data) exeCmd(cmdID.contractUpgrade, { part: this.m_data.part, type: Raise.level }, this);
  }

  on_cmd_heroManager_contractUpgrade({ errorId }: Answer): void {
    if (!errorId) showUpAni(4, [320, 856], 310);
  }
}
