/*
 * Runs three pages, for the arms, for choosing affixes and for breaking them, with one row of arms
 * shared by the first two. Opening either of these asks for the list; its setter chooses the arms
 * again, which asks for their info, and that setter draws stage, values and buttons. Answers may
 * come after the player has moved on, so the setters of page data check the page first. An affix
 * edit leads back to the arms page, where the values count up from those shown last.
 */
import { stopTweens, tween } from '../../platform/clock/Tween';
import { Game } from '../../core/app/Game';
import type { Answer } from '../../core/model/answers';
import { exeCmd, getEntityInfo, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { quietly } from '../../core/screen/binding';
import { Scene } from '../../core/screen/Scene';
import { GameEvent } from '../../defs/enums/app';
import * as Lang from '../../defs/lang';
import { cmdID, prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import { screens } from '../../defs/screens/screens';
import { t_magicKingLvl_limit, t_magicKingLvl_needExp } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { lacking, type Need } from '../../rules/item/costs';
import { raiseGainWay } from '../../rules/item/raiseGainWay';
import { itemName } from '../../rules/text/cellText';
import type { OwnArms } from '../../model/devilArms/armsGrowth';
import { type DevilArm, energyOf } from '../../model/devilArms/worn';
import { DevilArmsUI } from '../../ui/zel';
import { playAniAndHide } from '../../widgets/anim/playAniAndHide';
import { showUpAni } from '../../widgets/anim/showUpAni';
import { costPicture } from '../../widgets/controls/costLine';
import { hangDots } from '../../widgets/controls/redDots';
import { markRows } from '../../widgets/controls/rows';
import { showNeedText } from '../../widgets/text/needs';
import { AffixBreak } from './AffixBreak';
import { AffixEdite } from './AffixEdite';
import { ArmsStage } from './ArmsStage';
import { CountUp } from './CountUp';

/**
 * These are places in the tab row as well as in the page stack, since onSelectDevil sets both from
 * one number.
 */
const Page = { arms: 0, edit: 1, break: 2 } as const;
const MOST_ROWS = 10;
const UNLOCK_FRAME_MS = 100;
const FADE_MS = 1000;

/** The devil arms of the player's heroes: they are deformed and fed here, and get their affixes. */
export class DevilArms extends DevilArmsUI {
  static url = screens.DevilArms.url;
  static info = screens.DevilArms.info;

  /**
   * Both helpers take controls of this page as its fields are set up, so the base class must have
   * created the controls by then.
   */
  private readonly m_stage = new ArmsStage(this, MOST_ROWS);
  private readonly m_energyCount = new CountUp(this.m_txt_EnergyNum, this.m_img_EnergyBg);
  /**
   * The arms that the commands of this page act on; set only when a choice in the row was
   * accepted.
   */
  private m_armsId = 0;
  /**
   * The cost of the next step as the buttons last showed it, which canPay checks. It is undefined
   * where nothing is to be paid.
   */
  private m_need: Need | undefined;
  /** What was shown last, from which the values count up after the affixes have changed. */
  private m_values = new Map<number, number>();
  private m_energy = 0;
  /**
   * Set by an affix edit and used up by the first info whose values differ from those shown.
   */
  private m_isFlash = false;

  override onAwake(): void {
    const [armsTab, editTab] = this.m_tab_Devil.children;
    // The test at the end is false for the tab of the open page: on page 0 for rd_devilArms, on
    // page 1 for rd_devilAffixEdit. On page 2 the lookup finds nothing, so it is true for each
    // name.
    hangDots(
      this,
      {
        rd_devilArms: armsTab,
        rd_devilAffixEdit: editTab,
        rd_devilAffixExtend: { parent: this.m_btn_AddAffix, pos: [20, -10], scale: 0.8 },
        rd_devilDeformed: this.m_btn_Deformed,
        rd_devilUpOne: this.m_btn_UpOne,
        rd_devilUpAll: this.m_btn_UpAll,
        rd_devilUpGrade: this.m_btn_UpGrade,
      },
      (name) => name !== ['rd_devilArms', 'rd_devilAffixEdit'][this.page],
    );
    this.m_txt_EnergyNum.text = this.m_energy;
    Game.instance.on(GameEvent.evt_editeAffix, this.onAffixEdite, this);
    this.watch('heroManagerEntity', prop_HeroManagerEntity);
  }

  override onEnable(): void {
    // A stack without a chosen page, at an index below 0, opens on the arms; otherwise the page
    // that was open loads its data again.
    this.onSelectDevil(Math.max(Page.arms, this.page));
  }

  override onRefresh(): void {
    super.onRefresh();
    // The edit page is left out because loading it again would hand AffixEdite new data and so
    // throw away ticks that are not yet confirmed.
    if (this.page === Page.arms || this.page === Page.break) this.onSelectDevil(this.page);
  }

  override onDestroy(): void {
    Game.instance.off(GameEvent.evt_editeAffix, this.onAffixEdite, this);
    this.m_energyCount.stop();
    // The picture may still be fading in after a deforming, and that tween must not outlive the
    // page.
    stopTweens(this.m_img_Arm);
  }

  // ---- pages

  private get page(): number {
    return this.m_stk_Devil.selectedIndex;
  }

  onSelectDevil(page: number): void {
    quietly(() => (this.m_tab_Devil.selectedIndex = page));
    this.m_stk_Devil.selectedIndex = page;
    this.m_list_Arms.visible = page !== Page.break;
    // Breaking does not depend on the chosen arms, so it asks for its data directly. The other
    // pages start from the list, whose setter goes on to the chosen arms.
    if (page === Page.break) getEntityInfo('heroManagerEntity', 'cp_affixBreak');
    else getEntityInfo('heroManagerEntity', 'cp_devilArmsList');
    getEntityPoint(['rd_devilGroup1']);
  }

  set cp_affixEdit(edit: Value<'heroManagerEntity', 'cp_affixEdit'>) {
    // Data for a page that is no longer open is dropped; choosing the page again asks for it anew.
    if (this.page === Page.edit) (this.m_stk_Devil.pageAt(Page.edit) as AffixEdite).dataChanged(edit);
  }

  set cp_affixBreak(spare: Value<'heroManagerEntity', 'cp_affixBreak'>) {
    if (this.page === Page.break) (this.m_stk_Devil.pageAt(Page.break) as AffixBreak).dataChanged(spare);
  }

  private onAffixEdite(): void {
    // The flag has to be set before the page changes, since that starts the requests whose answer
    // uses it.
    this.m_isFlash = true;
    this.onSelectDevil(Page.arms);
  }

  // ---- the row of arms

  set cp_devilArmsList(arms: DevilArm[]) {
    this.m_list_Arms.array = arms;
    // Called without a place, so the stage keeps the one it had and the info is fetched again for
    // the new list.
    this.onSelectArms();
    // The same row takes its dots from a different source on each page; both setters below mark
    // the rows in the same way.
    getEntityPoint([this.page === Page.edit ? 'rd_devilAffixList' : 'rd_devilArmsList', 'rd_devilGroup1']);
  }

  set rd_devilArmsList(dots: readonly boolean[]) {
    markRows(this.m_list_Arms, dots);
  }
  set rd_devilAffixList(dots: readonly boolean[]) {
    markRows(this.m_list_Arms, dots);
  }

  onSelectArms(index?: number): void {
    const armsId = this.m_stage.choose(index);
    // The tapped arms are not owned: the former ones stay chosen and nothing is requested.
    if (armsId === undefined) return;
    this.m_armsId = armsId;
    getEntityInfo('heroManagerEntity', 'cp_devilArmsInfo', { armsId });
    if (this.page === Page.edit) getEntityInfo('heroManagerEntity', 'cp_affixEdit', { armsId });
  }

  // ---- the chosen arms

  set cp_devilArmsInfo(info: OwnArms) {
    // The values stay as they were until the page that shows them is back.
    if (this.page !== Page.arms) return;
    // The stage goes first because it may put the plain values into the property list. After
    // showValues it would find the added old values different and overwrite them, and the cells
    // would not count up.
    this.m_stage.show(info);
    this.showValues(info);
    this.showButtons(info);
    getEntityPoint(['rd_devilGroup2'], [{ armsId: this.m_armsId }]);
  }

  /**
   * Compares the new values with those shown last and either counts up to them or writes them.
   * When nothing has changed it leaves the controls alone, so a count still under way runs on.
   */
  private showValues({ armsData, affixProplist }: OwnArms): void {
    const energy = energyOf(armsData[2]);
    // A property that was not shown before counts up from 0.
    const old = (id: number): number => this.m_values.get(id) ?? 0;
    const hasChanged = energy !== this.m_energy || affixProplist.some(([id, value]) => value !== old(id));
    // The flag waits for a real change: an info that still brings the old values does not use it
    // up.
    if (this.m_isFlash && hasChanged) {
      this.m_isFlash = false;
      this.m_energyCount.play(this.m_energy, energy);
      // Each cell cuts the old value off its triple when it reads it. A later redraw therefore
      // does not count again, and the array then reads like the plain pairs that ArmsStage
      // compares it with.
      this.m_list_AffixProp.array = affixProplist.map(([id, value]) => [id, value, old(id)]);
    } else if (hasChanged) {
      // A count under way would go on writing over the new number, so it is stopped first.
      this.m_energyCount.stop();
      this.m_txt_EnergyNum.text = energy;
    }
    this.m_values = new Map(affixProplist);
    this.m_energy = energy;
  }

  private showButtons({ armsLvlCfg: level, changeNeed, lvlUpNeed, affixLimitAdd }: OwnArms): void {
    const slots = level?.[t_magicKingLvl_limit] ?? 0;
    // Without a further grade the next slots equal the present ones, and the tip says that all are
    // open. With 3 slots and [5, 4] the label offers 1 more and the tip names grade 5.
    const [nextGrade, nextSlots] = affixLimitAdd ?? [0, slots];
    // A level that asks for experience is fed by the two Up buttons. One that asks for none but
    // still has a need shows the upgrade button instead.
    const isFed = Boolean(lvlUpNeed && level?.[t_magicKingLvl_needExp]);
    this.m_btn_Deformed.visible = !level;
    this.m_btn_UpOne.visible = this.m_btn_UpAll.visible = isFed;
    this.m_btn_UpGrade.visible = this.m_txt_affixUp.visible = lvlUpNeed !== null && !isFed;
    this.m_txt_affixUp.text = getLang(Lang.moreAffixSlots, nextSlots - slots);
    const ahead =
      nextSlots === slots ? getLang(Lang.allAffixSlotsOpen) : getLang(Lang.nextAffixSlot, nextGrade);
    this.m_txt_Tip.text = level ? ahead : getLang(Lang.deformFirst);

    // Stored before the early return below, so that canPay refuses when there is no need instead
    // of checking that of the arms chosen before. A need for deforming goes before one for
    // levelling, and only the first entry counts.
    const need = (this.m_need = (changeNeed ?? lvlUpNeed)?.[0]);
    this.m_grp_Need.visible = !level || isFed;
    if (!need) return;
    this.m_txt_Res.text = getLang(level ? Lang.upgradeCost : Lang.deformCost);
    this.m_img_Need.skin = costPicture(need);
    this.m_txt_NeedName.text = itemName(need.itemCfg);
    showNeedText(this.m_txt_NeedNum, need, 1);
  }

  /** Leads to the ways to gain what is missing. */
  private canPay(): boolean {
    // With 2 lacking it opens the ways to gain those 2 and returns false, so the caller sends
    // nothing. Without a need it returns false and opens nothing.
    const need = this.m_need;
    if (need && lacking(need) > 0) raiseGainWay(need.id, lacking(need));
    return need !== undefined && lacking(need) === 0;
  }

  onClickDeformed(): void {
    if (this.canPay()) exeCmd(cmdID.devilArmsDeformed, { armsId: this.m_armsId }, this);
  }

  on_cmd_heroManager_devilArmsDeformed({ errorId }: Answer): void {
    if (errorId) return;
    const { m_img_Arm: picture, m_ani_UnLock: light, m_btn_Deformed: button } = this;
    // The picture makes way for the light, and the button is off so that a second tap cannot send
    // the command again meanwhile.
    picture.visible = false;
    button.disabled = true;
    light.interval = UNLOCK_FRAME_MS;
    playAniAndHide(light, () => {
      button.disabled = false;
      // The info that follows the list makes the picture visible again through the stage. At an
      // alpha of 0 it does not pop up at once but fades in over a second.
      picture.alpha = 0;
      getEntityInfo('heroManagerEntity', 'cp_devilArmsList');
      tween(picture, { alpha: 1 }, { ms: FADE_MS });
    });
  }

  onClickUpOne(): void {
    if (this.canPay()) exeCmd(cmdID.devilArmsUp, { armsId: this.m_armsId }, this);
  }
  onClickUpAll(): void {
    if (this.canPay()) exeCmd(cmdID.devilArmsUp2, { armsId: this.m_armsId }, this);
  }
  on_cmd_heroManager_devilArmsUp({ errorId }: Answer): void {
    if (!errorId) showUpAni(1, [320, 500]);
  }
  /**
   * Feeding once and feeding all the way give the same sign of success.
   */
  on_cmd_heroManager_devilArmsUp2(answer: Answer): void {
    this.on_cmd_heroManager_devilArmsUp(answer);
  }

  onClickUpGrade(): void {
    exeCmd(cmdID.devilArmsUpgrade, { armsId: this.m_armsId }, this);
  }
  on_cmd_heroManager_devilArmsUpgrade({ errorId }: Answer): void {
    if (!errorId) playAniAndHide(this.m_ani_Evolution);
  }

  onClickAddAffix(): void {
    Scene.loadDialog(screens.AffixExt.url, false, { armsId: this.m_armsId });
  }
}
