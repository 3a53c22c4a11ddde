/*
 * Draws one row of the capsule list: the item with its count, how often it has been used, what it
 * gives, and its dot. The row is redrawn from dataSource alone, and a click sends the capsule's
 * id.
 */
import { Game } from '../../core/app/Game';
import { exeCmd } from '../../core/model/commands';
import { color } from '../../defs/consts/colors';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/medalEntity';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { getStyle, isPercentProp } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import type { Capsule } from '../../model/medal/capsules';
import { ItemData } from '../../rules/item/ItemData';
import { propName } from '../../rules/text/properties';
import { MedalCapsuleItemUI } from '../../ui/zel';
import type { Marked } from '../../widgets/controls/rows';
import { styleText } from '../../widgets/text/styleText';

const pair = (name: string, value: string): string =>
  getLang(Lang.tintedPair, color[353], name, color[102], value);

/**
 * Percentages are held in hundredths, so 250 shows as 2.5%, while other values show as they are.
 * The space at the end keeps the entries apart, since they are joined without a separator.
 */
const gain = ([id, value]: readonly number[]): string =>
  pair(`${propName(id)}:`, `${isPercentProp(id) ? `${(value / 100).toFixed(1)}%` : value}&nbsp;`);

const PROPERTIES = { style: 11, width: 370 };
const ADDITION = 2;

/** One kind of capsule. */
export class MedalCapsuleItem extends MedalCapsuleItemUI {
  declare dataSource: Marked<Capsule>;

  override onAwake(): void {
    // A width in the game's config goes before the usual 370.
    Object.assign(this.m_div_Props.style, getStyle(PROPERTIES.style), {
      width: Game.instance.config.propWid ?? PROPERTIES.width,
    });
    styleText(ADDITION, this.m_div_AllAdd);
    this.setupRedMap([{ key: dot.rd_default1, pos: [105, -5], parent: this.m_btn_Use }]);
  }

  dataChanged(): void {
    // Rows can be drawn before their dots are known, so a missing mark counts as unlit.
    const {
      itemCfg,
      itemNum,
      useNum,
      limit,
      props = [],
      addition,
      [dot.rd_default1]: isLit = false,
    } = this.dataSource;
    this.m_item_Capsule.dataChanged(null, Object.assign(new ItemData(itemCfg), { m_des2: String(itemNum) }));
    this.m_btn_Use.disabled = itemNum === 0;
    this.m_txt_Times.text = `${useNum}/${limit}`;
    // With 3 uses of 12 the bar stands at 0.25.
    this.m_bar_Times.value = useNum / limit;
    this.m_div_Props.innerHTML = props.map(gain).join('');
    // An addition of 150 reads +1.5%; without one the line is cleared, so a redrawn row keeps no
    // old text.
    this.m_div_AllAdd.innerHTML = addition ? pair(getLang(Lang.allProperties), `+${addition / 100}%`) : '';
    this.setupRedPoint(dot.rd_default1, isLit);
  }

  onClickUse(): void {
    exeCmd(cmdID.useCapsule, { capsuleId: this.dataSource.id });
  }
}
