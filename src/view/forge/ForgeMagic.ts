/*
 * Shows the enchantment of one slot, its next level and the risk of an attempt, and sends that
 * attempt. dataChanged keeps the part, the readiness and the protection item, and has to store the
 * protection before showRisk draws it. The tick box and the magic button both go through
 * lacksProtection, which also raises the way to gain what is missing. The answer picks the
 * effects; new levels are drawn when dataChanged gets a fresh detail.
 */
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { screens } from '../../defs/screens/screens';
import type { Row } from '../../defs/tables/access';
import {
  t_item_id,
  t_itemEquipEnchant_avertDrop,
  t_itemEquipEnchant_failLvl,
  t_itemEquipEnchant_safeLvl,
  t_itemEquipEnchant_successRate,
} from '../../defs/tables/columns';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { isPercentProp } from '../../defs/util/display';
import type { NeedItem } from '../../defs/util/items';
import { getLang } from '../../defs/util/lang';
import type { EquipEnchant } from '../../model/forge/enchanting';
import { ForgeMagicUI } from '../../ui/zel';
import { costPicture } from '../../widgets/controls/costLine';
import { hangDots } from '../../widgets/controls/redDots';
import { showStep } from '../../widgets/controls/upgradePage';
import { raiseGainWay } from '../../rules/item/raiseGainWay';
import { get_t_itemEquipEnchant_equipProp } from '../../rules/equipment';
import { itemName } from '../../rules/text/cellText';
import { showNeed } from '../../widgets/text/needs';
import { propName } from '../../rules/text/properties';
import { Outcome, showLvlUpAni, showOutcome } from './effects';

/**
 * Percent properties are divided by 100 and carry no plus sign: a value of 250 gives 2.5% for them
 * and +250 for a plain property.
 */
const gain = ([property, value]: readonly number[]): string =>
  isPercentProp(property) ? `${value / 100}%` : `+${value}`;

/** Enchants a slot. An attempt can fail, and may then cost levels. */
export class ForgeMagic extends ForgeMagicUI {
  static url = screens.ForgeMagic.url;

  private m_part = 0;
  /** Nothing else is in the way of the next attempt. */
  private m_isReady = false;
  /** What keeps the level when the next attempt fails. */
  private m_protection: NeedItem | undefined;

  private get gains() {
    return [
      [this.m_txt_CurPro0, this.m_img_Arrow0, this.m_txt_NextPro0],
      [this.m_txt_CurPro1, this.m_img_Arrow1, this.m_txt_NextPro1],
      [this.m_txt_CurPro2, this.m_img_Arrow2, this.m_txt_NextPro2],
    ] as const;
  }

  override onAwake(): void {
    hangDots(this, { rd_equipEnchant: this.m_btn_Magic });
  }

  dataChanged(enchant: EquipEnchant): void {
    const { part, enchantLvl, curCfg, nextCfg, isMax, enchantState, needItems, noFailItems } = enchant;
    this.m_part = part;
    this.m_isReady = enchantState.success;
    this.m_txt_MagicLv.text = getLang(Lang.enchantLevel, enchantLvl);
    this.showGains(part, curCfg, nextCfg);
    showStep(this, isMax ? null : needItems);
    // This follows showStep, so that for a slot barred by its level the hint takes the place of a
    // cost that showStep may have put up.
    const isBarred = enchantState.code === id_c_msgCode.needEqLvlEnchant;
    this.m_grp_Need.visible = isBarred;
    if (isBarred) {
      this.m_grp_Cost.visible = false;
      // The bar comes with codeData, whose first entry is the level put into the text.
      this.m_txt_Need.text = getLang(Lang.enchantNeedsLevel, enchantState.codeData![0]);
    }
    // The first item alone serves as protection. Without items the list is empty and the field
    // becomes undefined, which also clears the protection of the slot shown before.
    [this.m_protection] = Object.values(noFailItems.items ?? {});
    this.showRisk(isMax ? null : curCfg);
    this.m_btn_Magic.disabled = isMax;
  }

