/*
 * Shows what the next level adds to a slot and sends the commands that strengthen this slot or all
 * of them. dataChanged hands in the slot and a record of levels; the record is kept, so that the
 * answer for all slots can tell by comparison which ones rose. The refine button opens ForgeRefine
 * on the same slot.
 */
import type { PlainRecord } from '../../core/base/values';
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { screens } from '../../defs/screens/screens';
import { t_itemEquip_slotStrengthProperty } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import type { EquipStrength } from '../../model/forge/strengthening';
import { ForgeStrengthUI } from '../../ui/zel';
import { hangDots } from '../../widgets/controls/redDots';
import { showGain, showStep } from '../../widgets/controls/upgradePage';
import { getEquipStrengthValue } from '../../rules/equipment';
import { propName } from '../../rules/text/properties';
import { Outcome, showLvlUpAni, showOutcome } from './effects';

type Levels = Readonly<Record<number, number | undefined>>;

/** Strengthens one slot, or all of them as far as the player can pay. */
export class ForgeStrength extends ForgeStrengthUI {
  static url = screens.ForgeStrength.url;

  /** The forge shows which slots have been raised at once. */
  showRaised: (parts: number[]) => void = () => {};
  private m_part = 0;
  /**
   * Levels by part as of the last dataChanged, the base for the comparison in
   * on_cmd_heroManager_equipStrength2.
   */
  private m_oldStrLvlArr: Levels = {};

  override onAwake(): void {
    hangDots(this, { rd_equipStrengthAll: this.m_btn_StrengAll, rd_equipStrengthRefine: this.m_btn_Refine });
  }

  /** Points at the button when the player came to reach a level here. */
  isShowBtnEffect(show = false): void {
    this.m_ani_Btn.visible = show;
  }

  dataChanged(strength: EquipStrength, levels: Levels): void {
    const { part, strengthLvl, isMax, equipCfg, refineCfg, refineLimit, needItems } = strength;
    this.m_part = part;
    this.m_oldStrLvlArr = levels;
    const name = propName(equipCfg?.[t_itemEquip_slotStrengthProperty] ?? 0);
    const value = (level: number): number => getEquipStrengthValue(level, equipCfg, refineCfg);
    // At level 4 this is the value for level 5; at isMax there is no next value to compute.
    const better = isMax ? null : value(strengthLvl + 1);
    showGain(this.m_txt_CurPro, this.m_txt_NextPro, name, value(strengthLvl), better);
    showStep(this, isMax ? null : needItems);
    // With refineLimit at 20, level 19 shows the tip and level 20 the button, never both.
    this.m_btn_Refine.visible = strengthLvl >= refineLimit;
    this.m_txt_RefineTip.visible = !this.m_btn_Refine.visible;
    this.m_txt_RefineTip.text = getLang(Lang.refineFromLevel, refineLimit);
    this.m_btn_Strength.disabled = isMax;
  }

  onClickStrength(): void {
    exeCmd(cmdID.equipStrenght, { part: this.m_part }, this);
  }

  on_cmd_heroManager_equipStrength({ errorId }: AnswerTo<'cmd_heroManager_equipStrength'>): void {
    if (errorId) return;
    showLvlUpAni();
    showOutcome(Outcome.raised);
  }

  onClickStrengthAll(): void {
    exeCmd(cmdID.equipStrenght2, undefined, this);
  }

  /** The new levels are shown only after this answer. */
  on_cmd_heroManager_equipStrength2(answer: AnswerTo<'cmd_heroManager_equipStrength2'>): void {
    if (answer.errorId !== undefined) return;
    const hero = answer.data[dsConsts.ExUserData.heroData] as PlainRecord;
    const levels = hero[dsConsts.HeroEntity.intensifyArr] as readonly number[];
    // Object.entries gives the parts as strings, hence the Number below.
    const old = Object.entries(this.m_oldStrLvlArr);
    // With old levels { 0: 4, 2: 3, 10: 0 } and new ones 5, 9, 3 and, at 10, 1, the parts 0 and 10
    // are reported. Slot 1 is left out because the old record does not hold it, and an old level
    // of undefined never counts as lower.
    this.showRaised(
      old.map(([part]) => Number(part)).filter((part) => levels[part] > this.m_oldStrLvlArr[part]!),
    );
    showLvlUpAni();
  }

  onClickRefine(): void {
    const { url, info } = screens.ForgeRefine;
    // retainHero keeps ForgeRefine from resetting the hero in the menu when it is destroyed.
    Scene.loadView(url, info, { part: this.m_part, retainHero: true });
  }
}
