/*
 * Shows a folding tree of soul kinds and levels, and composes the selected level. A tap on a kind
 * changes m_type and asks for the tree again; its setter settles the selection and passes it to
 * select, which lays out the rows and asks for the materials. A tap on a level goes straight to
 * select. The reply fills both souls and the needed items, and the compose button sends
 * m_selectId.
 */
import type { PointerNotice } from '../../platform/input/PointerNotice';
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, getEntityInfo, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { bindClickEvent } from '../../core/screen/binding';
import { starSoulTypeKey } from '../../defs/enums/heroes';
import { cmdID, prop_HeartStuntEntity } from '../../defs/models/heartStuntEntity';
import { screens } from '../../defs/screens/screens';
import { c_starSoul_id, c_starSoul_propertys } from '../../defs/tables/columns';
import type { Branch } from '../../model/starSign/composing';
import { raiseGainWay } from '../../rules/item/raiseGainWay';
import { getPropHtmlString } from '../../rules/text/properties';
import { StarSoulComposeUI } from '../../ui/zel';
import { showUpAni } from '../../widgets/anim/showUpAni';
import { showItems } from '../../widgets/controls/itemStrip';
import { hangDots } from '../../widgets/controls/redDots';
import { ItemIcon } from '../../widgets/item/ItemIcon';
import { needCell } from '../../widgets/item/needCell';
import { styleText } from '../../widgets/text/styleText';
import { soulCell } from './soulCell';
import { StarSoulCompItem } from './StarSoulCompItem';

const NONE = -1;
const Tree = { top: 3, kind: 53, level: 43 };

/** Makes higher star souls. */
export class StarSoulCompose extends StarSoulComposeUI {
  static url = screens.StarSoulCompose.url;

  /** The unfolded kind, or none. */
  private m_type: number = starSoulTypeKey.xiuLuo;
  /** The kind of the selected soul, also while it is folded. */
  private m_selectType: number = starSoulTypeKey.xiuLuo;
  /**
   * NONE stands for no choice yet, and the next tree with levels then selects its first one.
   */
  private m_selectId = NONE;
  private m_composeList: readonly Branch[] = [];
  /**
   * Rows are kept by position and reused for whatever branch stands there in the next tree.
   */
  private readonly m_rows: StarSoulCompItem[] = [];

  override onAwake(): void {
    hangDots(this, { rd_starSoulCompose: this.m_btn_Compose });
    styleText(8, this.m_div_Left, this.m_div_Right);
    this.m_grp_Need.mouseEnabled = true;
    // One handler serves all needed items: it looks at what was hit and leads to the ways of
    // gaining it. Taps beside an icon, or on one without an item, do nothing.
    bindClickEvent(this.m_grp_Need, this, ({ target }: PointerNotice) => {
      const itemId = target instanceof ItemIcon && target.dataSource?.itemId;
      if (itemId) raiseGainWay(itemId);
    });
    this.watch('heartStuntEntity', prop_HeartStuntEntity);
    this.onRefresh();
  }

  override onRefresh(): void {
    getEntityInfo('heartStuntEntity', 'cp_starSoulComposeList', { starSoulType: this.m_type });
  }

  set cp_starSoulComposeList(tree: Branch[]) {
    this.m_composeList = tree;
    const levels = tree.filter((branch) => !branch.isParent);
    // The highest levels leave the tree once their materials are spent.
    const selected =
      this.m_selectId === NONE
        ? levels[0]
        : (levels.find(({ itemId }) => itemId === this.m_selectId) ?? levels.at(-1));
    this.select(selected?.itemId ?? this.m_selectId);
    getEntityPoint(['rd_starSoulComposeList'], [{ starSoulType: this.m_type }]);
  }

  /**
   * Makes a level the selected one and brings the rows in line with the tree. Rows are created on
   * demand, and those beyond the end of a shorter tree are removed from the array and destroyed.
   */
  private select(itemId: number): void {
    this.m_selectId = itemId;
    for (const row of this.m_rows.splice(this.m_composeList.length)) row.destroy();
    let y = Tree.top;
    for (const branch of this.m_composeList) {
      // The index of a branch has to equal its position in the tree, as it is used both to find
      // the row and to look at the next branch.
      const row = (this.m_rows[branch.index] ??= this.newRow(branch.index));
      row.y = y;
      // Levels get their mark from the id chosen here, on a copy, so the received tree stays
      // unchanged. Kinds keep the mark they came with.
      row.dataChanged(branch.isParent ? branch : { ...branch, isSelect: branch.itemId === itemId });
      // The step depends on the branch that follows, or on the branch itself at the end. A kind,
      // two levels and another kind stand at 3, 46, 89 and 142, and the group becomes 195 high.
      y += (this.m_composeList[branch.index + 1] ?? branch).isParent ? Tree.kind : Tree.level;
    }
    this.m_grp_StarSoul.height = y;
    getEntityInfo('heartStuntEntity', 'cp_getCurComposeInfo', { itemId });
  }

  private newRow(index: number): StarSoulCompItem {
    const row = this.m_grp_StarSoul.add(new StarSoulCompItem());
    row.mouseEnabled = true;
    // The branch is looked up at the moment of the tap, because the row outlives the tree it was
    // made for.
    bindClickEvent(row, this, () => this.tapBranch(this.m_composeList[index]));
    return row;
  }

  private tapBranch(branch: Branch): void {
    if (!branch.isParent) {
      this.select(branch.itemId);
      return;
    }
    // A tap on the unfolded kind folds it, and a tap on another unfolds that one instead. The
    // selection is forgotten just when the kind differs, so folding and unfolding the same kind
    // returns to the same level.
    this.m_type = branch.type === this.m_type ? NONE : branch.type;
    if (branch.type !== this.m_selectType) this.m_selectId = NONE;
    this.m_selectType = branch.type;
    this.onRefresh();
  }

  set rd_starSoulComposeList(dots: readonly boolean[]) {
    // Goes through the rows and not the dots, so a row without a value is put out.
    for (const [i, row] of this.m_rows.entries()) row.updateRed(dots[i] ?? false);
  }

  set cp_getCurComposeInfo({
    preData,
    curData,
    needItems,
  }: Value<'heartStuntEntity', 'cp_getCurComposeInfo'>) {
    this.m_item_Left.dataChanged(null, soulCell(preData.itemCfg));
    this.m_item_Right.dataChanged(null, soulCell(curData.itemCfg));
    this.m_div_Left.innerHTML = getPropHtmlString(preData.starSoulCfg[c_starSoul_propertys], true);
    this.m_div_Right.innerHTML = getPropHtmlString(curData.starSoulCfg[c_starSoul_propertys], true);
    showItems(this.m_grp_Need, needItems.map(needCell));
    // The cells must take the pointer themselves, or the handler bound in onAwake would not get an
    // ItemIcon as its target.
    for (const cell of this.m_grp_Need.children) cell.mouseEnabled = true;
    getEntityPoint(['rd_starSoulCompose'], [{ starSoulId: curData.starSoulCfg[c_starSoul_id] }]);
  }

  onClickCompose(): void {
    exeCmd(cmdID.levelUpStarSoul, { starSoulId: this.m_selectId }, this);
  }
  on_cmd_heartStunt_levelUpStarSoul({ errorId }: AnswerTo<'cmd_heartStunt_levelUpStarSoul'>): void {
    // The animation is shown just for an answer without an error.
    if (errorId === undefined) showUpAni(1, [390, 830], 490);
  }
}
