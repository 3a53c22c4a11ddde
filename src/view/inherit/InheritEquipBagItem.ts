/*
 * Shows one piece in a list of inherited gear and lets the player act on it. The state in the data
 * source decides the icon and which one of three buttons shows; the text comes from the piece's
 * tables and score. The click handlers read the same data source again, so they act on whatever
 * piece the row holds at that moment. Composing and raising lead to the same screen, while
 * decomposing sends a command.
 */
import { callHook } from '../../core/bridge/platform';
import { exeCmd } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { ResType } from '../../defs/consts/resources';
import { CommonState } from '../../defs/consts/states';
import { cmdID as equipCmd } from '../../defs/models/equipEntity';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { screens } from '../../defs/screens/screens';
import { t_itemEquip_fixProp, t_itemEquip_type } from '../../defs/tables/columns';
import { getStyle } from '../../defs/util/display';
import { getResPath } from '../../defs/util/resPath';
import { pieceText } from '../../rules/text/pieceText';
import type { InheritPiece } from '../../model/equip/bags';
import type { InheritRow } from '../../model/inherit/inheritedGear';
import { InheritEquipBagItemUI } from '../../ui/zel';
import { pieceCell } from '../../widgets/item/pieceCell';

const TEXT = { style: 21, width: 400 };
const DOTS = [dot.rd_default1, dot.rd_default2, dot.rd_default3] as const;

/** An inherited piece: one to compose or to raise for a hero, or a spare one to decompose. */
export class InheritEquipBagItem extends InheritEquipBagItemUI {
  declare dataSource: (InheritRow | InheritPiece) & { [D in (typeof DOTS)[number]]?: boolean };

  override onAwake(): void {
    const buttons = [this.m_btn_Compose, this.m_btn_Upgrade, this.m_btn_Decompose];
    // Button and dot are paired by index, so both arrays must keep the same order. A button 100
    // wide gets its dot at x 78, slightly above its top edge.
    this.setupRedMap(buttons.map((parent, i) => ({ key: DOTS[i], pos: [parent.width - 22, -6], parent })));
    Object.assign(this.m_div_Info.style, getStyle(TEXT.style), { width: TEXT.width });
  }

  dataChanged(): void {
    const { state, itemId, itemCfg, equipCfg, score } = this.dataSource;
    const isToCompose = state === CommonState.eq_inherit_compose;
    const isSpare = state === CommonState.eq_inherit_decompose;
    const cell = pieceCell({ itemCfg, equipCfg });
    // A piece still to be composed shows a picture chosen by its equipment type, with type 0 when
    // it has no equipment row.
    if (isToCompose) cell.m_icon = getResPath(ResType.rt_unknowEquip, equipCfg?.[t_itemEquip_type] ?? 0);
    this.m_item_Icon.dataChanged(null, cell);
    this.m_div_Info.innerHTML = pieceText(
      { itemCfg, equipCfg, equipData: [itemId, equipCfg?.[t_itemEquip_fixProp] ?? null], evaluate: score },
      callHook('fixed_HideAdd', score)?.value,
    );
    this.m_btn_Compose.visible = isToCompose;
    this.m_btn_Decompose.visible = isSpare;
    // This button is the fallback for all remaining states, but it can be pressed only in
    // eq_inherit_up.
    this.m_btn_Upgrade.visible = !isToCompose && !isSpare;
    this.m_btn_Upgrade.disabled = state !== CommonState.eq_inherit_up;
    for (const key of DOTS) this.setupRedPoint(key, this.dataSource[key] ?? false);
  }

  onClickCompose(): void {
    const { url, info } = screens.EquipInherit;
    // Data without a part key opens nothing.
    if ('part' in this.dataSource) Scene.loadView(url, info, this.dataSource.part);
  }

  onClickUpgrade(): void {
    this.onClickCompose();
  }

  onClickDecompose(): void {
    exeCmd(equipCmd.inheritedEquipDecompose, { equipId: String(this.dataSource.equipId) });
  }
}
