import type { Panel } from '../../platform/controls/Panel';
import type { RichText } from '../../platform/controls/RichText';
import type { StageNode } from '../../platform/node/StageNode';
import { getStyle } from '../../defs/util/display';
import type { ItemIcon } from '../../widgets/item/ItemIcon';
import type { ItemData } from '../../rules/item/ItemData';
import { LEAST_HEIGHT } from './PieceRow';
import { standInMiddle } from './standInMiddle';

const STYLE = 21;
const WIDTH = 400;
const MARGIN = 40;
/** Of the box in its layout. */
const HEIGHT = 195;

/** The members of a dialog that offers something for a slot. */
interface Parts {
  m_grp_CurPro: StageNode;
  m_item_Icon: ItemIcon;
  m_div_CurPro: RichText;
  m_pan_ChooseEquip: Panel;
}

/** What a slot holds, above what it could hold. The list below has the room that is left. */
export class WornAbove {
  /** Height that the list leaves to the box. */
  private left = HEIGHT;

  constructor(
    private readonly dialog: Parts,
    style = STYLE,
  ) {
    Object.assign(dialog.m_div_CurPro.style, getStyle(style), { width: WIDTH });
  }

  show(cell: ItemData, text: string): void {
    const { m_grp_CurPro: box, m_div_CurPro: div } = this.dialog;
    this.dialog.m_item_Icon.dataChanged(null, cell);
    div.innerHTML = text;
    box.visible = true;
    box.height = Math.max(LEAST_HEIGHT, div.contentHeight + MARGIN);
    standInMiddle(div, box.height);
    this.leave(box.height);
  }

  hide(): void {
    this.dialog.m_grp_CurPro.visible = false;
    this.leave(0);
  }

  private leave(height: number): void {
    this.dialog.m_pan_ChooseEquip.height += this.left - height;
    this.left = height;
  }
}
