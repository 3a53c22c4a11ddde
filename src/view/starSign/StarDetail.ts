/*
 * Shows one signed star sign on three tabs and raises it, by single steps or in an automatic run.
 * The page getter decides what onRefresh asks for, and the cp_ setters draw the replies. An
 * automatic run is a loop: sendUpCmd sends the upgrade, its answer sets a timer, and the timer
 * calls sendUpCmd again. The run goes through setAutoState for both start and stop, which keeps
 * the flag, the buttons and the timer in step.
 */
import { clock } from '../../platform/clock/Clock';
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, getEntityInfo, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { CONSTELLATIONS } from '../../defs/consts/constellations';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { spItemIdKey as item } from '../../defs/enums/items';
import * as Lang from '../../defs/lang';
import { cmdID, prop_HeartStuntEntity } from '../../defs/models/heartStuntEntity';
import { screens } from '../../defs/screens/screens';
import {
  c_heartStuntLvl_addProperty,
  c_heartStuntLvl_cosGenqi,
  c_heartStuntLvl_cosGold,
} from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { raiseGainWay } from '../../rules/item/raiseGainWay';
import { getPropHtmlString, propName } from '../../rules/text/properties';
import { StarDetailUI } from '../../ui/zel';
import { showUpAni } from '../../widgets/anim/showUpAni';
import { hangDots } from '../../widgets/controls/redDots';
import { tellReady } from '../../widgets/controls/tellReady';
import { styleText } from '../../widgets/text/styleText';
import type { StarTray } from '../starSoul/StarTray';
import { getLayerStr } from './getLayerStr';

type Sign = Value<'heartStuntEntity', 'cp_starInfo'>;

/**
 * These numbers are at once tab indexes and pages of the stack, and TAB_DOTS follows the same
 * order. A change to one has to be made in all three.
 */
const Page = { lighting: 0, properties: 1, tray: 2 };
const TAB_DOTS = ['rd_starLight', undefined, 'rd_starTray'];
const SKILL_ICON = 43;
/** From the middle of a star's glow to its corner. */
const GLOW = 28;
const AUTO_PAUSE = 1000;

/** One signed star sign: its stars, what they give, and its tray. */
export class StarDetail extends StarDetailUI {
  static url = screens.StarDetail.url;
  static info = screens.StarDetail.info;

  private m_starIndex = 0;
  /**
   * The layer shown last, kept so that cp_starInfo can notice when an upgrade has reached a new
   * one.
   */
  private m_layerNum = 1;
  private m_isAuto = false;
  private m_starInfo: Sign | undefined = undefined;

  override onAwake(): void {
    const [rd_starLight, , rd_starTray] = this.m_tab_Star.children;
    // The filter turns down the dot that belongs to the open tab. The properties tab has no dot,
    // so while it is open the filter passes all names.
    hangDots(
      this,
      { rd_starLight, rd_starTray, rd_starUpgrade: this.m_btn_Add },
      (name) => name !== TAB_DOTS[this.page],
    );
    styleText(3, this.m_div_Left, this.m_div_Right);
    this.m_img_Skill.skin = getResPath(ResType.rt_skillIcon, SKILL_ICON);
    this.watch('heartStuntEntity', prop_HeartStuntEntity);
  }

  override onEnable(): void {
    tellReady(this);
  }

  override onDisable(): void {
    this.setAutoState(false);
  }

  override onOpened({ id, index }: { id: number; index: number }): void {
    this.m_starIndex = index;
    this.m_img_Bg.skin = getResPath(ResType.rt_commRes, `heart_bg_${id}`, ResFolder.ui_bg);
    // The table gives the middle of each star, while moveTo places the corner of its glow, so a
    // star at 100, 200 goes to 72, 172. An id without a constellation leaves the points where they
    // are.
    for (const [i, [x, y]] of (CONSTELLATIONS[id] ?? []).entries()) {
      this.m_grp_AniPoint.children[i].moveTo(x - GLOW, y - GLOW);
    }
    this.onSelectStar();
  }

  private get page(): number {
    // A tab index below zero counts as the lighting page.
    return Math.max(Page.lighting, this.m_tab_Star.selectedIndex);
  }

  onSelectStar(): void {
    // Changing the tab ends an automatic run, and so does disabling the view.
    this.setAutoState(false);
    this.onRefresh();
  }

  override onRefresh(): void {
    const { page, m_starIndex: starIndex } = this;
    if (page === Page.lighting) getEntityInfo('heartStuntEntity', 'cp_starInfo', { starIndex });
    if (page === Page.tray) getEntityInfo('heartStuntEntity', 'cp_starSoulInfo', { starIndex });
    this.m_grp_Constellation.visible = page !== Page.tray;
    this.m_stk_Star.selectedIndex = page;
    getEntityPoint(['rd_starGroup1'], [{ starIndex }]);
  }

  set cp_starSoulInfo(tray: Value<'heartStuntEntity', 'cp_starSoulInfo'>) {
    (this.m_stk_Star.pageAt(Page.tray) as StarTray).dataChanged(tray);
  }