  /**
   * Entry i of the current level and entry i of the next share line i, so both lists must have
   * their properties in the same order. With two properties the third line stays blank. A null for
   * now empties the current texts but still shows what the next level brings, and a null for next
   * hides the arrows.
   */
  private showGains(part: number, now: Row<'t_itemEquipEnchant'> | null, next: typeof now): void {
    const values = now ? get_t_itemEquipEnchant_equipProp(now, part) : [];
    const better = next ? get_t_itemEquipEnchant_equipProp(next, part) : [];
    this.gains.forEach(([label, arrow, nextLabel], i) => {
      label.text = values[i] ? propName(values[i][0]) + gain(values[i]) : '';
      arrow.visible = nextLabel.visible = !!better[i];
      if (better[i]) nextLabel.text = gain(better[i]);
    });
  }

  /** The chance, and what a failure costs; nothing at the highest level. */
  private showRisk(row: Row<'t_itemEquipEnchant'> | null): void {
    // The non-null marks on row below rest on this line: a null row gives 0, so canFall is false
    // and the method returns before it reaches them.
    const canFall = (row?.[t_itemEquipEnchant_avertDrop] ?? 0) > 0;
    this.m_txt_Rate.visible = !!row;
    // The rate is divided by 100 for the text, so 7500 reads as 75; a null row gives 0 in a label
    // that is hidden anyway.
    this.m_txt_Rate.text = getLang(Lang.successChance, (row?.[t_itemEquipEnchant_successRate] ?? 0) / 100);
    this.m_txt_NoFall.visible = !!row && !canFall;
    this.m_grp_FallInfo.visible = this.m_grp_Prevent.visible = canFall;
    if (!canFall) return;
    this.m_txt_FallLv.text = getLang(Lang.enchantFallsTo, row![t_itemEquipEnchant_failLvl] ?? 0);
    this.m_txt_SafeLv.text = getLang(Lang.enchantNeverBelow, row![t_itemEquipEnchant_safeLvl] ?? 0);
    const protection = this.m_protection;
    if (!protection) return;
    this.m_img_PreventCost.skin = costPicture(protection);
    this.m_txt_PreventName.text = itemName(protection.itemCfg);
    showNeed(this.m_txt_PreventAll, undefined, protection);
    this.m_txt_PreventNeed.text = protection.needNum;
  }

  /**
   * A tick that cannot be paid is taken back at once, after the way to gain the item has been
   * raised.
   */
  onSelectPrevent(): void {
    if (this.lacksProtection()) this.m_ckb_Prevent.selected = false;
  }

  /** Shows where to gain the protection that the player wants and cannot pay. */
  private lacksProtection(): boolean {
    const { m_ckb_Prevent: box, m_protection: protection } = this;
    // Having exactly the needed number is enough: 3 of 3 passes and 2 of 3 is lacking. An unticked
    // box or a level without protection is never lacking, so the attempt goes on.
    if (!box.selected || !protection || protection.num >= protection.needNum) return false;
    raiseGainWay(protection.itemCfg[t_item_id]);
    return true;
  }

  /**
   * Missing protection holds the attempt back only when nothing else is in the way; otherwise the
   * command goes out as it stands.
   */
  onClickMagic(): void {
    // The box keeps its tick, or the next tap would enchant unprotected.
    if (this.m_isReady && this.lacksProtection()) return;
    exeCmd(cmdID.equipEnchant, { part: this.m_part, isProtect: this.m_ckb_Prevent.selected ? 1 : 0 }, this);
  }

  on_cmd_heroManager_equipEnchant(answer: AnswerTo<'cmd_heroManager_equipEnchant'>): void {
    if (answer.errorId !== undefined) return;
    showLvlUpAni();
    // The two flags are read by position, raised before dropped. A missing array leaves both
    // undefined, which counts as a failure without a loss.
    const [isRaised, isDropped] = (answer[dsConsts.ExUserData.strengthArr] ?? []) as readonly boolean[];
    showOutcome(isRaised ? Outcome.success : Outcome.failure);
    // A failure that costs levels shows two outcomes, the failure and then the loss; one that
    // keeps the level shows the first alone.
    if (!isRaised && isDropped) showOutcome(Outcome.loss);
  }

  onClickGo(): void {
    const { url, info } = screens.RoleMain;
    Scene.loadView(url, info, { tipPart: this.m_part });
  }
}
