/*
 * Compares the inherited piece or ordinary gear on one part of the hero with the next inherited
 * piece, and offers to compose or upgrade it. Opening asks the model for a part, and the answer
 * arrives in `cp_equipInherit`, which fills both sides, the buttons and the cost. That step is
 * kept, because the taps take their ids from it and a return to the screen asks again for its
 * part. Command answers only play an animation; the figures change when a new step comes.
 */
import { callHook } from '../../core/bridge/platform';
import type { Answer } from '../../core/model/answers';
import { exeCmd, getEntityInfo, getEntityPoint } from '../../core/model/commands';
import { color } from '../../defs/consts/colors';
import { CommonState } from '../../defs/consts/states';
import * as Lang from '../../defs/lang';
import { cmdID, prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import { screens } from '../../defs/screens/screens';
import type { Row } from '../../defs/tables/access';
import type { Pairs } from '../../defs/tables/cells';
import {
  t_item_iconId,
  t_item_id,
  t_item_level,
  t_item_magicLvl,
  t_itemEquip_fixProp,
  t_itemEquip_isUp,
  t_itemEquip_propertys,
} from '../../defs/tables/columns';
import { isPercentProp } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import { ItemData } from '../../rules/item/ItemData';
import { itemName } from '../../rules/text/cellText';
import type { InheritStep } from '../../model/inherit/inheritedGear';
import { EquipInheritUI } from '../../ui/zel';
import { playAniAndHide } from '../../widgets/anim/playAniAndHide';
import { hangDots } from '../../widgets/controls/redDots';
import { pieceLevel } from '../../widgets/item/pieceCell';
import { showNeed } from '../../widgets/text/needs';
import { propertyRow, showRows } from '../../widgets/text/textRows';
import { pieceOnStage } from '../forge/pieceOnStage';

/**
 * The first three are looked up colours, while `enough` stays a key, as `showNeed` is given it.
 */
const Ink = { name: color[354], now: color[301], next: color[102], enough: 303 };
const FONT_SIZE = 24;
const ROW_GAP = 18;

interface Shown {
  itemCfg: Row<'t_item'> | undefined;
  equipCfg: Row<'t_itemEquip'> | undefined;
  score: number | undefined;
  /** What an ordinary piece has beyond its template. */
  extra?: unknown;
}

/** One part of the selected hero: what he wears there beside the inherited piece that he can have next. */
export class EquipInherit extends EquipInheritUI {
  static url = screens.EquipInherit.url;
  static info = screens.EquipInherit.info;

  /**
   * The latest step, undefined until the first answer; until then taps send no command.
   */
  private m_data: InheritStep | undefined;
  /** How far from the middle each side stands when there are two. */
  private readonly m_aside = this.m_grp_Next.centerX;
  /** How far the middle of its cell is from its own. */
  private readonly m_cellAt = this.m_item_Next.centerX - this.m_aside;

  override onAwake(): void {
    hangDots(this, { rd_inheritCompose: this.m_btn_Inherit, rd_inheritUpgrade: this.m_btn_Upgrade });
    this.watch('heroManagerEntity', prop_HeroManagerEntity);
  }

  override onOpened(part: number): void {
    getEntityInfo('heroManagerEntity', 'cp_equipInherit', { part });
  }

  /** The player may have gone for more essence. */
  override onEnable(): void {
    // Before the first answer there is no part to ask for again, and `onOpened` has already asked.
    if (this.m_data) this.onOpened(this.m_data.part);
  }
  override onRefresh(): void {
    super.onRefresh();
    this.onEnable();
  }

  set cp_equipInherit(step: InheritStep) {
    const { part, state, itemCfg, equipCfg, score, nextItemCfg: next } = step;
    this.m_data = step;
    // Two sides stand at equal distances left and right of the middle; a single one moves into the
    // middle and needs no arrow.
    const aside = itemCfg && next ? this.m_aside : 0;
    this.m_img_Arrow.visible = aside > 0;
    this.showSide('Cur', -aside, { itemCfg, equipCfg, score, extra: step.equipData?.[1] });
    this.showSide('Next', aside, { itemCfg: next, equipCfg: step.nextEquipCfg, score: step.nextScore });
    // The next piece gives name and picture, and the worn one does so only when nothing follows.
    const named = next ?? itemCfg ?? undefined;
    this.m_txt_Name.text = itemName(named ?? {});
    this.m_img_Piece.skin = pieceOnStage(named?.[t_item_iconId]);

    const isStuck = state === CommonState.eq_inherit_cantUp;
    // The same state covers two cases: with a next piece the hero's level is too low, without one
    // the end is reached.
    const isTop = isStuck && !next;
    this.m_btn_Inherit.visible = state === CommonState.eq_inherit_compose;
    this.m_btn_Upgrade.visible = state === CommonState.eq_inherit_up;
    this.m_txt_Limit.visible = isStuck && !isTop;
    this.m_txt_Max.visible = isTop;
    this.m_grp_Cost.visible = !isTop;
    // Limit and cost below are read from the next piece and its needs.
    if (!next) return;
    const { [t_item_magicLvl]: magic, [t_item_level]: level } = next;
    this.m_txt_Limit.text = getLang(
      Lang.needsLevel,
      magic ? getLang(Lang.inheritMagicLevel, magic) : getLang(Lang.inheritLevel, level),
    );
    // Only the first needed item is shown, so a step with a next piece must bring at least one.
    const [need] = Object.values(step.needItems.items!);
    this.m_item_Cost.dataChanged(null, new ItemData(need.itemCfg));
    this.m_txt_CostName.text = `${itemName(need.itemCfg)}：`;
    showNeed(this.m_txt_AllNum, this.m_txt_NeedNum, need, Ink.enough);
    getEntityPoint(['rd_inheritGrpup1'], [{ part }]);
  }

  private showSide(
    side: 'Cur' | 'Next',
    centerX: number,
    { itemCfg, equipCfg, score = 0, extra }: Shown,
  ): void {
    const [cell, box] = [this[`m_item_${side}`], this[`m_grp_${side}`]];
    cell.visible = box.visible = itemCfg !== undefined;
    // An empty side is already hidden, so its old content may stay.
    if (!itemCfg || !equipCfg) return;
    box.centerX = centerX;
    // The cell is no child of the box and has to keep its own offset from it.
    cell.centerX = centerX + this.m_cellAt;
    cell.dataChanged(null, new ItemData(itemCfg));
    this[`m_txt_${side}Lv`].text = pieceLevel(itemCfg);
    this[`m_txt_${side}Eva`].text = score;
    // Upgraded pieces have their extras in the template, ordinary ones bring them along; the next
    // side passes none.
    const extras = ((equipCfg[t_itemEquip_isUp] ? equipCfg[t_itemEquip_fixProp] : extra) ?? []) as Pairs;
    const size = callHook('fixed_InheritFontSize')?.value ?? FONT_SIZE;
    const rows = (equipCfg[t_itemEquip_propertys] ?? []).map(([id, base]) => {
      // A base of 100 with an extra of 20 for the same property shows 120; percentages stay at
      // their base.
      const more = isPercentProp(id) ? 0 : (extras.find(([one]) => one === id)?.[1] ?? 0);
      return propertyRow(id, base + more, [Ink.name, side === 'Cur' ? Ink.now : Ink.next], size);
    });
    showRows(this[`m_grp_${side}Prop`], 'paper', rows, ROW_GAP);
  }

  onClickInherit(): void {
    const { part = 0, nextItemCfg } = this.m_data ?? {};
    // Composing names the item to be made, whereas upgrading names the piece that is already
    // owned.
    if (nextItemCfg) exeCmd(cmdID.inheritedEquipCompose, { part, itemId: nextItemCfg[t_item_id] }, this);
  }

  onClickUpgrade(): void {
    const { part = 0, equipId } = this.m_data ?? {};
    if (equipId) exeCmd(cmdID.inheritedEquipUpgrade, { part, equipId }, this);
  }

  on_cmd_heroManager_inheritedEquipCompose({ errorId }: Answer): void {
    // After a failure the screen stays as it is.
    if (errorId) return;
    playAniAndHide(this.m_ani_cur);
  }

  on_cmd_heroManager_inheritedEquipUpgrade(answer: Answer): void {
    this.on_cmd_heroManager_inheritedEquipCompose(answer);
  }
}