  /**
   * Takes the new state of the sign and redraws the lighting and properties pages. The order
   * matters: setAutoState reads m_starInfo, so that is stored first, and the layer is compared
   * with m_layerNum before the latter is overwritten.
   */
  set cp_starInfo(sign: Sign) {
    const { stuntArr, propArr, skillDes } = sign;
    const [, layer, point] = stuntArr;
    this.m_starInfo = sign;
    this.m_txt_Layer.text = getLayerStr(layer);
    // The point counts lit stars from the first child on: with 4 points, children 0 to 3 are
    // visible.
    for (const [i, star] of this.m_grp_AniPoint.children.entries()) star.visible = i < point;
    this.showNextStar(sign);
    // An automatic run lasts within one layer. If it began on layer 3 and the new data says 4, the
    // run stops here and the player has to start it again.
    this.setAutoState(this.m_isAuto && layer === this.m_layerNum);
    this.m_layerNum = layer;
    this.m_div_Left.innerHTML = getPropHtmlString(propArr.slice(0, 4), true);
    this.m_div_Right.innerHTML = getPropHtmlString(propArr.slice(4), true);
    this.m_txt_AddSkil.text = getLang(Lang.starSkillTitle, getLayerStr(layer));
    this.m_txt_SkillDes.text = skillDes;
    const about = { starIndex: this.m_starIndex };
    getEntityPoint(['rd_starUpgrade', 'rd_starGroup1'], [about, about]);
  }

  private showNextStar({ curCfg, nextCfg, haveMoney }: Sign): void {
    // The gain comes from the next step, but the costs below come from the current one. At the top
    // there is no next step: the gain falls back to zero and the groups around it give way to the
    // maximum note.
    const [property = 0, gain = 0] = nextCfg?.[c_heartStuntLvl_addProperty] ?? [];
    this.m_grp_Info.visible = this.m_grp_Res0.visible = this.m_grp_Res1.visible = !!nextCfg;
    this.m_grp_Res2.visible = this.m_grp_Res3.visible = !!nextCfg;
    this.m_txt_Max.visible = !nextCfg;
    this.m_txt_PropName.text = propName(property);
    this.m_txt_PropValue.text = `+${gain}`;
    this.m_txt_PowerCost.text = curCfg[c_heartStuntLvl_cosGenqi] ?? 0;
    this.m_txt_GoldCost.text = curCfg[c_heartStuntLvl_cosGold] ?? 0;
    this.m_txt_PowerHave.text = haveMoney.electric;
    this.m_txt_GoldHave.text = haveMoney.gold;
  }

  /**
   * Starts or stops the automatic run. A start is refused while no next step is known, either
   * because the data has not come yet or because the sign is at its top; in both cases the three
   * buttons are hidden.
   */
  private setAutoState(isAuto: boolean): void {
    const canRise = !!this.m_starInfo?.nextCfg;
    this.m_isAuto = isAuto && canRise;
    this.m_btn_Add.visible = this.m_btn_Auto.visible = canRise && !isAuto;
    this.m_btn_Stop.visible = this.m_isAuto;
    // Drops an upgrade still waiting on the timer, which would otherwise be sent after the run was
    // stopped.
    if (!this.m_isAuto) clock.timers.clear(this, this.sendUpCmd);
  }

  onClickAdd(): void {
    this.sendUpCmd();
  }
  onClickAuto(): void {
    this.setAutoState(true);
    this.sendUpCmd();
  }
  onClickStop(): void {
    this.setAutoState(false);
  }

  private sendUpCmd(): void {
    if (!this.m_starInfo) return;
    const { curCfg, haveMoney } = this.m_starInfo;
    // Genuine qi is tested first and decides which item is offered: with both too low, the player
    // is led to qi, and to gold just when qi suffices. Missing costs count as 0.
    const lacksDust = (curCfg[c_heartStuntLvl_cosGenqi] ?? 0) > haveMoney.electric;
    if (lacksDust || (curCfg[c_heartStuntLvl_cosGold] ?? 0) > haveMoney.gold) {
      this.setAutoState(false);
      raiseGainWay(lacksDust ? item.genuineQi : item.gold);
    } else {
      exeCmd(cmdID.upgradeStar, { starIndex: this.m_starIndex }, this);
    }
  }

  on_cmd_heartStunt_upgradeStar(answer: AnswerTo<'cmd_heartStunt_upgradeStar'>): void {
    // An error ends the run, while an upgrade that was carried out without success just shows the
    // other animation and lets the run go on.
    if (answer.errorId !== undefined) {
      this.setAutoState(false);
      return;
    }
    showUpAni(answer.isSuccess ? 1 : 2, [320, 904], 440);
    // One timer is set per answer, so the next command waits for the previous one. The pause also
    // gives cp_starInfo time to bring the new costs, which sendUpCmd reads when it fires.
    if (this.m_isAuto) clock.timers.once(AUTO_PAUSE, this, this.sendUpCmd);
  }
}
